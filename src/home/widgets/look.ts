import type { Palette } from '@/core/theme';

/** The shadow under every card. */
export const SHADOW = { boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.16)' } as const;

/** Keeps text readable on whatever picture the server sends. */
export const SCRIM: [string, string] = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.72)'];

/** The server's flags are texts. */
export const isSet = (flag: string | undefined): boolean => flag === 'true';

interface WidgetColors {
  background: string;
  title: string;
  description: string;
  buttonText: string;
  buttonBackground: string;
}

/** The colours that the server may choose for a widget with a button; `PRIMARY` for any other name. */
export function colorsOf(
  name: string | undefined,
  { primary, error, others }: Palette,
): WidgetColors {
  // White in the dark theme; in the light one, whose cards are white, near black.
  const ink = others.surfaceContrast;
  switch (name) {
    case 'ERROR':
      return {
        background: error.value,
        title: 'white',
        description: 'white',
        buttonText: primary.contrast,
        buttonBackground: 'white',
      };
    case 'SURFACE':
      return {
        background: others.surface,
        title: others.primaryInk,
        description: ink,
        buttonText: others.surface,
        buttonBackground: ink,
      };
    case 'CONTRAST':
      return {
        background: others.surface,
        title: ink,
        description: ink,
        buttonText: primary.contrast,
        buttonBackground: primary.value,
      };
    default:
      return {
        background: primary.value,
        title: primary.contrast,
        description: primary.contrast,
        buttonText: primary.value,
        buttonBackground: primary.contrast,
      };
  }
}
