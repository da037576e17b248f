import { Platform, type TextStyle } from 'react-native';

const BASE_SIZE = 16;

export type TypographyVariantName =
  | 'h1'
  | 'h2'
  | 'h3'
  | 'h4'
  | 'h5'
  | 'h6'
  | 'subtitle1'
  | 'subtitle2'
  | 'body1'
  | 'body2'
  | 'button'
  | 'caption'
  | 'overline'
  | 'bodyLg'
  | 'subtitle2Bold'
  | 'textSemiBold';

/** Size and line height count in units of 16 points. */
interface FontParams {
  size: number;
  lineHeight: number;
  letterSpacing?: number;
  weight?: TextStyle['fontWeight'];
}

const HEADING: FontParams = { size: 1, lineHeight: 1 };

const FONT_PARAMS: Record<TypographyVariantName, FontParams> = {
  // Headings draw at the size of body text; a screen that wants more says so itself.
  h1: HEADING,
  h2: HEADING,
  h3: HEADING,
  h4: HEADING,
  h5: HEADING,
  h6: HEADING,
  subtitle1: { size: 1, lineHeight: 1.361875 },
  subtitle2: { size: 0.875, lineHeight: 1.191875, letterSpacing: 0.1 },
  body1: { size: 1, lineHeight: 1.361875 },
  body2: { size: 0.875, lineHeight: 1.191875 },
  button: { size: 0.875, lineHeight: 1.191875 },
  caption: { size: 0.75, lineHeight: 1.02125 },
  overline: { size: 0.625, lineHeight: 1 },
  bodyLg: { size: 1, lineHeight: 1.167, letterSpacing: -0.01562 },
  subtitle2Bold: { size: 0.875, lineHeight: 1.191875, weight: '700' },
  textSemiBold: { size: 0.875, lineHeight: 1.191875, weight: '700' },
};

const FONT_FAMILY = Platform.OS === 'android' ? 'OpenSans-Regular' : 'Open Sans';

export function getTypographyVariant(name: TypographyVariantName): TextStyle {
  const { size, lineHeight, letterSpacing = 0, weight = '400' } = FONT_PARAMS[name];
  return {
    fontFamily: FONT_FAMILY,
    fontStyle: 'normal',
    fontWeight: weight,
    fontSize: BASE_SIZE * size,
    lineHeight: BASE_SIZE * lineHeight,
    letterSpacing,
  };
}
