import { useEffect, useState, type ComponentType } from 'react';

export type LoadComponent<P> = () => Promise<{ default: ComponentType<P> }>;

const RETRY_AFTER = 1000;

/** Scripts may fail to arrive on a poor line; one more try saves most of them. */
export const loadWithRetry = <M>(load: () => Promise<M>): Promise<M> =>
  load().catch(async () => {
    await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    return load();
  });

/** Makes a hook for a component whose code loads when it is first shown, or before that by `preload`. */
export function componentLoader<P extends object>(load: LoadComponent<P>) {
  let Loaded: ComponentType<P> | undefined;

  const keep = async (loading: ReturnType<LoadComponent<P>>) => {
    Loaded = (await loading).default;
  };

  function useLoaded() {
    const [hasFailed, setHasFailed] = useState(false);
    const [, setIsLoaded] = useState(Loaded !== undefined);

    useEffect(() => {
      if (hasFailed) return;
      let isShown = true;
      // It may have come since the drawing.
      const loading = Loaded ? Promise.resolve() : keep(loadWithRetry(load));
      loading.then(
        () => isShown && setIsLoaded(true),
        () => isShown && setHasFailed(true),
      );
      return () => {
        isShown = false;
      };
    }, [hasFailed]);

    return { Loaded, hasFailed, retry: () => setHasFailed(false) };
  }

  /** If it fails, showing the component tries again. */
  useLoaded.preload = () => void keep(load()).catch(() => {});
  return useLoaded;
}
