import { useFocusEffect, useIsFocused, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { Countries } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { useCountry, useRouteParams } from '@/core/hooks';
import { SessionEnded } from '@/core/session';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { createStyles, Typography, useTheme } from '@/core/theme';
import { paymentStore } from '@/payments/NewPaymentStore';
import { RenewalStatus } from '@/payments/vocabulary';
import { storage } from '@/platform/storage';
import { useReconnected } from '@/ui/hooks';
import Header from '@/ui/pages/Header';
import { Notice } from '@/ui/pages/Notice';
import { LoadingBarSvgComponent } from '@/ui/pictures/LoadingBarSvgComponent';

import { RenewalLanding } from '../RenewalLanding';
import { useLandingBack } from '../useLandingBack';
import { RenewalMembership } from './RenewalMembership';

const ACTIVE = 101;

/** Loads the bill of a member who may renew; false when the club can't say whether one may. */
async function loadBill(): Promise<boolean> {
  try {
    const id = memberStore.membership_id || (await storage.getItem('memberShipID'));
    await paymentStore.getMemberStatus(id ?? '');
  } catch (failure) {
    if (failure instanceof SessionEnded) return true; // a newer call is under way
    // The whole answer carries a token.
    console.warn('The member’s status is not known', (failure as Error | undefined)?.message);
    return false;
  }
  if (Number(paymentStore.userStatus) === ACTIVE) await paymentStore.getMemberRenewal();
  return true;
}

/** Whether a renewal is due, and the way to pay it. */
export default observer(function RenewalScreen() {
  const isTab = useRoute().name === 'newRenewalTab';
  const { backPage } = useRouteParams('renewalScreen');
  const { country } = useCountry();
  const [isStatusKnown, setIsStatusKnown] = useState(true);
  const back = useLandingBack(backPage, {
    hasBackButton: !isTab,
    isFromLink: settingsStore.fromDeepLink,
  });

  const load = useCallback(async (tell: (failure: unknown) => void) => {
    setIsStatusKnown(true);
    await loadBill().then(setIsStatusKnown, tell);
  }, []);

  const loadAll = useCallback(() => {
    void load(showFailure);
    void paymentStore.prime.getPrimeDetails(memberStore.membership_id);
  }, [load]);

  // What was paid since counts when the member comes back.
  useFocusEffect(
    useCallback(() => {
      loadAll();
      return () => paymentStore.resetUserStatus();
    }, [loadAll]),
  );

  const { isLoadingRenewals } = paymentStore.bill;
  const { isLoadingPrime } = paymentStore.prime;
  const { isHasRenewal } = paymentStore;
  const status = isStatusKnown ? paymentStore.renewalStatus : RenewalStatus.ERROR;
  const isFocused = useIsFocused();
  useReconnected(() => {
    if (isFocused && status === RenewalStatus.ERROR) loadAll();
  });
  const header = (
    <Header
      title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')}
      hasActionButton={!isTab}
      onPress={back}
    />
  );

  if (country === Countries.MAURITIUS) return <ComingSoon header={header} />;
  return (
    <RenewalLanding
      header={header}
      isLoading={isLoadingRenewals || isLoadingPrime}
      store={paymentStore.prime}
      status={status}
      isDue={isHasRenewal}
    >
      <RenewalMembership
        renewalStatus={status}
        isHasRenewal={isHasRenewal}
        onRetry={() => load(() => {})}
      />
    </RenewalLanding>
  );
});

function ComingSoon({ header }: { header: React.ReactNode }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.screen}>
      {header}
      <Notice>
        <Typography textAlign="center" style={styles.soon}>
          {translate('COMING_SOON')}
        </Typography>
        <LoadingBarSvgComponent fill={palette.primary.value} border={palette.others.onSurface} />
      </Notice>
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  soon: { fontSize: 22, lineHeight: 30, fontWeight: '700', textTransform: 'uppercase' },
}));
