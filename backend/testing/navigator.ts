import { navigationStore } from '@/core/navigation';

/**
 * Stands in for the navigator where a test draws no screens; `parts` come in place of its own:
 *
 *     standInNavigator({ dispatch: ({ payload }: { payload: Move }) => moves.push(payload) });
 */
export const standInNavigator = (parts: object): void =>
  navigationStore.setRef({
    isReady: () => true,
    getCurrentRoute: () => ({ key: 'here', name: 'here' }),
    getRootState: () => undefined,
    ...parts,
  } as never);
