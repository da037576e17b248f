import { navigationStore } from '@/core/navigation';

/**
 * Tells later on whether somebody still waits to be let in: at the form that was sent, or on the welcome page
 * behind it. Whoever reads something else by then stays there.
 */
export function rememberEntrance(): () => boolean {
  const isStillHere = navigationStore.rememberPlace();
  return () => isStillHere() || navigationStore.currentRoute === 'welcomeScreen';
}
