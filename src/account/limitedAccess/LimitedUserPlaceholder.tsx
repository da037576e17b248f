import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Heading, Typography, useTheme } from '@/core/theme';

import { remainingDays } from './limitedAccess';
import { RemainingDaysRing } from './RemainingDaysRing';

/** Stands in place of what a member with limited access can't use yet. */
export const LimitedUserPlaceholder = observer(function LimitedUserPlaceholder() {
  const styles = useStyles();
  const { spacing } = useTheme();
  return (
    <View style={styles.area}>
      <RemainingDaysRing
        size={spacing(25)}
        width={10}
        backgroundWidth={9}
        numberStyle={styles.days}
      />
      <Heading color="error">
        {translate('LIMITED_USER_PLACEHOLDER_REMAINING_DAYS_BEFORE')} {remainingDays()}{' '}
        {translate('LIMITED_USER_PLACEHOLDER_REMAINING_DAYS_AFTER')}
      </Heading>
      <Typography textAlign="center">
        {translate('LIMITED_USER_PLACEHOLDER_ACCOUNT_SUSPENDED')}
      </Typography>
      <Typography textAlign="center" color="onSurfaceMediumEmphasis" style={styles.advice}>
        {translate('LIMITED_USER_PLACEHOLDER_FILL_DATA')}
      </Typography>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(3),
    backgroundColor: palette.others.background,
  },
  days: { fontSize: 48, lineHeight: 56, fontWeight: '700' },
  advice: { fontSize: 18, lineHeight: 26 },
}));
