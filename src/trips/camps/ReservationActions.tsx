import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';

import { totalOf } from '../ReservationLines';
import { tripReserve } from '../TripReserve';
import { ReservationStatus } from '../types';
import { UnpaidActions } from '../UnpaidActions';
import type { CampReservationDetails } from './campTypes';
import { QRModal } from './QRModal';

/** The banner can be read before the list takes the place of the reservation, in milliseconds. */
const PAUSE = 1000;

async function cancel(): Promise<boolean> {
  const pause = new Promise(resolve => setTimeout(resolve, PAUSE));
  await Promise.all([tripReserve.myCamps.cancelCampReservation(memberStore.membership_id), pause]);
  return true;
}

interface ReservationActionsProps {
  details: CampReservationDetails;
  onCancelled(): void;
}

/** What the member can do about a reservation: pay or cancel it, or show the code of a paid one. */
export const ReservationActions = observer(function ReservationActions({
  details: { reservationStatusId, reservationDetail, attendanceQrCode },
  onCancelled,
}: ReservationActionsProps) {
  const [isCodeShown, setIsCodeShown] = useState(false);

  if (isSameId(reservationStatusId, ReservationStatus.PAID)) {
    return (
      <>
        <Button size="block" onPress={() => setIsCodeShown(true)}>
          {translate('ATTENDANCE_QR_CODE')}
        </Button>
        <QRModal
          qrcodebase64={attendanceQrCode}
          modalVisible={isCodeShown}
          onClose={() => setIsCodeShown(false)}
        />
      </>
    );
  }
  if (!isSameId(reservationStatusId, ReservationStatus.UNPAID)) return null;
  const { memberCampusReservations, openedReservation } = tripReserve.myCamps;
  const listed = memberCampusReservations.find(({ reservationId }) =>
    isSameId(reservationId, openedReservation),
  );
  return (
    <UnpaidActions
      systemType="Camps"
      reservation={listed ?? { reservationId: openedReservation }}
      amount={totalOf(reservationDetail) || undefined}
      cancel={cancel}
      onCancelled={onCancelled}
    />
  );
});
