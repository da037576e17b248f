import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography, useTheme } from '@/core/theme';

import { openKYCForm } from '../kycForm';
import { getFilledPercentage, isLimited } from '../limitedAccess';
import { memberStore } from '../stores/MemberStore';
import { CircularProgressBar } from './CircularProgressBar';

/** Stands above every screen while the member's access is limited, and leads to the way out. */
export const LimitedUserBanner = observer(function LimitedUserBanner() {
  const styles = useStyles();
  const { palette } = useTheme();
  if (!isLimited()) return null;
  return (
    <View style={styles.row}>
      <CircularProgressBar
        size={50}
        width={2}
        backgroundWidth={2}
        withoutBackground
        disabled
        tintColor={palette.others.outlineMain}
        backgroundColor={palette.error.value}
        fill={getFilledPercentage()}
      >
        <Typography textAlign="center" color="error">
          {memberStore.user?.remainingDays}
        </Typography>
      </CircularProgressBar>
      <Typography variant="subtitle2Bold" numberOfLines={2} style={styles.text}>
        {translate('LIMITED_USER_BANNER_DAYS-TRAILING-TEXT')}
      </Typography>
      <Button size="xsmall" style={styles.button} onPress={openKYCForm}>
        {translate('LIMITED_USER_BANNER_ACTIVATE')}
      </Button>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    height: spacing(9),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
    backgroundColor: palette.others.surface,
  },
  text: { flex: 1 },
  button: { alignSelf: 'center' },
}));
