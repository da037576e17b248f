import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { showInfo } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, useTheme } from '@/core/theme';
import { paymentStore } from '@/payments/NewPaymentStore';
import { PaymentPage } from '@/payments/PaymentPage';
import { readPaymentResult } from '@/payments/result/readPaymentResult';
import { useLeavingWord } from '@/payments/result/useLeavingDialog';
import { useNewAddresses } from '@/payments/useNewAddresses';
import Header from '@/ui/pages/Header';

import { LoadedPart } from '../../LoadedPart';
import { usePageLoad } from '../usePageLoad';

/** Nobody goes back to a page that has done its work. */
const endOn = (routeName: string, params?: Record<string, unknown>) =>
  navigationStore.resetHistory([{ routeName: 'main' }, { routeName, params }], 1);

const showSuccess = () =>
  endOn('successedScreen', {
    confirmationTitle: translate('SRS_RESERVATION_SUCCESS_TITLE'),
    confirmationDescription: translate('SRS_RESERVATION_SUCCESS_BODY'),
    buttonText: translate('SUCCESSED_SCREEN_BACK_TO_HOME_SCREEN'),
    onPress: () => navigationStore.resetToTab(TABS.CLUBS),
  });

/** Nobody can pay at a counter without the number. */
const showNumber = (number: string) =>
  endOn('successedScreen', {
    confirmationTitle: translate('SRS_PAY_AT_OUTLET_TITLE', { number }),
    confirmationDescription: translate('SRS_PAY_AT_OUTLET_BODY'),
    buttonText: translate('SUCCESSED_SCREEN_BACK_TO_HOME_SCREEN'),
    onPress: () => endOn('clubs'),
  });

/** The page of the payment provider on which an instalment is paid. */
export default observer(function SportReservationPayWithFawry() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { instalmentId, academy } = useRouteParams('sportReservationPayWithFawry');
  const { user, membership_id: fileNumber } = memberStore;
  const { fawryPaymentLink, isLoadingSRSFawryPayment } = paymentStore.methods;
  const { state, retry } = usePageLoad({
    needs: [instalmentId, user && fileNumber],
    load: () =>
      paymentStore.methods.startSRSFawryPayment(
        fileNumber,
        instalmentId,
        user?.email,
        user?.phoneNumber,
      ),
    state: isLoadingSRSFawryPayment
      ? LoadingState.LOADING
      : fawryPaymentLink
        ? LoadingState.SUCCESS
        : LoadingState.ERROR,
  });

  // After a refusal nothing can have been taken.
  const [isRefused, setIsRefused] = useState(false);
  const isOpen = state === LoadingState.SUCCESS && !isRefused;
  useLeavingWord(isOpen);
  const goHome = () => {
    if (isOpen) showInfo(translate('LOOK_BEFORE_PAYING'));
    navigationStore.resetTo('main');
  };

  const follow = useNewAddresses(address => {
    const { outcome, isForOutlet, outletNumber } = readPaymentResult(address, 'instalment');
    if (outcome === 'paid') showSuccess();
    else if (isForOutlet && outletNumber) showNumber(outletNumber);
    else if (isForOutlet) endOn('clubs');
    return outcome === 'paid' || isForOutlet;
  });

  return (
    <View style={styles.container}>
      <Header
        title={academy?.name}
        customRightButton={
          <View style={styles.home}>
            <ExtendedSVG
              svgFile={images.homeLightSVG}
              color={palette.others.onSurface}
              width={24}
              height={24}
              accessibilityLabel={translate('HOME')}
              onPress={goHome}
            />
          </View>
        }
      />
      <LoadedPart state={state} retry={retry}>
        <PaymentPage
          address={fawryPaymentLink}
          title={academy?.name ?? ''}
          headers={{ 'custom-app-header': 'tavrosa-member-app' }}
          onNavigate={address => {
            setIsRefused(readPaymentResult(address, 'instalment').outcome === 'refused');
            follow(address);
          }}
        />
      </LoadedPart>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  home: { paddingEnd: spacing(2) },
  container: { flex: 1, backgroundColor: palette.others.background },
}));
