import { useState } from 'react';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';

import { MediaViewer } from './MediaViewer';
import { viewedEntries } from './viewedPictures';

/** The pictures of whichever gallery opens it. */
export default function ImageViewScreen() {
  const { img, selectedIndex } = useRouteParams('imageView');
  const [{ entries, start }] = useState(() => viewedEntries(img, selectedIndex));
  return <MediaViewer entries={entries} start={start} onClose={navigationStore.back} />;
}
