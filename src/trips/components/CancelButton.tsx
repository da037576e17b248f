import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';

import { isConfirmed } from '../isConfirmed';
import { tripReserve } from '../stores/TripReserve';

/** Cancels the trip that isn't paid yet, once the member has confirmed it. */
export function CancelButton({ onCancelled }: { onCancelled(): void }) {
  const { mine } = tripReserve;

  const cancel = async () => {
    if (!(await isConfirmed(translate('CANCEL_CONFIRMATIOM_MESSAGE')))) return;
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
