import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';
import { addUp } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { SessionEnded } from '@/core/session';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import { BillPicture } from '@/payments/BillPicture';
import { paymentStore } from '@/payments/NewPaymentStore';
import { allowedMethods, PaymentMethodERP } from '@/payments/pay';
import { RenewalStatus } from '@/payments/vocabulary';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { Notice } from '@/ui/pages/Notice';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { accessControlStore, SeparationStatus, statusOf } from './AccessControlStore';
import { SeparableMemberCard } from './SeparableMemberCard';

enum Renewal {
  UNKNOWN,
  READ,
  FAILED,
}

/** Family members who leave the membership, and the fees for it. A due renewal comes first. */
export default observer(function MemberSeparation() {
  const styles = useStyles();
  const [renewal, setRenewal] = useState(Renewal.UNKNOWN);

  const load = useCallback(async () => {
    // Who is ticked stays so while what is known is read again.
    setRenewal(known => (known === Renewal.READ ? known : Renewal.UNKNOWN));
    void settingsStore.getTavrosaSettings();
    void accessControlStore.getMembersToSperate();
    await paymentStore.getMemberRenewal().then(
      () => setRenewal(Renewal.READ),
      failure => {
        // Otherwise a newer call is under way.
        if (!(failure instanceof SessionEnded)) setRenewal(Renewal.FAILED);
      },
    );
  }, []);
  // Whatever was paid or renewed meanwhile counts when the member comes back.
  useFocusEffect(useCallback(() => void load(), [load]));

  const body = () => {
    if (renewal === Renewal.FAILED) return <LoadFailed onRetry={load} />;
    if (renewal === Renewal.UNKNOWN) return <BackendResourceWrapper state={LoadingState.LOADING} />;
    if (!paymentStore.isHasRenewal) return <Separation />;
    switch (paymentStore.renewalStatus) {
      case RenewalStatus.ERROR:
        return <LoadFailed onRetry={load} />;
      case RenewalStatus.PROCESSING:
        return (
          <Notice>
            <Typography textAlign="center">{translate('RENEWAL_SCREEN_PROCESSING')}</Typography>
          </Notice>
        );
      default:
        return <RenewFirst />;
    }
  };

  return (
    <View style={styles.screen}>
      <Header
        title={translate('MEMBER_SEPARATION_PAGE_HEADER')}
        onPress={() => navigationStore.resetTo('main')}
      />
      {body()}
    </View>
  );
});

const RenewFirst = () => (
  <Notice>
    <BillPicture />
    <Heading>{translate('SEPARATION_RENEW_TITLE')}</Heading>
    <Button onPress={() => navigationStore.navigateTo('renewalScreen')}>
      {translate('SEPARATION_RENEW_BUTTON')}
    </Button>
  </Notice>
);

const Separation = observer(function Separation() {
  const styles = useStyles();
  const { members, membersState, paymentSate, pay } = accessControlStore;
  /** File numbers in the order in which they were ticked, which is that of the bill. */
  const [ticked, setTicked] = useState<Id[]>([]);
  const sheet = useRef<Sheet>(null);

  const chosen = ticked.flatMap(fileNumber =>
    members.filter(
      member => member.fileNumber === fileNumber && statusOf(member) === SeparationStatus.AMOUNT,
    ),
  );
  const toggle = (fileNumber: Id) =>
    setTicked(
      ticked.includes(fileNumber)
        ? ticked.filter(other => other !== fileNumber)
        : [...ticked, fileNumber],
    );

  const payWith = (method: PaymentMethodERP) => pay(chosen, method);
  const methods = allowedMethods('Separation', payWith).map(({ methodId }) => methodId);
  const startPayment = () =>
    methods.length === 1 ? payWith(methods[0]) : sheet.current?.snapTo(0);
  const payFromSheet = async (method: PaymentMethodERP) => {
    await payWith(method);
    sheet.current?.snapTo(1);
  };

  return (
    <>
      <ScreenContainerWithHeader containerStyles={styles.content}>
        {membersState === LoadingState.ERROR ? (
          <LoadFailed onRetry={accessControlStore.getMembersToSperate} />
        ) : (
          <BackendResourceWrapper state={membersState}>
            <Heading textAlign="start">{translate('MEMBER_SEPARATION_TITLE')}</Heading>
            {members.length === 0 && (
              <Typography textAlign="center">{translate('NO_SPEARATION_MEMBERS')}</Typography>
            )}
            {members.map(member => (
              <SeparableMemberCard
                key={member.fileNumber}
                member={member}
                isTicked={ticked.includes(member.fileNumber)}
                onToggle={() => toggle(member.fileNumber)}
              />
            ))}
          </BackendResourceWrapper>
        )}
        {['SEPARATION_TERMS_1', 'SEPARATION_TERMS_2'].map(key => (
          <Typography key={key} variant="caption" color="onSurfaceMediumEmphasis">
            {translate(key)}
          </Typography>
        ))}
      </ScreenContainerWithHeader>
      <View style={styles.bar}>
        <View style={styles.total}>
          <Typography variant="caption" color="onSurfaceMediumEmphasis">
            {translate('SEPARATION_TOTAL')}
          </Typography>
          <Typography style={styles.sum}>
            {`${addUp(chosen.map(member => member.separationFee ?? 0))} ${translate('EGP')}`}
          </Typography>
        </View>
        <Button
          disabled={chosen.length === 0 || membersState !== LoadingState.SUCCESS}
          isLoading={paymentSate === LoadingState.LOADING}
          onPress={startPayment}
        >
          {translate('SEPARATION_PAY')}
        </Button>
      </View>
      <BottomSheetWrapper
        setRef={sheet}
        hideLine
        snapPoints={[275, 0]}
        content={<PaymentMethods methods={methods} onChoose={payFromSheet} />}
      />
    </>
  );
});

interface PaymentMethodsProps {
  methods: PaymentMethodERP[];
  onChoose(method: PaymentMethodERP): Promise<void>;
}

const PaymentMethods = observer(function PaymentMethods({
  methods,
  onChoose,
}: PaymentMethodsProps) {
  const styles = useStyles();
  const isBusy = [
    accessControlStore.paymentSate,
    settingsStore.tavrosaSettingsloadingState,
  ].includes(LoadingState.LOADING);
  return (
    <View style={styles.methods}>
      <Heading>{translate('SEPARATION_PAYMENT_METHODS')}</Heading>
      {isBusy ? (
        <BackendResourceWrapper state={LoadingState.LOADING} />
      ) : (
        <>
          {methods.includes(PaymentMethodERP.FAWRY) && (
            <Button size="block" onPress={() => onChoose(PaymentMethodERP.FAWRY)}>
              {translate('SEPARATION_FAWRY')}
            </Button>
          )}
          {methods.includes(PaymentMethodERP.PAYMOB) && (
            <Button
              size="block"
              color="secondary"
              onPress={() => onChoose(PaymentMethodERP.PAYMOB)}
            >
              {translate('SEPARATION_PAYMOB')}
            </Button>
          )}
        </>
      )}
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { gap: spacing(2), paddingHorizontal: spacing(1), paddingBottom: spacing(3) },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing(2),
    // The round tab button rises into the bar.
    paddingBottom: spacing(4),
    borderTopWidth: 1,
    borderTopColor: palette.others.outline,
    backgroundColor: palette.others.surface,
  },
  total: { gap: spacing(0.5) },
  sum: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
  methods: { alignSelf: 'stretch', gap: spacing(2), paddingHorizontal: spacing(3) },
}));
