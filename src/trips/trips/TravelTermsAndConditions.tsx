import { config } from '@/core/config';
import { translate } from '@/core/texts';
import { isRTL } from '@/platform/direction';

import { TermsPage } from '../TermsPage';
import { tripReserve } from '../TripReserve';

const DAY_USE = '1';

/** The folders aren't in the same order everywhere. */
const pathFor = (isDayUse: boolean): string => {
  if (!isDayUse) return `Accomodation/T&C/${isRTL ? 'AR' : 'EN'}.html`;
  return isRTL ? 'T&C/Dayuse/AR.html' : 'Dayuse/T&C/EN.html';
};

/** The terms of the kind of trip that was last opened. */
export default function TravelTermsAndConditions() {
  const path = pathFor(String(tripReserve.opened.tripType) === DAY_USE);
  return (
    <TermsPage
      title={translate('TERMS_AND_CONDITIONS')}
      address={`${config.TV_URL}/UploadedImages/Travel/${path}`}
    />
  );
}
