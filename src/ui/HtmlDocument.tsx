import RenderHTML, { type MixedStyleRecord, type RenderHTMLProps } from '@native-html/render';
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

import { getTypographyVariant, MODES, useTheme, type Theme } from '@/core/theme';
import { isRTL, TEXT_START } from '@/platform/direction';
import { openLink } from '@/platform/openLink';

import type { HtmlViewProps } from './HtmlView';

const renderers = {
  a: { onPress: (_event: unknown, address: string) => void openLink(address).catch(() => {}) },
  // Numbers alone don't tell on which side of them their dot belongs.
  ol: { markerTextStyle: { writingDirection: isRTL ? 'rtl' : 'ltr' } as const },
};

/** A list item's text in a paragraph would begin below its bullet. */
const withPlainItems = (html: string): string =>
  html.replace(/(<li\b[^>]*>)\s*<p\b[^>]*>([\s\S]*?)<\/p>/gi, '$1$2');

const { fontFamily, fontSize } = getTypographyVariant('body2');
const FONTS = [fontFamily ?? ''];
const NO_STYLES: MixedStyleRecord = {};
const TEXT_PROPS = { allowFontScaling: false };
/** Pasted along with a text, they would hide it in one of the themes. */
const PASTED: RenderHTMLProps['ignoredStyles'] = ['color', 'backgroundColor'];

/** Draws an HTML text in the colours of the theme with the phone's own controls. */
export default function HtmlDocument({ html, tagsStyles = NO_STYLES }: HtmlViewProps) {
  const { width } = useWindowDimensions();
  const theme = useTheme();
  const source = useMemo(() => ({ html: `<html>${withPlainItems(html ?? '')}</html>` }), [html]);
  const { baseStyle, a } = useMemo(() => stylesOf(theme), [theme]);
  const styles = useMemo(() => ({ a, ...tagsStyles }), [a, tagsStyles]);
  return (
    <RenderHTML
      // The library keeps the colours with which it first drew a document.
      key={theme.mode === MODES.LIGHT ? 'light' : 'dark'}
      contentWidth={width}
      source={source}
      baseStyle={baseStyle}
      ignoredStyles={PASTED}
      systemFonts={FONTS}
      tagsStyles={styles}
      defaultTextProps={TEXT_PROPS}
      renderersProps={renderers}
    />
  );
}

const stylesOf = ({ palette, spacing }: Theme) =>
  ({
    baseStyle: {
      fontFamily,
      fontSize,
      color: palette.others.onSurface,
      lineHeight: spacing(2.75),
      textAlign: TEXT_START,
    },
    a: { color: palette.common.link, textDecorationLine: 'underline' },
  }) satisfies MixedStyleRecord;
