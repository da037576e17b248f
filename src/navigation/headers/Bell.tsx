import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, StyleConstants, Typography } from '@/core/theme';

interface BellProps {
  /** The unseen notifications. */
  count?: number;
  /** Writes the number into the dot. */
  numbered?: boolean;
}

/** Opens the notifications, with a dot while there are unseen ones. */
export function Bell({ count = 0, numbered = false }: BellProps) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={translate('OPEN_NOTIFICATIONS')}
      hitSlop={8}
      onPress={() => navigationStore.openRoute('NotificationsList')}
    >
      <ExtendedSVG
        svgFile={images.homeScreen.notificationBellSvg}
        color={StyleConstants.darkBlack}
        width={24}
        height={24}
      />
      {count > 0 && (
        <View style={[styles.dot, numbered && styles.numbered]}>
          {numbered && (
            <Typography variant="overline" style={styles.number}>
              {count > 9 ? '+9' : count}
            </Typography>
          )}
        </View>
      )}
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette }) => ({
  dot: {
    position: 'absolute',
    top: -1,
    end: 0,
    width: 10,
    height: 10,
    borderRadius: 8,
    backgroundColor: palette.error.value,
  },
  numbered: {
    top: -5,
    end: -5,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { lineHeight: 12, fontWeight: '700', color: palette.common.white },
}));
