import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';

import { memberStore } from '@/account/stores/MemberStore';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';

import type { CampReservationDetails } from '../../campTypes';
import { PayButton } from '../../components/PayButton';
import { totalOf } from '../../components/ReservationLines';
import { isConfirmed } from '../../isConfirmed';
import { tripReserve } from '../../stores/TripReserve';
import { ReservationStatus } from '../../types';
import { QRModal } from './QRModal';

/** The banner can be read before the list takes the place of the reservation, in milliseconds. */
const PAUSE = 1000;

const pause = () => new Promise(resolve => setTimeout(resolve, PAUSE));

interface ReservationActionsProps {
  details: CampReservationDetails;
  onCancelled(): void;
}

/** What the member can do about a reservation: pay or cancel it, or show the code of a paid one. */
export const ReservationActions = observer(function ReservationActions({
  details: { reservationStatusId, reservationDetail, attendanceQrCode },
  onCancelled,
}: ReservationActionsProps) {
  const { checkout, myCamps } = tripReserve;
  const [isCodeShown, setIsCodeShown] = useState(false);
  const [isCancelling, setIsCancelling] = useState(false);
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const cancel = async () => {
    if (!(await isConfirmed(translate('CAMP_CANCEL_CONFIRMATIOM_MESSAGE')))) return;
    const isInFront = navigationStore.rememberPlace();
    setIsCancelling(true);
    await Promise.all([myCamps.cancelCampReservation(memberStore.membership_id), pause()]);
    if (isShown.current && isInFront()) onCancelled();
    else setIsCancelling(false);
  };

  if (reservationStatusId === ReservationStatus.PAID) {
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
  if (reservationStatusId !== ReservationStatus.UNPAID) return null;
  const total = totalOf(reservationDetail);
  return (
    <>
      {total > 0 && (
        <PayButton systemType="Camps" size="block" amount={total} disabled={isCancelling} />
      )}
      <Button
        size="block"
        variant="outlined"
        disabled={checkout.tripPaymentLoading}
        onPress={cancel}
      >
        {translate('CANCEL')}
      </Button>
    </>
  );
});
