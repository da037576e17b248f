import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';

import { LoadingState } from '@/core/enums';
import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { useNewest } from '@/ui/hooks';
import { LoadedList } from '@/ui/pages/ListPage';

import { PayButton } from '../PayButton';
import { tripReserve } from '../TripReserve';
import { ReservationStatus } from '../types';
import { comingFirst } from '../words';
import { CampCard } from './CampCard';
import { CampSearch, NoCamps } from './CampList';
import type { CampReservation } from './campTypes';
import { QRModal } from './QRModal';

interface MyCampListProps {
  /** The reservation's details have been loaded. */
  pressDetails(reservation: CampReservation): void;
}

/** The camps that the member has booked. */
export const MyCampList = observer(function MyCampList({ pressDetails }: MyCampListProps) {
  const { myCamps } = tripReserve;
  const [qrCode, setQrCode] = useState('');
  const [isCodeShown, setIsCodeShown] = useState(false);
  /** Whose details are wanted; nobody's once the list is gone. */
  const wanted = useRef<CampReservation>(undefined);
  useEffect(
    () => () => {
      wanted.current = undefined;
    },
    [],
  );

  const load = async (reservation: CampReservation) => {
    wanted.current = reservation;
    await myCamps.getMemberCampusReservationsById(reservation.reservationId ?? 0);
    return wanted.current === reservation ? myCamps.memberCampusReservationDetails : null;
  };
  const openDetails = useNewest(async (reservation: CampReservation) => {
    if (await load(reservation)) pressDetails(reservation);
  });
  const openCode = useNewest(async (reservation: CampReservation) => {
    const code = (await load(reservation))?.attendanceQrCode;
    if (!code) return;
    setQrCode(code);
    setIsCodeShown(true);
  });

  return (
    <>
      <LoadedList
        rows={comingFirst(myCamps.filteredMemberCampusReservations, ({ camp }) => camp)}
        state={myCamps.states.memberCampusReservations ?? LoadingState.IDLE}
        load={myCamps.getMemberCampusReservations}
        keyOf={({ reservationId = 0 }) => reservationId}
        introduction={<CampSearch search={myCamps.reservationSearch} />}
        emptyText={<NoCamps />}
        renderRow={reservation => <BookedCamp {...{ reservation, openDetails, openCode }} />}
      />
      <QRModal
        qrcodebase64={qrCode}
        modalVisible={isCodeShown}
        onClose={() => setIsCodeShown(false)}
      />
    </>
  );
});

interface BookedCampProps {
  reservation: CampReservation;
  openDetails(reservation: CampReservation): unknown;
  openCode(reservation: CampReservation): unknown;
}

/** A camp of the member's, with what can be done about it right from the list. */
const BookedCamp = observer(function BookedCamp({
  reservation,
  openDetails,
  openCode,
}: BookedCampProps) {
  const { reservationId, reservationStatusId, paidAmount = 0, camp } = reservation;
  const isPayable = reservationId && isSameId(reservationStatusId, ReservationStatus.UNPAID);
  return (
    <CampCard
      item={camp}
      pressTripDetails={() => openDetails(reservation)}
      action={
        isSameId(reservationStatusId, ReservationStatus.PAID) ? (
          <Button
            size="small"
            disabled={tripReserve.myCamps.campDetailsLoading}
            onPress={() => openCode(reservation)}
          >
            {translate('QR_CODE')}
          </Button>
        ) : isPayable ? (
          <PayButton
            systemType="Camps"
            size="small"
            reservation={reservation}
            amount={paidAmount}
          />
        ) : undefined
      }
    />
  );
});
