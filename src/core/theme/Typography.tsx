import { useEffect, type ReactNode } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { announce } from '@/platform/announce';
import { TEXT_END, TEXT_START } from '@/platform/direction';

import type { ColorSlot, Palette } from './palettes';
import { useTheme } from './theme';
import { getTypographyVariant, type TypographyVariantName } from './typography';

type PaletteName = Exclude<keyof Palette, 'common' | 'others'>;
export type ThemeColor = PaletteName | ColorSlot;

function colorOf(palette: Palette, color: ThemeColor): string {
  const entry = (palette as Partial<Record<ThemeColor, unknown>>)[color];
  return typeof entry === 'object' && entry !== null && 'value' in entry
    ? String(entry.value)
    : palette.others[color as ColorSlot];
}

export interface TypographyProps extends Omit<TextProps, 'style'> {
  variant?: TypographyVariantName;
  color?: ThemeColor;
  /** `start` and `end` follow the layout's direction, whatever script the text is in. */
  textAlign?: 'start' | 'center' | 'end';
  style?: TextStyle | (TextStyle | false | undefined)[];
  children?: ReactNode;
}

const ALIGNMENTS = {
  start: TEXT_START,
  center: 'center',
  end: TEXT_END,
} as const;

/** Phones speak an alert only when they are told to. */
function Spoken({ text }: { text: string }) {
  useEffect(() => announce(text), [text]);
  return null;
}

/** Text in a variant and a colour of the theme. */
export function Typography({
  variant = 'body1',
  color = 'onSurface',
  textAlign = 'start',
  style,
  ...text
}: TypographyProps) {
  const { palette } = useTheme();
  const line = (
    <Text
      // The screens are laid out for the design's sizes, not for those of the phone's settings.
      allowFontScaling={false}
      {...text}
      style={[
        getTypographyVariant(variant),
        { color: colorOf(palette, color), textAlign: ALIGNMENTS[textAlign] },
        StyleSheet.flatten(style),
      ]}
    />
  );
  if (text.accessibilityRole !== 'alert') return line;
  return (
    <>
      {line}
      <Spoken text={[text.children].flat().join('')} />
    </>
  );
}

/** What a page is about, in large letters above its text. */
export function Heading({ style, ...text }: TypographyProps) {
  return (
    <Typography
      accessibilityRole="header"
      textAlign="center"
      {...text}
      style={[styles.heading, StyleSheet.flatten(style)]}
    />
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: 22, lineHeight: 30, fontWeight: '700' },
});
