import { OpenSans_400Regular as openSans } from '@expo-google-fonts/open-sans/400Regular';
import { OpenSans_700Bold as openSansBold } from '@expo-google-fonts/open-sans/700Bold';
import { Tajawal_300Light as tajawalLight } from '@expo-google-fonts/tajawal/300Light';
import { Tajawal_400Regular as tajawal } from '@expo-google-fonts/tajawal/400Regular';
import { Tajawal_700Bold as tajawalBold } from '@expo-google-fonts/tajawal/700Bold';
import { loadAsync, type FontSource } from 'expo-font';

/** The app's font families. Their Arabic faces hold Latin letters too. */
export const fonts: Record<string, FontSource> = {
  'Open Sans': openSans,
  'OpenSans-Regular': openSans,
  'OpenSans-Bold': openSansBold,
  'Bahij Fedra Arabic': tajawal,
  'Bahij Fedra Arabic-Regular': tajawal,
  'Bahij Fedra Arabic-Bold': tajawalBold,
  Nasser: tajawal,
  nasser: tajawal,
  'Bukra Light': tajawalLight,
  'Bukra-Light': tajawalLight,
  'Bukra Bold': tajawalBold,
  'Bukra-Bold': tajawalBold,
};

export const loadFonts = (): Promise<void> => loadAsync(fonts);
