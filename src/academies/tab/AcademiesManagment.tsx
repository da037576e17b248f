import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Spinner, Typography, useTheme } from '@/core/theme';
import { RefreshControl } from '@/platform/RefreshControl';
import CustomPickerComponent from '@/ui/fields/CustomPickerComponent';
import { useNewest } from '@/ui/hooks';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { academyStore } from '../AcademyStore';
import type { Player, Registration } from '../FamilyPlayersStore';
import { srsStore } from '../SRSstore';
import { ConfimrationComponent } from './ConfimrationComponent';
import { NoAcademies, SelectedPlayerComponent } from './notices';
import { PlayerOverView } from './PlayerOverView';
import { isCancelled } from './reservationActions';

const { IDLE, LOADING, SUCCESS, ERROR } = LoadingState;

/** The academies of each player of the family. */
export const AcademiesManagment = observer(function AcademiesManagment() {
  const styles = useStyles();
  const { palette } = useTheme();
  const sheet = useRef<Sheet>(null);
  const [player, setPlayer] = useState('');
  const [isShown, setIsShown] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [toCancel, setToCancel] = useState<Registration['reservationId']>();
  const { sportsFamilyMembers: players, loadingAcademiesSubscription: state } = srsStore.players;

  const choose = (memberId: Player['memberId']) => {
    setPlayer(String(memberId));
    srsStore.players.setCurrentMember(memberId);
  };

  const loadPlayers = useNewest(async () => {
    await srsStore.players.getSportsFamilyMembers(memberStore.user?.membershipId ?? '');
    const [first, ...others] = srsStore.players.sportsFamilyMembers;
    if (!first || player) return;
    choose(first.memberId);
    setIsShown(others.length === 0);
  });
  useEffect(() => {
    loadPlayers();
    void academyStore.getNames();
  }, [loadPlayers]);

  // Whoever comes back may have booked or paid meanwhile.
  useFocusEffect(
    useCallback(() => {
      if (player) void srsStore.players.getAcademiesSubscription(player);
    }, [player]),
  );

  const refresh = useNewest(async () => {
    if (!isShown) return;
    setIsRefreshing(true);
    await srsStore.players.getAcademiesSubscription(player);
    setIsRefreshing(false);
  });

  const cancel = () => {
    sheet.current?.snapTo(1);
    if (!toCancel || srsStore.reservations.isLoadingCancelSportReservation) return;
    void srsStore.reservations.cancelSportReservation(player, toCancel, ({ data }) => {
      if (!isCancelled(data)) showError(data.message || translate('ERROR'));
      // A refusal too shows that things stand otherwise than here.
      refresh();
    });
  };

  const academies = () => {
    if (state === LOADING || srsStore.reservations.isLoadingCancelSportReservation) {
      return <Spinner color={palette.primary.value} style={styles.loadingAcademies} />;
    }
    if (!isShown) return players.length > 1 && <SelectedPlayerComponent />;
    if (state === ERROR) return <LoadFailed onRetry={refresh} />;
    if (srsStore.players.subScribedAcademies.length > 0) {
      return (
        <PlayerOverView
          acadmies={srsStore.players.subScribedAcademies}
          pickedPlayer={player}
          cancelHandler={reservationId => {
            setToCancel(reservationId);
            sheet.current?.snapTo(0);
          }}
        />
      );
    }
    return state === SUCCESS && <NoAcademies />;
  };

  if (srsStore.players.isLoadingSportsFamilyMembers === LOADING) {
    return <Spinner size="large" color={palette.primary.value} style={styles.fill} />;
  }
  if (players.length === 0) {
    const hasAsked = srsStore.players.isLoadingSportsFamilyMembers !== IDLE;
    return hasAsked && <LoadFailed onRetry={loadPlayers} />;
  }
  return (
    <BottomSheetWrapper
      setRef={sheet}
      content={
        <ConfimrationComponent
          title={translate('SPORT_RESERVATION_CANCEL_TITLE')}
          confimPressed={cancel}
          cancelPressed={() => sheet.current?.snapTo(1)}
        />
      }
    >
      <ScrollView
        style={styles.fill}
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            tintColor={palette.primary.value}
            colors={[palette.primary.value]}
            progressBackgroundColor={palette.secondary.value}
          />
        }
      >
        {players.length === 1 ? (
          <SinglePlayerComponent name={players[0].name} />
        ) : (
          <CustomPickerComponent
            title={translate('SPORT_RESERVATION_PICK_PLAYER')}
            data={players.map(({ name, memberId }) => ({ label: name, value: memberId }))}
            onValueChange={memberId => {
              choose(memberId);
              setIsShown(true);
            }}
          />
        )}
        {academies()}
      </ScrollView>
    </BottomSheetWrapper>
  );
});

/** Names the only player, who needs no choosing. */
function SinglePlayerComponent({ name }: { name: string }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.player}>
      <ExtendedSVG svgFile={images.shared.selectedRadio} color={palette.primary.value} />
      <Typography variant="subtitle1">{name}</Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingVertical: spacing(2) },
  loadingAcademies: { height: 400 },
  player: {
    width: '95%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing(1.5),
    marginBottom: spacing(2),
    padding: spacing(2),
    borderRadius: 8,
    backgroundColor: palette.others.surface,
  },
}));
