import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { showSuccess } from '@/core/banner';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { FirebaseCrashlytics } from '@/core/telemetry';
import { translate } from '@/core/texts';
import {
  Button,
  createStyles,
  ExtendedSVG,
  Heading,
  Spinner,
  Typography,
  useTheme,
} from '@/core/theme';
import Header from '@/ui/pages/Header';
import { NotLoaded } from '@/ui/pages/NotLoaded';

import { clubsCapacityStore, type BranchOccupancy } from './ClubsCapacity';
import { FavoriteBranchField } from './FavoriteBranchField';

/** Where the member chooses the branch to hear of. */
export default observer(function ClubCapacitySettingsScreen() {
  const styles = useStyles();
  const { onSave } = useRouteParams('clubCapacitySettingsScreen');
  const [isEnabled, setIsEnabled] = useState(
    memberStore.user?.favoriteBranchNotificationsEnabled ?? false,
  );
  const { isLoadingBranches, hasNoFigures, selectedFavoriteBranch } = clubsCapacityStore;

  useEffect(() => {
    FirebaseCrashlytics.crashLog('club capacity settings mounted');
    void clubsCapacityStore.getAllBranches();
  }, []);

  const save = async ({ branchId, tvkBranchId, title }: BranchOccupancy) => {
    FirebaseCrashlytics.crashLog('club capacity settings - save user settings');
    const isStillHere = navigationStore.rememberPlace();
    // The next member on the phone must not get this one's news.
    await memberStore.whileSignedIn(
      memberStore.updateCurrentUser({
        favoriteBranch: { branchId },
        favoriteBranchNotificationsEnabled: isEnabled,
      }),
    );
    // The server is told the id alone, and the new record may not have come.
    if (!memberStore.user?.favoriteBranch?.title) {
      memberStore.keepChanges({ favoriteBranch: { branchId, tvkBranchId, title } });
    }
    void clubsCapacityStore.subscribeToBranchTopic(tvkBranchId, isEnabled);
    // A link may bring a text of this name.
    if (typeof onSave === 'function' && isStillHere()) onSave();
    else showSuccess(translate('DATA_SAVED_SUCCESSFULLY'));
  };

  return (
    <View style={styles.screen}>
      <Header title={translate('CLUBS_OCCUPANCY_TITLE')} />
      {isLoadingBranches ? (
        <View style={styles.waiting}>
          <Spinner />
        </View>
      ) : hasNoFigures ? (
        <NotLoaded load={clubsCapacityStore.getAllBranches} />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <Introduction />
            <FavoriteBranchField />
            <NotificationsSwitch isOn={isEnabled} onChange={setIsEnabled} />
          </ScrollView>
          <Button
            size="block"
            style={styles.save}
            disabled={!selectedFavoriteBranch}
            isLoading={memberStore.isLoadingUpdateUserData}
            onPress={() => selectedFavoriteBranch && save(selectedFavoriteBranch)}
          >
            {translate('CLUBS_OCCUPANCY_SAVE')}
          </Button>
        </>
      )}
    </View>
  );
});

function Introduction() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.introduction}>
      <ExtendedSVG
        svgFile={images.shared.virusIcon}
        color={palette.primary.value}
        width={64}
        height={64}
      />
      <Heading>{translate('CLUBS_OCCUPANCY_SAFETY_INSTRUCTIONS')}</Heading>
      <Typography textAlign="center" color="onSurfaceMediumEmphasis">
        {translate('CLUBS_OCCUPANCY_SAFETY_INSTRUCTIONS_DESC')}
      </Typography>
    </View>
  );
}

interface SwitchProps {
  isOn: boolean;
  onChange(isOn: boolean): void;
}

function NotificationsSwitch({ isOn, onChange }: SwitchProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isOn}
      style={styles.notifications}
      onPress={() => onChange(!isOn)}
    >
      <Typography style={styles.label}>
        {translate('CLUBS_OCCUPANCY_SEND_NOTIFICATIONS')}
      </Typography>
      <ExtendedSVG
        svgFile={isOn ? images.shared.selectedItem : images.shared.unselectedIcon}
        color={isOn ? palette.primary.value : palette.others.onSurfaceMediumEmphasis}
        width={24}
        height={24}
      />
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  waiting: { flex: 1, justifyContent: 'center' },
  content: { gap: spacing(2), padding: spacing(2) },
  introduction: { alignItems: 'center', gap: spacing(1.5), marginVertical: spacing(2) },
  notifications: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    minHeight: spacing(7),
    paddingHorizontal: spacing(2),
  },
  label: { flex: 1 },
  save: { margin: spacing(2) },
}));
