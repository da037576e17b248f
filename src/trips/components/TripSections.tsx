import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { HtmlView } from '@/ui/HtmlView';

import type { Trip, TripPrice } from '../types';
import { dayOf, nameOf, price } from '../words';
import { Section } from './Section';

type Described = Partial<Trip>;

export function Programme({ tripDetail = [] }: Described) {
  if (tripDetail.length === 0) return null;
  return (
    <Section title={translate('PROGRAM')}>
      {tripDetail.map(({ inlineDetail, inlineDetailArabic }, index) => (
        <Typography key={index} variant="body2">
          {`${index + 1} - ${(isRTL && inlineDetailArabic) || inlineDetail}`}
        </Typography>
      ))}
    </Section>
  );
}

export const Dates = ({ departureDate, returnDate }: Described) => (
  <Section title={translate('DATE')}>
    <Typography variant="body2">{`${dayOf(departureDate)} - ${dayOf(returnDate)}`}</Typography>
  </Section>
);

export function Prices({ price: lines = [] }: { price?: TripPrice[] }) {
  const charged = lines.filter(({ amount }) => Number(amount) > 0);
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

/** The box keeps the distances. */
const CLOSE_PARAGRAPHS = { p: { marginTop: 0 }, ul: { marginTop: 0 } };

export const HtmlSection = ({ title, html }: { title: string; html: string }) => (
  <Section title={title}>
    <HtmlView html={html} tagsStyles={CLOSE_PARAGRAPHS} />
  </Section>
);

export const Description = ({
  tripDescriptionEnglish: nameEnglish,
  tripDescriptionArabic: nameArabic,
}: Described) => (
  <HtmlSection title={translate('TRIP_DESCRIPTION')} html={nameOf({ nameEnglish, nameArabic })} />
);
