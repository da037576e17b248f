import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';

export const showConnectionError = (): void =>
  alert(
    translate('CUSTOMER_SERVICE_CONNECTION_ERROR_TITLE'),
    translate('CUSTOMER_SERVICE_CONNECTION_ERROR_BODY'),
    [{ text: translate('CLOSE') }],
  );
