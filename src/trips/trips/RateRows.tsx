import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { StarRating } from '@/ui/fields/StarRating';

import type { TripRate } from '../types';

type Rated = 'totalRate' | 'programRate' | 'teamRate' | 'priceRate';

const ROWS: [field: Rated, key: string][] = [
  ['totalRate', 'RATE'],
  ['programRate', 'PROGRAM_RATE'],
  ['teamRate', 'TEAM_RATE'],
  ['priceRate', 'PRICE_RATE'],
];

interface RateRowsProps {
  rate: TripRate;
  /** Without it the stars only tell the rating, and the words follow them. */
  onChange?(field: Rated, value: number): void;
}

/** The stars of a rating, each kind in a row of its own. */
export function RateRows({ rate, onChange }: RateRowsProps) {
  const styles = useStyles();
  return (
    <>
      {ROWS.map(([field, key]) => (
        <View key={field} style={styles.row}>
          <Typography variant="body2">{translate(key)}</Typography>
          <StarRating
            label={translate(key)}
            size={onChange ? 28 : 15}
            value={rate[field]}
            onChange={onChange && (value => onChange(field, value))}
          />
        </View>
      ))}
      {!onChange && !!rate.comment && (
        <View>
          <Typography variant="caption" color="onSurfaceMediumEmphasis">
            {translate('FEEDBACK')}
          </Typography>
          <Typography variant="body2">{rate.comment}</Typography>
        </View>
      )}
    </>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(2),
  },
}));
