import { observer } from 'mobx-react-lite';

import { navigationStore } from '@/core/navigation';

import { ConsentRow } from '../../ConsentRow';
import { tripReserve } from '../../TripReserve';

/** The consent to the terms of trips. */
export const TermsAndConditionsSection = observer(function TermsAndConditionsSection() {
  const { form } = tripReserve;
  return (
    <ConsentRow
      isAccepted={form.acceptTermsAndCondition}
      onChange={isAccepted => (form.acceptTermsAndCondition = isAccepted)}
      openTerms={() => navigationStore.navigateTo('travelTermsAndConditions')}
    />
  );
});
