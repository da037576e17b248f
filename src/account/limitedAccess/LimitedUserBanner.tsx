import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';

import { openKYCForm } from './kycForm';
import { isLimited } from './limitedAccess';
import { RemainingDaysRing } from './RemainingDaysRing';

/** Stands above every screen while the member's access is limited, and leads to the way out. */
export const LimitedUserBanner = observer(function LimitedUserBanner() {
  const styles = useStyles();
  if (!isLimited()) return null;
  return (
    <View style={styles.row}>
      <RemainingDaysRing size={50} width={2} backgroundWidth={2} />
      <Typography variant="subtitle2Bold" numberOfLines={3} style={styles.text}>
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
