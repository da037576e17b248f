import { observer } from 'mobx-react-lite';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, Heading } from '@/core/theme';

import { ConsentRow } from '../../ConsentRow';
import { TotalRow } from '../../TotalRow';
import { tripReserve } from '../../TripReserve';
import type { Booking } from './Booking';
import { CampMemberTypeView } from './CampMemberTypeView';
import { sendBooking } from './send';
import { TeamSheet } from './TeamSheet';

/** The last step: who the campers are, and what they take. */
export const CampersStep = observer(function CampersStep({ booking }: { booking: Booking }) {
  const { campForm } = tripReserve;
  return (
    <>
      <Heading>{translate('SELECT_CAMPER_RESERVATIONS_DETAILS')}</Heading>
      {booking.campers.map(camper => (
        <CampMemberTypeView key={camper.title} camper={camper} booking={booking} />
      ))}
      <TotalRow form={booking} />
      <ConsentRow
        isAccepted={campForm.acceptCampTermsAndCondition}
        onChange={campForm.acceptCampTermsAndConditions}
        openTerms={() => navigationStore.navigateTo('campusTermsAndConditions')}
      />
      <Button
        size="block"
        // A step back and forth must not book twice.
        isLoading={campForm.createReservationLoading}
        onPress={() => sendBooking(booking)}
      >
        {translate('CONTINUE')}
      </Button>
      <TeamSheet campers={booking.campers} />
    </>
  );
});
