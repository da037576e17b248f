import { createContext, useContext, type ReactNode } from 'react';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { darkPalette, lightPalette, type Palette } from './palettes';

export enum MODES {
  DEFAULT,
  LIGHT,
}

export interface Theme {
  mode: MODES;
  palette: Palette;
  shape: { borderRadius: number; borderStyle: 'solid'; borderWidth: number };
  /** A distance of so many units of 8 points. */
  spacing(units: number): number;
}

const UNIT = 8;

const createTheme = (mode: MODES, palette: Palette): Theme => ({
  mode,
  palette,
  shape: { borderRadius: 0, borderStyle: 'solid', borderWidth: 1 },
  spacing: units => units * UNIT,
});

const defaultTheme = createTheme(MODES.DEFAULT, darkPalette);
const lightTheme = createTheme(MODES.LIGHT, lightPalette);

const ThemeContext = createContext(defaultTheme);

/** Draws everything beneath it in the theme of the mode; any mode but the light one is the dark one. */
export function ThemeProvider({ mode, children }: { mode: MODES; children: ReactNode }) {
  return (
    <ThemeContext.Provider value={mode === MODES.LIGHT ? lightTheme : defaultTheme}>
      {children}
    </ThemeContext.Provider>
  );
}

export const useTheme = (): Theme => useContext(ThemeContext);

type Style = ViewStyle | TextStyle | ImageStyle;
type StyleMaker = (...args: never[]) => Style;

/**
 * The styles of a component, made once for each theme:
 *
 *     const useStyles = createStyles(({ palette, spacing }) => ({
 *       row: { padding: spacing(2), backgroundColor: palette.others.surface },
 *     }));
 */
export function createStyles<S extends Record<string, Style | StyleMaker>>(
  make: (theme: Theme) => S,
): () => S {
  const made = new Map<Theme, S>();
  return () => {
    const theme = useTheme();
    let styles = made.get(theme);
    if (!styles) {
      styles = make(theme);
      made.set(theme, styles);
    }
    return styles;
  };
}
