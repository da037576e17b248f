import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { LoadedList } from '@/ui/ListPage';

import type { CampReservation, CampReservationDetails } from '../../campTypes';
import { PayButton } from '../../components/PayButton';
import { tripReserve } from '../../stores/TripReserve';
import { ReservationStatus } from '../../types';
import { CampCard } from './CampCard';
import { CampSearch, NoCamps } from './CampList';
import { QRModal } from './QRModal';

interface MyCampListProps {
  /** The reservation's details have been loaded. */
  pressDetails(reservation: CampReservation): void;
}

/** The camps that the member has booked. */
export const MyCampList = observer(function MyCampList({ pressDetails }: MyCampListProps) {
  const { myCamps } = tripReserve;
  const [qrCode, setQrCode] = useState('');
  /** Whose details are wanted; nobody's once the list is gone. */
  const wanted = useRef<CampReservation>(undefined);
  useEffect(
    () => () => {
      wanted.current = undefined;
    },
    [],
  );

  const open = async (
    reservation: CampReservation,
    show: (details: CampReservationDetails) => void,
  ) => {
    wanted.current = reservation;
    await myCamps.getMemberCampusReservationsById(reservation.reservationId ?? 0);
    const { memberCampusReservationDetails: details } = myCamps;
    if (details && wanted.current === reservation) show(details);
  };

  const actionFor = (reservation: CampReservation) => {
    const { reservationId, reservationStatusId, paidAmount = 0 } = reservation;
    if (reservationStatusId === ReservationStatus.PAID) {
      return (
        <Button
          size="small"
          disabled={myCamps.campDetailsLoading}
          onPress={() =>
            open(reservation, ({ attendanceQrCode = '' }) => setQrCode(attendanceQrCode))
          }
        >
          {translate('QR_CODE')}
        </Button>
      );
    }
    const isPayable = reservationId && reservationStatusId === ReservationStatus.UNPAID;
    return isPayable ? <PayButton systemType="Camps" size="small" amount={paidAmount} /> : null;
  };

  return (
    <>
      <LoadedList
        rows={myCamps.filteredMemberCampusReservations}
        state={myCamps.states.memberCampusReservations ?? LoadingState.IDLE}
        load={myCamps.getMemberCampusReservations}
        keyOf={({ reservationId = 0 }) => reservationId}
        introduction={<CampSearch search={myCamps.reservationSearch} />}
        emptyText={<NoCamps />}
        renderRow={reservation => (
          <CampCard
            item={reservation.camp}
            pressTripDetails={() => open(reservation, () => pressDetails(reservation))}
            action={actionFor(reservation)}
          />
        )}
      />
      <QRModal qrcodebase64={qrCode} modalVisible={!!qrCode} onClose={() => setQrCode('')} />
    </>
  );
});
