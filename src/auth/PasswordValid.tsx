import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import type { PasswordRule } from './passwordRules';

/** The rules of a new password, ticked off as one types. */
export function PasswordValid({ cases, value }: { cases: PasswordRule[]; value: string }) {
  const styles = useStyles();
  if (value === '') return null;
  return (
    <View style={styles.list}>
      {cases.map(rule => (
        <CaseListItem key={rule.text} {...rule} value={value} />
      ))}
    </View>
  );
}

function CaseListItem({ text, isMatch, value }: PasswordRule & { value: string }) {
  const styles = useStyles();
  const { palette } = useTheme();
  const isMet = isMatch(value);
  return (
    <View
      accessible
      accessibilityRole="checkbox"
      aria-checked={isMet}
      aria-label={translate(text)}
      aria-readonly
      style={styles.item}
    >
      <ExtendedSVG
        svgFile={isMet ? images.shared.checkedIcon : images.unCheckedSvg}
        color={isMet ? palette.primary.value : palette.others.onSurfaceMediumEmphasis}
        width={16}
        height={16}
      />
      <Typography variant="body2" color={isMet ? 'primaryInk' : 'onSurfaceMediumEmphasis'}>
        {translate(text)}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  list: { gap: spacing(0.75), marginTop: spacing(1.5), marginHorizontal: spacing(2) },
  item: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
