import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';

import { eTicketingStore } from '../ETicketingStore';
import { Loaded } from '../Loaded';
import { isDone, tellReason } from '../service';
import { TicketPage } from '../TicketPage';
import type { Ticket, VisitorContact } from '../types';
import { TicketCard } from './TicketCard';
import { TicketQRModal } from './TicketQRModal';

const { opened } = eTicketingStore;

/** The tickets of one request, with their visitors and codes. */
export default observer(function ETicketingReservationDetails() {
  const { reservationId, item } = useRouteParams('ETicketingReservationDetailsScreen');
  const { reservationDetails: tickets, detailsState, isLoadingAddVisitor } = opened;
  const [shown, setShown] = useState<Ticket>();
  const isPaidByPoints = item?.isPaidByPoints || (tickets[0]?.isPaidByUnits ?? false);

  const load = useCallback(() => opened.getReservationDetails(reservationId), [reservationId]);
  useFocusEffect(
    useCallback(() => {
      void load();
      return opened.closeReservationDetails;
    }, [load]),
  );

  const assign = ({ ticketId }: Ticket, visitor: VisitorContact) => {
    const isStillHere = navigationStore.rememberPlace();
    return opened.assignVistorToTicket(ticketId, visitor, answer => {
      if (!isDone(answer)) tellReason(answer);
      else if (isStillHere()) void load();
    });
  };

  const closeCode = useCallback(() => {
    setShown(undefined);
    opened.resetQR();
  }, []);

  return (
    <>
      <TicketPage
        selectedIndex={2}
        onPressBack={() => navigationStore.resetTo('ETicketingReservationsScreen')}
        onPressTabThree={() => navigationStore.navigateTo('ETicketingReservationsScreen')}
      >
        <Loaded
          state={isLoadingAddVisitor ? LoadingState.LOADING : detailsState}
          isEmpty={tickets.length === 0}
          load={load}
          empty={null}
        >
          {tickets.map(ticket => (
            <TicketCard
              key={ticket.ticketId}
              ticket={ticket}
              isPaidByPoints={isPaidByPoints}
              onShowCode={() => setShown(ticket)}
              onAssign={visitor => assign(ticket, visitor)}
            />
          ))}
        </Loaded>
      </TicketPage>
      <TicketQRModal
        ticket={shown}
        firstTicket={tickets[0]}
        isPaidByPoints={isPaidByPoints}
        onClose={closeCode}
      />
    </>
  );
});
