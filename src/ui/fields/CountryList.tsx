import arabicNames from 'i18n-iso-countries/langs/ar.json';
import englishNames from 'i18n-iso-countries/langs/en.json';
import { useRef, useState } from 'react';
import { FlatList, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { currentItem } from '@/platform/currentItem';
import { isRTL } from '@/platform/direction';

import Header from '../pages/Header';
import { Flag } from './Flag';
import { phoneLibrary } from './phoneLibrary';
import { plain } from './plain';
import { SearchBar } from './SearchBar';

export interface PickedCountry {
  /** The two-letter code. */
  cca2: string;
  /** Without a plus sign. */
  callingCode: string;
  name: string;
}

export interface CountryListProps {
  onSelect(country: PickedCountry): void;
  /** The list is to go, after a choice too. */
  onClose(): void;
  /** Two-letter codes; all countries without it. */
  countryCodes?: string[];
  /** The country that is marked as chosen. */
  countryCode?: string;
  withCallingCode?: boolean;
  withFlag?: boolean;
  /** Letters at the side that lead to the countries beginning with them. */
  withAlphaFilter?: boolean;
}

const ROW_HEIGHT = 56;

const names: Record<string, string | string[]> = (isRTL ? arabicNames : englishNames).countries;

function allCountries(): PickedCountry[] {
  const { getCountries, getCountryCallingCode } = phoneLibrary();
  return getCountries()
    .filter(cca2 => cca2 in names)
    .map(cca2 => ({
      cca2,
      callingCode: getCountryCallingCode(cca2),
      name: [names[cca2]].flat()[0],
    }))
    .sort((a, b) => a.name.localeCompare(b.name));
}

const letterOf = ({ name }: PickedCountry): string => plain(name)[0].toUpperCase();

export default function CountryList({
  onSelect,
  onClose,
  countryCodes,
  countryCode,
  withCallingCode = false,
  withFlag = true,
  withAlphaFilter = false,
}: CountryListProps) {
  const styles = useStyles();
  const list = useRef<FlatList<PickedCountry>>(null);
  const [all] = useState(allCountries);
  const [wanted, setWanted] = useState('');

  const search = plain(wanted).trim();
  const countries = all.filter(
    ({ cca2, name, callingCode }) =>
      (!countryCodes || countryCodes.includes(cca2)) &&
      (plain(name).includes(search) || `+${callingCode}`.startsWith(search)),
  );
  const letters = [...new Set(countries.map(letterOf))];

  return (
    <SafeAreaView style={styles.screen}>
      <Header isHeaderExit title={translate('CHOOSE_COUNTRY')} onPress={onClose} />
      <SearchBar placeHolderText={translate('SEARCH')} onChangeText={setWanted} />
      <View style={styles.body}>
        <FlatList
          ref={list}
          data={countries}
          keyExtractor={({ cca2 }) => cca2}
          keyboardShouldPersistTaps="handled"
          getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
          renderItem={({ item }) => (
            <TouchableOpacity
              accessibilityRole="button"
              {...currentItem(item.cca2 === countryCode)}
              style={[styles.row, item.cca2 === countryCode && styles.chosen]}
              onPress={() => {
                onSelect(item);
                onClose();
              }}
            >
              {withFlag && <Flag country={item.cca2} height={20} />}
              <Typography numberOfLines={1} style={styles.name}>
                {item.name}
              </Typography>
              {withCallingCode && (
                <Typography color="onSurfaceMediumEmphasis">{`\u200E+${item.callingCode}`}</Typography>
              )}
            </TouchableOpacity>
          )}
        />
        {withAlphaFilter && letters.length > 1 && (
          <View style={styles.letters}>
            {letters.map(letter => (
              <Typography
                key={letter}
                variant="overline"
                color="primaryInk"
                accessibilityRole="button"
                onPress={() =>
                  list.current?.scrollToIndex({
                    index: countries.findIndex(country => letterOf(country) === letter),
                  })
                }
              >
                {letter}
              </Typography>
            ))}
          </View>
        )}
      </View>
    </SafeAreaView>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  body: { flex: 1, flexDirection: 'row' },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(2),
  },
  chosen: { backgroundColor: palette.others.surface },
  name: { flex: 1 },
  letters: { justifyContent: 'center', paddingHorizontal: spacing(1), gap: spacing(0.25) },
}));
