import { Text, type StyleProp, type TextStyle } from 'react-native';

import { createStyles, getTypographyVariant } from '@/core/theme';

interface ClickableTextProps {
  text: string;
  onPress(): void;
  disabled?: boolean;
  /** Replaces the look of a link. */
  style?: StyleProp<TextStyle>;
}

/** A text that can be pressed. */
export function ClickableText({ text, onPress, disabled = false, style }: ClickableTextProps) {
  const styles = useStyles();
  return (
    <Text
      allowFontScaling={false}
      accessibilityRole="link"
      aria-disabled={disabled}
      style={style ?? styles.link}
      onPress={disabled ? undefined : onPress}
    >
      {text}
    </Text>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  link: {
    ...getTypographyVariant('body1'),
    marginTop: spacing(0.625),
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: palette.common.link,
  },
}));
