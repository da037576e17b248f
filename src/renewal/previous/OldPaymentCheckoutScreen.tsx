import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState, type RefObject } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { renewalImages } from '@/assets/renewal';
import { useCountry, useRouteParams } from '@/core/hooks';
import { addUp } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { cardBranch } from '@/core/services';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { oldPaymentStore } from '@/payments/OldPaymentStore';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';
import type { Sheet } from '@/ui/sheets/SlidingSheet';
import { ValueRow } from '@/ui/ValueRow';

import { currencyOf, withCurrency } from '../amounts';
import { BillLines, MemberLines, Section } from '../Bill';
import { cardsDelivery } from '../cardDelivery/CardsDelivery';
import { DeliveryStatus } from '../cardDelivery/delivery';
import { oldCardsDelivery } from '../cardDelivery/OldCardsDelivery';
import { ConfirmSheet, phoneQuestion, Question } from '../ConfirmSheet';
import { KnownBill } from '../KnownBill';
import { OldCardDeliveryAddressForm } from './OldCardDeliveryAddressForm';
import { onPressPayNow } from './oldRenewal';

const { deliveryRequested, renewalStatus } = renewalImages.cardsDelivery;

const open = (sheet: RefObject<Sheet | null>) => sheet.current?.snapTo(0);
const close = (sheet: RefObject<Sheet | null>) => sheet.current?.snapTo(1);

const branchText = () =>
  translate('CARD_SELECTED_BRANCH').replace(
    '--',
    oldPaymentStore.renderBranchName(cardBranch.current?.cardBranch),
  );

/** The bill on the renewal's previous road, and how the new card reaches the member. */
export default observer(function OldPaymentCheckoutScreen() {
  const styles = useStyles();
  const { country } = useCountry();
  const params = useRouteParams('paymentCheckoutScreen');
  const [isCardSent, setIsCardSent] = useState(false);
  const { paymentRecords, totalAmount, isLoadingRenewals, errorFetchingRenewals } =
    oldPaymentStore.bill;
  const isBusy =
    oldPaymentStore.orders.isLoadingCreateOrder ||
    oldPaymentStore.orders.isLoadingCreateTransaction;

  const phoneSheet = useRef<Sheet>(null);
  const wrongPhone = useRef<Sheet>(null);
  const addressForm = useRef<Sheet>(null);
  const pickup = useRef<Sheet>(null);

  useEffect(() => {
    void cardBranch.current?.getBranchName(memberStore.membership_id);
  }, []);

  const pay = () => onPressPayNow(params, country, isCardSent);
  const payAndCollect = async (sheet: RefObject<Sheet | null>) => {
    cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.BranchPickup);
    await pay().finally(() => close(sheet));
  };

  return (
    <View style={styles.screen}>
      <KnownBill
        isLoading={isLoadingRenewals}
        hasFailed={errorFetchingRenewals}
        isPaid={oldPaymentStore.isRenewalPaid}
        landing="oldRenewalScreen"
      >
        <ScreenContainerWithHeader
          shouldBlockContent
          headerRender={<Header title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')} />}
          containerStyles={styles.content}
        >
          <Section>
            <MemberLines />
          </Section>
          <Section>
            <BillLines records={paymentRecords} currency={currencyOf(country)} />
            {isCardSent ? (
              <DeliveryLines />
            ) : (
              <>
                <ValueRow
                  isTotal
                  label={translate('TOTAL_PRICE')}
                  value={withCurrency(totalAmount)}
                />
                <Typography variant="body2" color="onSurfaceMediumEmphasis">
                  {branchText()}
                </Typography>
              </>
            )}
          </Section>
        </ScreenContainerWithHeader>
        <View style={styles.footer}>
          <Button
            size="block"
            disabled={!totalAmount}
            isLoading={isBusy}
            onPress={isCardSent ? pay : () => open(pickup)}
          >
            {translate('PAY_NOW')}
          </Button>
          {isCardSent ? (
            <Button
              size="block"
              variant="outlined"
              onPress={() => {
                cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.notRequested);
                navigationStore.back();
              }}
            >
              {translate('CARDS_DELIVERY_ADDRESS_DISMISS')}
            </Button>
          ) : (
            memberStore.user?.isMainMember && (
              <Button
                size="block"
                variant="outlined"
                isLoading={isBusy}
                onPress={() => open(phoneSheet)}
              >
                {translate('RENEWAL_DELIVER_TO_HOME')}
              </Button>
            )
          )}
        </View>
      </KnownBill>

      <ConfirmSheet
        ref={pickup}
        picture={renewalStatus}
        title={branchText()}
        onDismiss={() => close(pickup)}
        onConfirm={() => payAndCollect(pickup)}
      />
      <ConfirmSheet
        ref={phoneSheet}
        {...phoneQuestion()}
        onDismiss={() => {
          close(phoneSheet);
          open(wrongPhone);
        }}
        onConfirm={() => {
          close(phoneSheet);
          open(addressForm);
        }}
      />
      <ConfirmSheet
        ref={wrongPhone}
        picture={deliveryRequested}
        title={translate('CARDS_DELIVERY_WRONG_PHONE')}
        text={translate('CARDS_DELIVERY_WRONG_PHONE_TEXT')}
        onDismiss={() => close(wrongPhone)}
        onConfirm={() => payAndCollect(wrongPhone)}
      />
      <OldCardDeliveryAddressForm
        sheetRef={addressForm}
        onClose={() => {
          close(addressForm);
          oldPaymentStore.bill.setFees(0);
        }}
        onSavePaymentAddress={() => {
          setIsCardSent(true);
          close(addressForm);
          cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.PENDING);
        }}
      >
        <Question {...phoneQuestion()} />
      </OldCardDeliveryAddressForm>
    </View>
  );
});

const DeliveryLines = observer(function DeliveryLines() {
  const { cardsDeliveryFees: fee } = oldCardsDelivery;
  if (fee === undefined) return null;
  return (
    <>
      <ValueRow label={translate('CARD_DELIVERY_FEES')} value={withCurrency(fee)} />
      <ValueRow
        isTotal
        label={translate('TOTAL_PRICE')}
        value={withCurrency(addUp([oldPaymentStore.bill.totalAmount, fee]))}
      />
    </>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { gap: spacing(3), paddingHorizontal: spacing(1), paddingVertical: spacing(2) },
  footer: { gap: spacing(1.5), padding: spacing(2) },
}));
