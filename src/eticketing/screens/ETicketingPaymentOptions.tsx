import { observer } from 'mobx-react-lite';
import { TouchableOpacity } from 'react-native';

import { memberStore } from '@/account/stores/MemberStore';
import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Spinner, Typography, useTheme } from '@/core/theme';
import { allowedMethods } from '@/payments/pay';
import { isRTL } from '@/platform/direction';
import Header from '@/ui/Header';
import { ScreenContainerWithHeader } from '@/ui/ScreenContainerWithHeader';

import { SOURCE } from '../stores/Checkout';
import { eTicketingStore } from '../stores/ETicketingStore';

const { checkout } = eTicketingStore;

/** How a bundle is paid. */
export default observer(function ETicketingPaymentOptions() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { package: bundle } = useRouteParams('ETicketingPaymentOptions');

  const pay = async (paymentMethod: number) => {
    const isStillHere = navigationStore.rememberPlace();
    const { membership_id: fileNumber, user } = memberStore;
    await checkout.bundlePurchaseStart({
      bundleId: bundle.bundleId,
      paymentMethod,
      fileNumber,
      email: user?.email,
      mobile: user?.phoneNumber,
      source: SOURCE,
    });
    if (checkout.PaymentData && isStillHere()) {
      navigationStore.navigateTo('ETicketingPayWithFawry', { package: bundle });
    }
  };

  return (
    <ScreenContainerWithHeader
      headerRender={<Header title={translate('PAYMENT_METHODS')} />}
      containerStyles={styles.methods}
    >
      {checkout.isPurchasing === LoadingState.LOADING ? (
        <Spinner size="large" />
      ) : (
        allowedMethods('ETicketing', pay).map(({ methodId, methodName, handler }) => (
          <TouchableOpacity
            key={methodId}
            accessibilityRole="button"
            style={styles.row}
            onPress={() => handler(methodId)}
          >
            <Typography style={styles.name}>{translate(methodName)}</Typography>
            <ExtendedSVG
              svgFile={images.chevronLeftSvg}
              color={palette.others.onSurfaceMediumEmphasis}
              style={{ transform: [{ scaleX: isRTL ? 1 : -1 }] }}
            />
          </TouchableOpacity>
        ))
      )}
    </ScreenContainerWithHeader>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  methods: { gap: spacing(1.5), paddingVertical: spacing(2) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: spacing(8),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  name: { flex: 1 },
}));
