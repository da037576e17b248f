import { useEffect, useRef, useState } from 'react';

import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { alert } from '@/platform/alert';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { paymentStore } from '../NewPaymentStore';
import { PaymentFrame } from '../PaymentFrame';
import { RenewalStatus } from '../vocabulary';
import { scriptText } from './pageScript';

const RENEWAL = 'oldRenewalScreen';

const PAGE = `<!doctype html>
<html>
<head><meta name="viewport" content="width=device-width, initial-scale=1"></head>
<body>
  <iframe id="paymentIFrame" style="position: fixed; inset: 0; width: 100%; height: 100%; border: 0; z-index: 999999; background: #fff"></iframe>
</body>
</html>`;

/** Leads the frame to the provider, which takes nothing over an open line. */
const showing = (address: string) => `setTimeout(() => {
  const frame = document.getElementById('paymentIFrame');
  if (!frame) return;
  const address = ${scriptText(address)};
  if (address.startsWith('https:')) {
    const policy = document.createElement('meta');
    policy.httpEquiv = 'Content-Security-Policy';
    policy.content = 'upgrade-insecure-requests';
    document.head.append(policy);
  }
  frame.src = address;
}, 500)`;

function showMessage(text: string): void {
  try {
    const { title, message } = JSON.parse(text) as { title: string; message: string };
    alert(title, message);
  } catch {
    // Not meant for the member.
  }
}

/** Only links open the page, so the bill is read here; tells whether there is anything to pay. */
async function start(): Promise<boolean> {
  await paymentStore.getMemberRenewal();
  const { totalAmount } = paymentStore.bill;
  const { renewalStatus } = paymentStore;
  // Nobody pays while it isn't known whether the bill already is.
  if (renewalStatus === RenewalStatus.ERROR) throw new Error('The payments are not known');
  if (totalAmount) await paymentStore.methods.createPayMobTransaction(totalAmount);
  return !!totalAmount;
}

/** The oldest card payment page: it shows the provider's in a frame. */
export default function PayMobPaymentScreen() {
  const page = useRef<WebPageHandle>(null);
  const hasRenewal = useHasScreen()(RENEWAL);
  /** Empty when the provider has given none. */
  const [address, setAddress] = useState<string>();

  const [attempt, setAttempt] = useState(1);
  useEffect(() => {
    const isStillHere = navigationStore.rememberPlace();
    start().then(
      isDue => {
        if (isDue) setAddress(paymentStore.methods.payMobIFrameURL ?? '');
        else if (isStillHere()) navigationStore.leaveTo('renewalScreen');
      },
      () => setAddress(''),
    );
  }, [attempt]);

  const retry = () => {
    setAddress(undefined);
    setAttempt(attempt + 1);
  };

  const leave = () => {
    if (hasRenewal) navigationStore.openRoute(RENEWAL);
    else navigationStore.resetTo('main');
  };

  const content = () => {
    if (address === undefined) return <ComponentWithLoading isLoading />;
    if (!address) return <LoadFailed onRetry={retry} />;
    return (
      <WebPage
        ref={page}
        address={address}
        html={PAGE}
        title=""
        style={{ flex: 1 }}
        onLoad={() => page.current?.run(showing(address))}
        onMessage={showMessage}
      />
    );
  };
  return <PaymentFrame onBack={leave}>{content()}</PaymentFrame>;
}
