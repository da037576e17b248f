import { useImperativeHandle, useRef, type Ref } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { CountryFlagComponent } from '@/ui/fields/CountryFlagComponent';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { callingCodeOf, type PhoneRegion } from './phoneNumbers';

const COUNTRIES: PhoneRegion[] = ['EG', 'KE', 'MU'];

interface CountrySheetProps {
  /** `snapTo(0)` opens the sheet. */
  ref: Ref<Sheet>;
  onPick(country: PhoneRegion): void;
}

/** The countries whose phone numbers the club takes. */
export function CountrySheet({ ref, onPick }: CountrySheetProps) {
  const styles = useStyles();
  const sheet = useRef<Sheet>(null);
  useImperativeHandle(ref, () => ({ snapTo: index => sheet.current?.snapTo(index) }), []);

  const pick = (country: PhoneRegion) => {
    onPick(country);
    sheet.current?.snapTo(1);
  };

  return (
    <BottomSheetWrapper
      setRef={sheet}
      snapPoints={[276, 0]}
      content={
        <View style={styles.list}>
          {COUNTRIES.map(country => (
            <TouchableOpacity
              key={country}
              accessibilityRole="button"
              style={styles.row}
              onPress={() => pick(country)}
            >
              <CountryFlagComponent country={country} />
              <Typography style={styles.name}>{translate(`COUNTRIES_${country}`)}</Typography>
              <Typography color="onSurfaceMediumEmphasis" style={styles.code}>
                {callingCodeOf(country)}
              </Typography>
            </TouchableOpacity>
          ))}
        </View>
      }
    />
  );
}

const useStyles = createStyles(({ spacing }) => ({
  list: { alignSelf: 'stretch', paddingHorizontal: spacing(3) },
  row: { height: spacing(7), flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  name: { flex: 1 },
  code: { writingDirection: 'ltr' },
}));
