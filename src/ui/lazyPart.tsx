import { useEffect, useEffectEvent } from 'react';

import { showError } from '@/core/banner';
import { componentLoader, type LoadComponent } from '@/core/lazyCode';
import { translate } from '@/core/texts';

/**
 * A heavy part that comes when it is first shown. If that fails a banner says so, and `onMissing` is to
 * take the part away: the next time it is shown, it is tried anew.
 */
export function lazyPart<P extends object>(load: LoadComponent<P>) {
  const useLoaded = componentLoader(load);

  return function LazyPart(props: P & { onMissing(): void }) {
    const { Loaded, hasFailed } = useLoaded();

    const giveUp = useEffectEvent(() => {
      showError(translate('SCREEN_NOT_LOADED'));
      props.onMissing();
    });

    useEffect(() => {
      if (hasFailed) giveUp();
    }, [hasFailed]);

    return Loaded ? <Loaded {...props} /> : null;
  };
}
