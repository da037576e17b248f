import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

interface TermsRowProps {
  text: string;
  isAgreed: boolean;
  onChange(isAgreed: boolean): void;
  /** Shows the terms; without it there is nothing to read. */
  onOpen?(): void;
}

/** Agrees to terms, which a press on the text shows. */
export function TermsRow({ text, isAgreed, onChange, onOpen }: TermsRowProps) {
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
          width={24}
          height={24}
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
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    marginVertical: spacing(1),
  },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
}));
