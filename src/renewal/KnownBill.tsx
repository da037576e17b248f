import type { ReactNode } from 'react';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';

interface KnownBillProps {
  isLoading: boolean;
  hasFailed: boolean;
  /** Reads the bill anew. */
  isPaid(): Promise<boolean>;
  /** Where the renewal begins, and says that it is paid. */
  landing: string;
  children: ReactNode;
}

/** What a checkout shows of its bill. The last step reads that anew and may lose it: then nobody can pay. */
export function KnownBill({ isLoading, hasFailed, isPaid, landing, children }: KnownBillProps) {
  const retry = async () => {
    const isStillHere = navigationStore.rememberPlace();
    const isDone = await isPaid().catch(() => false);
    if (isDone && isStillHere()) navigationStore.leaveTo(landing);
  };
  if (!hasFailed || isLoading) {
    return <ComponentWithLoading isLoading={isLoading}>{children}</ComponentWithLoading>;
  }
  return (
    <>
      <Header title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')} />
      <LoadFailed onRetry={retry} />
    </>
  );
}
