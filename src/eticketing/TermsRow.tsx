import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

interface TermsRowProps {
  isAccepted: boolean;
  onToggle(): void;
  onOpen(): void;
}

/** The tick that accepts the terms, beside a way to read them. */
export function TermsRow({ isAccepted, onToggle, onOpen }: TermsRowProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={translate('ET_ACCEPT_TERMS')}
        aria-checked={isAccepted}
        hitSlop={8}
        onPress={onToggle}
      >
        <ExtendedSVG
          svgFile={isAccepted ? images.shared.selectedItem : images.shared.unselectedIcon}
          color={palette.others.primaryInk}
          width={28}
          height={28}
        />
      </TouchableOpacity>
      <Typography accessibilityRole="link" style={styles.text} onPress={onOpen}>
        {translate('ET_ACCEPT_TERMS')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), alignSelf: 'stretch' },
  text: { flex: 1, textDecorationLine: 'underline' },
}));
