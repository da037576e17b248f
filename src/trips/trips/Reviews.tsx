import { ScrollView, useWindowDimensions, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';

import { Section } from '../Section';
import type { TripRate } from '../types';
import { RateRows } from './RateRows';

/** What other members thought of a trip, side by side. */
export function Reviews({ rates }: { rates: readonly TripRate[] }) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  if (rates.length === 0) return null;
  return (
    <Section title={translate('REVIEWS')}>
      {rates.length === 1 ? (
        <RateRows rate={rates[0]} />
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {rates.map((rate, index) => (
            <View
              key={index}
              style={[styles.review, index > 0 && styles.next, { width: width * 0.75 }]}
            >
              <RateRows rate={rate} />
            </View>
          ))}
        </ScrollView>
      )}
    </Section>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  review: { gap: spacing(0.5) },
  next: {
    marginStart: spacing(1.5),
    paddingStart: spacing(1.5),
    borderStartWidth: 1,
    borderColor: palette.others.outline,
  },
}));
