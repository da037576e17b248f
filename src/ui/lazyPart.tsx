import { useEffect, useEffectEvent, useState, type ComponentType } from 'react';

import { showError } from '@/core/banner';
import { loadWithRetry } from '@/core/lazyScreen';
import { translate } from '@/core/texts';

/**
 * A heavy part of a screen, whose code loads when it is first shown. If that fails a banner says so,
 * and `onMissing` is to take the part away: the next time it is shown, it is tried anew.
 */
export function lazyPart<P extends object>(load: () => Promise<{ default: ComponentType<P> }>) {
  let Loaded: ComponentType<P> | undefined;

  return function LazyPart(props: P & { onMissing(): void }) {
    const [, setIsLoaded] = useState(Loaded !== undefined);

    const giveUp = useEffectEvent(() => {
      showError(translate('SCREEN_NOT_LOADED'));
      props.onMissing();
    });

    useEffect(() => {
      if (Loaded) return;
      let isShown = true;
      loadWithRetry(load).then(
        part => {
          Loaded = part.default;
          if (isShown) setIsLoaded(true);
        },
        () => {
          if (isShown) giveUp();
        },
      );
      return () => {
        isShown = false;
      };
    }, []);

    return Loaded ? <Loaded {...props} /> : null;
  };
}
