import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { ImageBackground, StyleSheet, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { Countries, Languages } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { translate } from '@/core/texts';
import {
  Button,
  createStyles,
  ExtendedSVG,
  StyleConstants,
  Typography,
  useTheme,
} from '@/core/theme';
import { CountryFlagComponent } from '@/ui/fields/CountryFlagComponent';
import Header from '@/ui/pages/Header';
import { BottomSheetContainer } from '@/ui/sheets/BottomSheetContainer';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { leaveCountry } from './changeCountry';
import { prepareMove } from './prepareMove';

const COUNTRIES = Object.values(Countries);
const ROW_HEIGHT = 64;
const SNAP_POINTS = [COUNTRIES.length * ROW_HEIGHT + 48, 0];

const nameOf = (country: Countries) => translate(`COUNTRIES_${country}`);

/** Chooses the country whose clubs the app shows; it runs without a navigator too. */
export default function CountryPickerModal() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { country, setCountry } = useCountry();
  const sheet = useRef<Sheet>(null);
  const [countryPicked, setCountryPicked] = useState<Countries>();
  const [isListOpen, setIsListOpen] = useState(false);
  const [loading, setLoading] = useState(false);

  const changeCountry = async () => {
    if (!countryPicked || loading) return;
    setLoading(true);
    // The first texts come with the start, which says what keeps them.
    if (!country || (await prepareMove(Languages.EN))) {
      await leaveCountry(countryPicked, country);
      await setCountry(countryPicked);
    }
    setLoading(false);
  };

  const background =
    countryPicked === Countries.KENYA ? images.kenyaBackgroundActive : images.egyptBackgroundActive;

  return (
    <ImageBackground
      source={background}
      blurRadius={countryPicked ? 0 : 2}
      imageStyle={styles.background}
      style={styles.screen}
    >
      <LinearGradient
        colors={['rgba(0,0,0,0.45)', 'rgba(0,0,0,0.2)', 'rgba(0,0,0,0.9)']}
        locations={[0, 0.35, 1]}
        style={StyleSheet.absoluteFill}
      />
      <Header hasActionButton={!!country} backColor={StyleConstants.white} styles={styles.header} />
      <View style={styles.content}>
        <View style={styles.title}>
          <ExtendedSVG
            svgFile={images.shared.locationIcon}
            color={StyleConstants.primaryYellow}
            width={32}
            height={32}
          />
          <Typography accessibilityRole="header" style={styles.titleText}>
            {translate('COUNTRY_PICKER_TITLE')}
          </Typography>
        </View>
        <TouchableOpacity
          accessibilityRole="combobox"
          accessibilityLabel={translate('COUNTRY_PICKER_SUB_TITLE')}
          aria-expanded={isListOpen}
          style={styles.field}
          onPress={() => {
            setIsListOpen(true);
            sheet.current?.snapTo(0);
          }}
        >
          {countryPicked && <CountryFlagComponent country={countryPicked} />}
          <Typography style={styles.fieldText}>
            {countryPicked ? nameOf(countryPicked) : translate('COUNTRY_PICKER_SUB_TITLE')}
          </Typography>
          <ExtendedSVG
            svgFile={images.shared.dropdownIcon}
            color={StyleConstants.white}
            style={{ transform: [{ rotate: isListOpen ? '180deg' : '0deg' }] }}
          />
        </TouchableOpacity>
      </View>
      <Button
        size="block"
        disabled={!countryPicked}
        isLoading={loading}
        style={[styles.button, !!countryPicked && styles.ready]}
        onPress={() => void changeCountry()}
      >
        {translate('COUNTRY_PICKER_BUTTON_TEXT')}
      </Button>
      <BottomSheetContainer
        ref={sheet}
        snapPoints={SNAP_POINTS}
        onClose={() => setIsListOpen(false)}
        renderContent={() => (
          <View style={styles.list} accessibilityRole="radiogroup">
            {COUNTRIES.map(offered => {
              const isPicked = offered === countryPicked;
              return (
                <TouchableOpacity
                  key={offered}
                  accessibilityRole="radio"
                  aria-checked={isPicked}
                  style={[
                    styles.row,
                    isPicked && { backgroundColor: palette.others.primaryYellow },
                  ]}
                  onPress={() => {
                    setCountryPicked(offered);
                    sheet.current?.snapTo(1);
                  }}
                >
                  <CountryFlagComponent country={offered} />
                  <Typography style={styles.rowText}>{nameOf(offered)}</Typography>
                </TouchableOpacity>
              );
            })}
          </View>
        )}
      />
    </ImageBackground>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: StyleConstants.darkBlack },
  // The picture's own size would win otherwise, and its blurred edges would show.
  background: { width: '100%', height: '100%', transform: [{ scale: 1.04 }] },
  header: { paddingHorizontal: 10, backgroundColor: StyleConstants.transparent },
  content: { flex: 1, justifyContent: 'flex-end', gap: spacing(3), padding: spacing(3) },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  titleText: {
    flex: 1,
    fontSize: 26,
    lineHeight: 34,
    fontWeight: '700',
    color: StyleConstants.white,
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    height: 56,
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderRadius: spacing(1.5),
    borderColor: StyleConstants.whiteWithOpacityFive,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  fieldText: { flex: 1, color: StyleConstants.white },
  button: { marginHorizontal: spacing(3), marginBottom: spacing(4) },
  ready: { backgroundColor: StyleConstants.primaryYellow },
  list: { flex: 1, paddingVertical: spacing(3), backgroundColor: StyleConstants.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    height: ROW_HEIGHT,
    paddingHorizontal: spacing(3),
  },
  rowText: { color: StyleConstants.black },
}));
