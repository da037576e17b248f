import { View } from 'react-native';

import { addUp } from '@/core/money';
import { inOrder, translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import { Section } from './Section';
import type { ReservationLine } from './types';
import { nameOf, price } from './words';

type BookedFeature = Pick<ReservationLine, 'amount' | 'price'>;

export const totalOf = (lines: readonly BookedFeature[] = []): number =>
  addUp(lines.map(({ amount }) => amount || 0));

/** The lines of each traveller. Bare membership numbers lead, in their order. */
function byTraveller(lines: readonly ReservationLine[]): ReservationLine[][] {
  const groups = new Map<string, ReservationLine[]>();
  for (const line of lines) {
    const key = line.traveler?.fileNumber || line.traveler?.visitorName;
    if (key) groups.set(key, [...(groups.get(key) ?? []), line]);
  }
  // A record lists whole numbers first.
  return Object.values(Object.fromEntries(groups));
}

/** What is booked for whom, and what it costs together. */
export function ReservationLines({ lines }: { lines: readonly ReservationLine[] }) {
  const styles = useStyles();
  return (
    <Section title={translate('RESERVATION_DETAILS')}>
      {byTraveller(lines).map(([first, ...others]) => (
        <View key={first.traveler?.fileNumber || first.traveler?.visitorName}>
          <Typography style={styles.bold}>{travellerOf(first)}</Typography>
          <FeatureLines lines={[first, ...others]} />
        </View>
      ))}
      <ReservationTotal lines={lines} />
    </Section>
  );
}

/** Features with their prices. */
export function FeatureLines({ lines }: { lines: readonly BookedFeature[] }) {
  const styles = useStyles();
  return lines.map((line, index) => (
    <View key={index} style={styles.line}>
      <Typography variant="body2" style={styles.name}>
        {nameOf(line.price?.feature)}
      </Typography>
      <Typography variant="body2">{price(line.amount || 0)}</Typography>
    </View>
  ));
}

export function ReservationTotal({ lines }: { lines: readonly BookedFeature[] }) {
  const styles = useStyles();
  return (
    <View style={styles.total}>
      <Typography textAlign="center" style={styles.bold}>
        {`${translate('TOTAL_AMOUNT')}: ${price(totalOf(lines))}`}
      </Typography>
    </View>
  );
}

function travellerOf({ traveler }: ReservationLine): string {
  const { fileNumber, visitorName } = traveler ?? {};
  const name = visitorName ? ` (${visitorName})` : '';
  return `${fileNumber ? inOrder(fileNumber) : translate('VISITOR')}${name}`;
}

const useStyles = createStyles(({ palette, spacing }) => ({
  bold: { fontWeight: '700' },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(2) },
  name: { flex: 1 },
  total: { paddingTop: spacing(1.5), borderTopWidth: 1, borderColor: palette.others.outline },
}));
