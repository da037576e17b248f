import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { sportsImages } from '@/assets/sports';
import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, StyleConstants, Typography } from '@/core/theme';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

import { BasicCard } from '../BasicCard';
import { SportRervationStore } from '../SportRervationStore';
import { convertUTCDateToLocalDate, shortDate } from '../words';

const { cart, instalments } = SportRervationStore;

/** The instalments that can go into the cart. */
export const RemainingInstalments = observer(function RemainingInstalments() {
  const styles = useStyles();
  const { remainingInstalments, isPaidInsallmentState } = instalments;
  if (remainingInstalments.length === 0) return null;
  return (
    <WithLoadingState loadingState={isPaidInsallmentState}>
      <View style={styles.block}>
        <Typography accessibilityRole="header" variant="subtitle2Bold">
          {translate('NEW_SRS_REMENANING_INSTALMENTS')}
        </Typography>
        <BasicCard>
          {remainingInstalments.map((instalment, index) => {
            const { instalmentNo, dueDate, amount, isPaid, isChecked } = instalment;
            return (
              <View key={instalmentNo} style={[styles.row, index > 0 && styles.next]}>
                <View style={styles.text}>
                  {isPaid && isChecked && (
                    <Typography variant="caption" color="warningColor">
                      {translate('NEW_SRS_INSTALLMENT_PROCESSING_PAYMENT')}
                    </Typography>
                  )}
                  <Typography variant="body2">
                    {`${translate('INSTALMENT_COUNT')}  ${instalmentNo}`}
                  </Typography>
                  <Typography variant="caption" color="onSurfaceMediumEmphasis">
                    {`${translate('NEW_SRS_DUE_DATE')} ${shortDate(convertUTCDateToLocalDate(dueDate))}`}
                  </Typography>
                </View>
                <Typography variant="body2" color="primaryInk">
                  {`${amount.toFixed(2)} ${translate('EGP')}`}
                </Typography>
                {!isChecked && (
                  <Button size="small" variant="outlined" onPress={instalments.checkInstalments}>
                    {translate('TRY_AGAIN')}
                  </Button>
                )}
                {!isPaid && (
                  <Button
                    size="small"
                    accessibilityLabel={`${translate('ADD_TO_CART')} ${instalmentNo}`}
                    isLoading={cart.addToCartSate === LoadingState.LOADING}
                    style={styles.button}
                    onPress={() => instalments.installmentPressed(instalment)}
                  >
                    <ExtendedSVG
                      svgFile={sportsImages.cart}
                      color={StyleConstants.darkBlack}
                      width={20}
                      height={20}
                    />
                  </Button>
                )}
              </View>
            );
          })}
        </BasicCard>
      </View>
    </WithLoadingState>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  block: { gap: spacing(1) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingVertical: spacing(1),
  },
  next: { borderTopWidth: 0.5, borderTopColor: palette.others.lightBorder },
  text: { flex: 1, gap: 2 },
  button: { alignSelf: 'center' },
}));
