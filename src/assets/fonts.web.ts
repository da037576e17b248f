import openSans from '@fontsource/open-sans/files/open-sans-latin-400-normal.woff2';
import openSansBold from '@fontsource/open-sans/files/open-sans-latin-700-normal.woff2';
import openSansBoldExtended from '@fontsource/open-sans/files/open-sans-latin-ext-700-normal.woff2';
import openSansExtended from '@fontsource/open-sans/files/open-sans-latin-ext-400-normal.woff2';
import tajawal from '@fontsource/tajawal/files/tajawal-arabic-400-normal.woff2';
import tajawalBold from '@fontsource/tajawal/files/tajawal-arabic-700-normal.woff2';
import tajawalLatin from '@fontsource/tajawal/files/tajawal-latin-400-normal.woff2';
import tajawalLatinBold from '@fontsource/tajawal/files/tajawal-latin-700-normal.woff2';
import tajawalLatinLight from '@fontsource/tajawal/files/tajawal-latin-300-normal.woff2';
import tajawalLight from '@fontsource/tajawal/files/tajawal-arabic-300-normal.woff2';

import { isRTL } from '@/platform/direction';

const ARABIC = 'U+600-6FF, U+750-77F, U+8A0-8FF, U+FB50-FDFF, U+FE70-FEFF';
/** Letters of European names beyond the usual ones. */
const EXTENDED = 'U+100-130, U+132-151, U+154-2BA, U+1E00-1E9F, U+1EF2-1EFF';

/** A file, and the letters that the browser fetches it for; without a range it is for all others. */
type Face = [address: string, weight: number, range?: string];

const arabicRegular: Face = [tajawal, 400, ARABIC];
const arabicBold: Face = [tajawalBold, 700, ARABIC];
const latinBold: Face[] = [
  [openSansBold, 700],
  [openSansBoldExtended, 700, EXTENDED],
];
const openSansFaces: Face[] = [
  [openSans, 400],
  [openSansExtended, 400, EXTENDED],
  ...latinBold,
  arabicRegular,
  arabicBold,
];
const tajawalBoldFaces: Face[] = [[tajawalLatinBold, 700], arabicBold];
const tajawalFaces: Face[] = [[tajawalLatin, 400], arabicRegular, ...tajawalBoldFaces];
const tajawalLightFaces: Face[] = [
  [tajawalLatinLight, 300],
  [tajawalLight, 300, ARABIC],
];

/** Open Sans has no Arabic letters, so those come from the Arabic face, within the same family. */
const families: Record<string, Face[]> = {
  'Open Sans': openSansFaces,
  'OpenSans-Regular': openSansFaces,
  'OpenSans-Bold': [...latinBold, arabicBold],
  'Bahij Fedra Arabic': tajawalFaces,
  'Bahij Fedra Arabic-Regular': tajawalFaces,
  'Bahij Fedra Arabic-Bold': tajawalBoldFaces,
  Nasser: tajawalFaces,
  nasser: tajawalFaces,
  'Bukra Light': tajawalLightFaces,
  'Bukra-Light': tajawalLightFaces,
  'Bukra Bold': tajawalBoldFaces,
  'Bukra-Bold': tajawalBoldFaces,
};

/**
 * Names the fonts to the browser, which fetches each when a text first needs it; those that every page
 * has at once, so that the first one doesn't change its letters. Without a connection it falls back on
 * the one that the app has shown from the start.
 */
export function loadFonts(): Promise<void> {
  const style = document.createElement('style');
  style.textContent = Object.entries(families)
    .flatMap(([family, faces]) =>
      faces.map(
        ([file, weight, range]) =>
          `@font-face{font-family:"${family}";src:url("${file}"),url("${openSans}");font-weight:${weight};font-display:swap${range ? `;unicode-range:${range}` : ''}}`,
      ),
    )
    .join('');
  document.head.append(style);
  for (const weight of [400, 700]) {
    document.fonts.load(`${weight} 16px "Open Sans"`, isRTL ? '0ا' : '0').catch(() => {});
  }
  return Promise.resolve();
}
