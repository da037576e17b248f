import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';

/** Whether the member wants what the question says. */
export const isConfirmed = (question: string): Promise<boolean> =>
  new Promise(resolve =>
    alert('', question, [
      { text: translate('CANCEL'), onPress: () => resolve(false) },
      { text: translate('OK'), onPress: () => resolve(true) },
    ]),
  );
