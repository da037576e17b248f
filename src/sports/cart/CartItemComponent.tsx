import { observer } from 'mobx-react-lite';
import { TouchableOpacity, View } from 'react-native';

import { loyalty } from '@/core/services';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import { PostponeSVGComponent, SvgDeleteComponent } from '../drawings';
import type { SrsCartEntry, SrsCartItem } from '../records';
import { nameOf } from '../words';
import { finalAmountOf } from './CartStore';

interface CartItemComponentProps {
  item: SrsCartEntry;
  deletePressed(item: SrsCartItem): void;
  pointsPressed(item: SrsCartItem): void;
}

export const descriptionOf = ({ description, descriptionArabic }: SrsCartItem): string =>
  (isRTL && descriptionArabic) || description || '';

/** One entry of the cart, with how its price comes about. */
export const CartItemComponent = observer(function CartItemComponent({
  item,
  deletePressed,
  pointsPressed,
}: CartItemComponentProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { cartItem, itemDiscount, player } = item;
  const amount = itemDiscount?.amount || cartItem.amount || 0;
  const RemoveIcon = cartItem.allowPayLater ? PostponeSVGComponent : SvgDeleteComponent;
  const rows = {
    NEW_SRS_NAME: nameOf(player),
    NEW_SRS_AMOUNT: amount.toFixed(2),
    NEW_SRS_DISCOUNT: (itemDiscount?.discountAmount || 0).toFixed(2),
    NEW_SRS_DISCOUNT_TYPE: itemDiscount?.discountTypeName || translate('NA'),
    NEW_SRS_FINAL_AMOUNT: finalAmountOf(item).toFixed(2),
  };
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Typography variant="subtitle2Bold" style={styles.title}>
          {descriptionOf(cartItem)}
        </Typography>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${translate(cartItem.allowPayLater ? 'POSTPONE' : 'DELETE')} ${descriptionOf(cartItem)}`}
          hitSlop={12}
          style={styles.remove}
          onPress={() => deletePressed(cartItem)}
        >
          <RemoveIcon color={palette.others.onSurface} />
        </TouchableOpacity>
      </View>
      <View style={styles.box}>
        {Object.entries(rows).map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Typography variant="body2" color="onSurfaceMediumEmphasis">
              {translate(label)}
            </Typography>
            <Typography variant="body2" textAlign="end" numberOfLines={1} style={styles.value}>
              {value}
            </Typography>
          </View>
        ))}
      </View>
      {loyalty.current?.canPayAmountWithPoints(cartItem.amount ?? 0) && (
        <Button
          variant="outlined"
          size="small"
          style={styles.points}
          onPress={() => pointsPressed(cartItem)}
        >
          {translate('NEW_SRS_PAYWITH_POINTS')}
        </Button>
      )}
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  card: { gap: spacing(1) },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  title: { flex: 1 },
  remove: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  box: {
    gap: spacing(1),
    padding: spacing(2),
    borderWidth: 1,
    borderRadius: spacing(1),
    borderColor: palette.others.lightBorder,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  value: { maxWidth: '60%' },
  points: { alignSelf: 'flex-end' },
}));
