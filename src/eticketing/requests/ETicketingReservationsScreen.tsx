import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { Image, View } from 'react-native';

import { eticketingImages } from '@/assets/eticketing';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { useReconnectedInFront } from '@/ui/hooks';

import { eTicketingStore } from '../ETicketingStore';
import { Loaded } from '../Loaded';
import { TicketList } from '../TicketPage';
import { RequestCard } from './RequestCard';

const { requests } = eTicketingStore;

/** The member's requests for tickets, or only those whose day is still to come. */
export default observer(function ETicketingReservationsScreen() {
  const { fromHome = false } = useRouteParams('ETicketingReservationsScreen');
  const { userReservations, unUsedTickets, reservationsState } = requests;
  const shown = fromHome ? (unUsedTickets?.requests ?? []) : userReservations;
  const state = requests.isCancelReservationLoading ? LoadingState.LOADING : reservationsState;

  useFocusEffect(useCallback(() => void requests.getUserReservations(), []));
  useReconnectedInFront(() => {
    // Without any, the page loads by itself.
    if (shown.length === 0) return;
    void requests.refreshUnUsedTickets();
    void requests.refreshReservations();
  });

  return (
    <TicketList
      selectedIndex={2}
      onPressBack={() => navigationStore.resetTo('ETicketingHomeScreen')}
      onPressTabThree={() => navigationStore.navigateTo('ETicketingReservationsScreen')}
      rows={state === LoadingState.LOADING ? [] : shown.slice()}
      renderRow={request => <RequestCard request={request} isChangeable={!fromHome} />}
      placeholder={
        <Loaded
          state={state}
          isEmpty={shown.length === 0}
          load={requests.getUserReservations}
          empty={<NoRequests />}
        />
      }
    />
  );
});

function NoRequests() {
  const styles = useStyles();
  return (
    <View style={styles.nothing}>
      <Image source={eticketingImages.eticketing.AddReservation} style={styles.picture} />
      <Typography textAlign="center">{translate('ET_NO_RESERVATIONS')}</Typography>
      <Button
        size="block"
        onPress={() => navigationStore.navigateTo('ETicketingDailyTicketsScreen')}
      >
        {translate('ET_ADD_RESERVATION')}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  nothing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(3) },
  picture: { width: 160, height: 160, resizeMode: 'contain' },
}));
