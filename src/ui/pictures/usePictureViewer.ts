import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';

/** Opens one of a gallery's pictures, counted through its rows; nothing in countries without a viewer. */
export function usePictureViewer(
  gallery: string[][],
): ((selectedIndex: number) => void) | undefined {
  const hasScreen = useHasScreen();
  if (!hasScreen('imageView')) return undefined;
  return selectedIndex => navigationStore.openRoute('imageView', { img: gallery, selectedIndex });
}
