export { Button, type ButtonProps } from './Button';
export type { ColorSlot, Palette } from './palettes';
export { ExtendedImage, ExtendedSVG, type DrawingProps } from './pictures';
export { fontSize, height, width } from './scale';
export { Spinner } from './Spinner';
export { StyleConstants, TextStyles } from './textStyles';
export { createStyles, MODES, ThemeProvider, useTheme, type Theme } from './theme';
export { Heading, Typography, type ThemeColor } from './Typography';
export { getTypographyVariant } from './typography';
