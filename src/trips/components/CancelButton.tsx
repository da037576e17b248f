import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { alert } from '@/platform/alert';

import { tripReserve } from '../stores/TripReserve';

/** Cancels the trip that isn't paid yet, once the member has confirmed it. */
export function CancelButton({ onCancelled }: { onCancelled(): void }) {
  const { mine } = tripReserve;

  const cancel = async () => {
    if (!(await isConfirmed())) return;
    const isStillHere = navigationStore.rememberPlace();
    await mine.cancelPending();
    if (!mine.pending && isStillHere()) onCancelled();
  };

  return (
    <Button size="block" variant="outlined" onPress={cancel}>
      {translate('CANCEL')}
    </Button>
  );
}

const isConfirmed = (): Promise<boolean> =>
  new Promise(resolve =>
    alert('', translate('CANCEL_CONFIRMATIOM_MESSAGE'), [
      { text: translate('CANCEL'), onPress: () => resolve(false) },
      { text: translate('OK'), onPress: () => resolve(true) },
    ]),
  );
