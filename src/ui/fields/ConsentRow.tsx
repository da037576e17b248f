import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

interface ConsentRowProps {
  text: string;
  isAgreed: boolean;
  /** Of the box. */
  size?: number;
  onChange(isAgreed: boolean): void;
  /** Shows the terms; without it there is nothing to read. */
  onOpen?(): void;
}

/** Agrees to terms, which a press on the text may show. */
export function ConsentRow({ text, isAgreed, size = 24, onChange, onOpen }: ConsentRowProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { CheckedTerms, UnCheckedTerms } = images.sideMenu;
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={text}
        aria-checked={isAgreed}
        hitSlop={10}
        onPress={() => onChange(!isAgreed)}
      >
        <ExtendedSVG
          svgFile={isAgreed ? CheckedTerms : UnCheckedTerms}
          color={isAgreed ? palette.primary.value : palette.others.onSurface}
          width={size}
          height={size}
        />
      </TouchableOpacity>
      <Typography
        variant="body2"
        accessibilityRole={onOpen && 'link'}
        style={[styles.text, !!onOpen && styles.link]}
        onPress={onOpen}
      >
        {text}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  text: { flex: 1, paddingVertical: spacing(1.5) },
  link: { textDecorationLine: 'underline' },
}));
