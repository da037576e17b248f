import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { uiStore } from '@/core/uiStore';

/** Tells once on each phone that a renewal can be paid with points. */
export const WithPointsTooltip = observer(function WithPointsTooltip({
  children,
}: {
  children: ReactNode;
}) {
  const styles = useStyles();
  return (
    <View>
      {children}
      {!uiStore.hasSeenRenewalTutorial && (
        <Pressable
          accessibilityRole="button"
          accessibilityHint={translate('CLOSE')}
          onPress={() => uiStore.setHasSeenRenewalTutorial(true)}
        >
          <View style={styles.arrow} />
          <View style={styles.bubble}>
            <Typography variant="subtitle2" textAlign="center" style={styles.hint}>
              {translate('RENEWAL_POINTS_TUTORIAL_HEADER')}
            </Typography>
          </View>
        </Pressable>
      )}
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  arrow: {
    width: 0,
    height: 0,
    marginTop: spacing(0.5),
    alignSelf: 'center',
    borderStartWidth: 8,
    borderEndWidth: 8,
    borderBottomWidth: 8,
    borderStartColor: 'transparent',
    borderEndColor: 'transparent',
    borderBottomColor: palette.primary.value,
  },
  bubble: {
    minHeight: 45,
    justifyContent: 'center',
    padding: spacing(1),
    borderRadius: spacing(1),
    backgroundColor: palette.primary.value,
  },
  hint: { color: '#141414' },
}));
