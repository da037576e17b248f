import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { renewalImages } from '@/assets/renewal';
import { showError } from '@/core/banner';
import { Countries, LoadingState } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { cardBranch } from '@/core/services';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { Button, createStyles } from '@/core/theme';
import { paymentStore } from '@/payments/NewPaymentStore';
import { RenewalStatus } from '@/payments/vocabulary';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { currencyOf, hasFee, withCurrency } from '../amounts';
import { BillLines, MemberLines, Section } from '../Bill';
import { CardDeliveryAddressForm } from '../cardDelivery/CardDeliveryAddressForm';
import { cardsDelivery } from '../cardDelivery/CardsDelivery';
import { DeliveryStatus } from '../cardDelivery/delivery';
import { ConfirmSheet, phoneQuestion, Question } from '../ConfirmSheet';
import { KnownBill } from '../KnownBill';
import { CardSection } from './CardSection';
import { MpesaPhoneSheet } from './MpesaPhoneSheet';
import { amountDue } from './payRenewal';

const { renewalStatus } = renewalImages.cardsDelivery;

const open = (sheet: React.RefObject<Sheet | null>) => sheet.current?.snapTo(0);
const close = (sheet: React.RefObject<Sheet | null>) => sheet.current?.snapTo(1);
const choosePaymentMethod = () => navigationStore.navigateTo('paymentServiceERP');

/** The renewal's bill, and how the new card reaches the member. */
export default observer(function PaymentCheckoutScreen() {
  const styles = useStyles();
  const { country } = useCountry();
  const isEgypt = country === Countries.EGYPT;
  const { paymentRecords, totalAmount, isLoadingRenewals } = paymentStore.bill;
  const { kenyaPaymentInfo } = paymentStore;
  const address = isEgypt ? cardsDelivery.cardDeliveryAddress : undefined;
  const hasDeliveryFee = hasFee(cardsDelivery.cardsDeliveryFees);

  const phoneSheet = useRef<Sheet>(null);
  const addressForm = useRef<Sheet>(null);
  const pickup = useRef<Sheet>(null);
  const mpesaPhone = useRef<Sheet>(null);

  useEffect(() => {
    // The number is asked for at every visit.
    paymentStore.kenyaPaymentInfo = { phone: '' };
    void cardBranch.current?.getCardBranchNameByMembershipID(memberStore.membership_id);
    void settingsStore.getTavrosaSettings();
  }, []);

  const pay = () => {
    if (country === Countries.KENYA && !kenyaPaymentInfo.phone) open(mpesaPhone);
    else if (isEgypt && !address) open(pickup);
    else if (address && !hasDeliveryFee) {
      showError(translate('FAILED_TO_GET_DELIVERY_FEES'));
      void cardsDelivery.getCardsDeliveryFees();
    } else {
      // The card is on its way only once the courier has been ordered.
      if (address) cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.notRequested);
      choosePaymentMethod();
    }
  };

  return (
    <View style={styles.screen}>
      {/* The sheets stay: the address form holds the address for the screens above. */}
      <KnownBill
        isLoading={isLoadingRenewals}
        hasFailed={paymentStore.renewalStatus === RenewalStatus.ERROR}
        isPaid={paymentStore.isRenewalPaid}
        landing="renewalScreen"
      >
        <ScreenContainerWithHeader
          shouldBlockContent
          headerRender={<Header title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')} />}
          containerStyles={styles.content}
        >
          <Section title={translate('MEMBERSHIP_INFO')}>
            <MemberLines />
          </Section>
          <Section title={translate('RENEWAL_INFO_TITLE')}>
            <BillLines records={paymentRecords} currency={currencyOf(country)} />
          </Section>
          {isEgypt && <CardSection onWantDelivery={() => open(phoneSheet)} />}
        </ScreenContainerWithHeader>
        <View style={styles.footer}>
          <Button
            size="block"
            disabled={!totalAmount}
            // To ask anew would let go of the answer that is on its way.
            isLoading={
              !!address &&
              !hasDeliveryFee &&
              cardsDelivery.shippingFeesState === LoadingState.LOADING
            }
            onPress={pay}
          >
            {`${translate('PAY_NOW')}  ${withCurrency(amountDue(), country)}`}
          </Button>
        </View>
      </KnownBill>

      <ConfirmSheet
        ref={phoneSheet}
        {...phoneQuestion()}
        onDismiss={() => close(phoneSheet)}
        onConfirm={() => {
          close(phoneSheet);
          open(addressForm);
        }}
      />
      {isEgypt && (
        <CardDeliveryAddressForm
          sheetRef={addressForm}
          savedAddress={address}
          onSavePaymentAddress={() => {
            close(addressForm);
            cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.PENDING);
          }}
          onClose={() => {
            close(addressForm);
            paymentStore.bill.setFees(0);
          }}
        >
          <Question {...phoneQuestion()} />
        </CardDeliveryAddressForm>
      )}
      <ConfirmSheet
        ref={pickup}
        picture={renewalStatus}
        title={cardBranch.current?.cardBranchMessage || translate('RENEWALS_COUNTINUE_PAYMENT')}
        onDismiss={() => close(pickup)}
        onConfirm={() => {
          cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.BranchPickup);
          choosePaymentMethod();
          close(pickup);
        }}
      />
      <MpesaPhoneSheet
        ref={mpesaPhone}
        onConfirm={phone => {
          paymentStore.kenyaPaymentInfo = { phone };
          choosePaymentMethod();
        }}
      />
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { gap: spacing(3), paddingHorizontal: spacing(1), paddingVertical: spacing(2) },
  footer: { padding: spacing(2) },
}));
