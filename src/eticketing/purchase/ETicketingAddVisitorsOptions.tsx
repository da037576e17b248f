import { ScrollView, View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import Header from '@/ui/pages/Header';

import { eTicketingStore } from '../ETicketingStore';
import { isDone, tellReason } from '../service';
import { VisitorsEditor } from './VisitorsEditor';

const { checkout, opened } = eTicketingStore;

/** Names the visitors of tickets that were paid online. */
export default function ETicketingAddVisitorsOptions() {
  const styles = useStyles();
  const {
    ticketRequestId = checkout.ticketRequestId ?? '',
    numberOfTicket,
    visitorList,
  } = useRouteParams('ETicketingAddVisitorsOptionsScreen');

  const showTickets = () =>
    navigationStore.navigateTo('ETicketingReservationDetailsScreen', {
      reservationId: ticketRequestId,
    });

  const generateQRHandler = () => {
    const isUnchanged = JSON.stringify(checkout.visitorsList) === JSON.stringify(visitorList);
    // The tickets were bought for them.
    if (isUnchanged) return showTickets();
    const isStillHere = navigationStore.rememberPlace();
    return opened.assignVisitors(ticketRequestId, checkout.visitorsList, answer => {
      if (!isDone(answer)) tellReason(answer);
      else if (isStillHere()) showTickets();
    });
  };

  return (
    <View style={styles.screen}>
      <Header title={translate('ET_HEADER_TITLE')} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <VisitorsEditor
          numberOfTicket={Number(numberOfTicket)}
          visitorList={Array.isArray(visitorList) ? visitorList : []}
          onContinue={generateQRHandler}
        />
      </ScrollView>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { gap: spacing(2), padding: spacing(2) },
}));
