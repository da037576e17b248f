import { Image, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

interface ToolTipProps {
  /** A translation key; without it the bubble shows its picture alone. */
  text?: string;
  onClose(): void;
}

/** A hint that hangs below its field until it is pressed. */
export function FixedToolTip({ text, onClose }: ToolTipProps) {
  const styles = useStyles();
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.bubble} onPress={onClose}>
      <View style={styles.tip} />
      <Image source={images.documentIdScreen.documentIdTooltip} style={styles.picture} />
      {text && <Typography style={styles.text}>{translate(text)}</Typography>}
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing(1.5),
    width: '80%',
    marginTop: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.common.white,
  },
  tip: {
    position: 'absolute',
    top: -6,
    start: spacing(4),
    width: 14,
    height: 14,
    transform: [{ rotate: '45deg' }],
    backgroundColor: palette.common.white,
  },
  picture: { width: 24, height: 24 },
  text: { flex: 1, color: palette.common.black },
}));
