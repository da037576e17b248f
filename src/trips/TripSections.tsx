import { View } from 'react-native';

import { numberOf } from '@/core/money';
import { inLanguage, translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { HtmlView } from '@/ui/HtmlView';

import { Section } from './Section';
import type { Trip, TripPrice } from './types';
import { dayOf, nameOf, price } from './words';

type Described = Partial<Trip>;

export function Programme({ tripDetail = [] }: Described) {
  if (tripDetail.length === 0) return null;
  return (
    <Section title={translate('PROGRAM')}>
      {tripDetail.map(({ inlineDetail }, index) => (
        <Typography key={index} variant="body2">
          {`${index + 1} - ${inlineDetail}`}
        </Typography>
      ))}
    </Section>
  );
}

export const Dates = ({ departureDate, returnDate }: Described) => (
  <Section title={translate('DATE')}>
    {/* In Arabic the first day stands on the right. */}
    <Typography variant="body2">
      {`${isRTL ? '\u200F' : ''}${dayOf(departureDate)} - ${dayOf(returnDate)}`}
    </Typography>
  </Section>
);

export function Prices({ price: lines = [] }: { price?: TripPrice[] }) {
  const charged = lines.filter(({ amount }) => numberOf(amount) > 0);
  if (charged.length === 0) return null;
  return (
    <Section title={translate('PRICES')}>
      {charged.map(({ amount, travelerType, ageBracket, feature }, index) => (
        <Typography key={index} variant="body2" numberOfLines={2}>
          {`• ${[travelerType, ageBracket, feature].map(nameOf).join(' ')}: ${price(amount)}`}
        </Typography>
      ))}
    </Section>
  );
}

const PARAGRAPH = { marginTop: 0, marginBottom: 8 };
const PARAGRAPHS = { p: PARAGRAPH, ul: PARAGRAPH, ol: PARAGRAPH };
/** The last one needs no distance within its box. */
const TEXT = { marginBottom: -PARAGRAPH.marginBottom };

export const HtmlSection = ({ title, html }: { title: string; html: string }) => (
  <Section title={title}>
    <View style={TEXT}>
      <HtmlView html={html} tagsStyles={PARAGRAPHS} />
    </View>
  </Section>
);

export const Description = ({ tripDescriptionEnglish, tripDescriptionArabic }: Described) => (
  <HtmlSection
    title={translate('TRIP_DESCRIPTION')}
    html={inLanguage(tripDescriptionEnglish, tripDescriptionArabic)}
  />
);
