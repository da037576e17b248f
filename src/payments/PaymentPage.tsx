import type { ComponentProps } from 'react';

import { translate } from '@/core/texts';
import { LoadedWebPage } from '@/ui/pages/LoadedWebPage';

/** A provider's page. When the line is lost on it, the money may be taken, and loading it again take more. */
export const PaymentPage = (props: ComponentProps<typeof LoadedWebPage>) => (
  <LoadedWebPage {...props} lostText={translate('PAYMENT_PAGE_LOST')} />
);
