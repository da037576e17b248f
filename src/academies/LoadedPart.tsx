import type { ReactNode } from 'react';

import { LoadingState } from '@/core/enums';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import { LoadFailed } from '@/ui/pages/LoadFailed';

interface LoadedPartProps {
  state: LoadingState;
  /** Absent where another try would change nothing. */
  retry?: () => unknown;
  children?: ReactNode;
}

/** The part of a page that waits for the server, with another try after a failure. */
export const LoadedPart = ({ state, retry, children }: LoadedPartProps) => (
  <BackendResourceWrapper state={state} errorNode={retry && <LoadFailed onRetry={retry} />}>
    {children}
  </BackendResourceWrapper>
);
