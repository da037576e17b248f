import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';

import { MediaViewer } from './MediaViewer';
import { viewedEntries } from './viewedPictures';

/** The pictures of whichever gallery opens it; another gallery may come back to the open viewer. */
export default function ImageViewScreen() {
  const { img, selectedIndex } = useRouteParams('imageView');
  const { entries, start } = viewedEntries(img, selectedIndex);
  return (
    <MediaViewer
      key={[start, ...entries.map(({ url }) => url)].join()}
      entries={entries}
      start={start}
      onClose={navigationStore.back}
    />
  );
}
