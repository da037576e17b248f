import { OpenSans_400Regular as openSans } from '@expo-google-fonts/open-sans/400Regular';
import { OpenSans_700Bold as openSansBold } from '@expo-google-fonts/open-sans/700Bold';
import { Tajawal_300Light as tajawalLight } from '@expo-google-fonts/tajawal/300Light';
import { Tajawal_400Regular as tajawal } from '@expo-google-fonts/tajawal/400Regular';
import { Tajawal_700Bold as tajawalBold } from '@expo-google-fonts/tajawal/700Bold';

import { isRTL } from '@/platform/direction';

const ARABIC = 'U+600-6FF, U+750-77F, U+8A0-8FF, U+FB50-FDFF, U+FE70-FEFF';

/** The packages type their files as the numbers of the phones; here each is an address. */
type Face = [file: number, weight: number, range?: string];

const arabicRegular: Face = [tajawal, 400, ARABIC];
const arabicBold: Face = [tajawalBold, 700, ARABIC];
const openSansFaces: Face[] = [[openSans, 400], [openSansBold, 700], arabicRegular, arabicBold];
const tajawalFaces: Face[] = [
  [tajawal, 400],
  [tajawalBold, 700],
];

/** Open Sans has no Arabic letters, so those come from the Arabic face, within the same family. */
const families: Record<string, Face[]> = {
  'Open Sans': openSansFaces,
  'OpenSans-Regular': openSansFaces,
  'OpenSans-Bold': [[openSansBold, 700], arabicBold],
  'Bahij Fedra Arabic': tajawalFaces,
  'Bahij Fedra Arabic-Regular': tajawalFaces,
  'Bahij Fedra Arabic-Bold': [[tajawalBold, 700]],
  Nasser: tajawalFaces,
  nasser: tajawalFaces,
  'Bukra Light': [[tajawalLight, 300]],
  'Bukra-Light': [[tajawalLight, 300]],
  'Bukra Bold': [[tajawalBold, 700]],
  'Bukra-Bold': [[tajawalBold, 700]],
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
