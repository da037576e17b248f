import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

interface ConsentRowProps {
  isAccepted: boolean;
  onChange(isAccepted: boolean): void;
  openTerms(): void;
}

/** The consent without which nothing is booked; its words open the terms. */
export function ConsentRow({ isAccepted, onChange, openTerms }: ConsentRowProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { CheckedTerms, UnCheckedTerms } = images.sideMenu;
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={translate('ACCEPT_TERMS_AND_CONDITIONS')}
        aria-checked={isAccepted}
        hitSlop={8}
        onPress={() => onChange(!isAccepted)}
      >
        <ExtendedSVG
          svgFile={isAccepted ? CheckedTerms : UnCheckedTerms}
          color={palette.others.primaryInk}
          width={32}
          height={32}
        />
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="link" style={styles.link} onPress={openTerms}>
        <Typography style={styles.words}>{translate('ACCEPT_TERMS_AND_CONDITIONS')}</Typography>
      </TouchableOpacity>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  link: { flex: 1, minHeight: 44, justifyContent: 'center' },
  words: { textDecorationLine: 'underline' },
}));
