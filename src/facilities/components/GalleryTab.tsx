import { galleryRows } from '@/academies/page/galleryRows';
import { GalleryComponent } from '@/ui/GalleryComponent';

import { usePictureViewer } from './usePictureViewer';

/** A gallery's rows, as the server groups them. */
export function GalleryTab({ gallery = [] }: { gallery?: string[][] }) {
  const open = usePictureViewer(gallery);
  return galleryRows(gallery, open).map((row, index) => (
    <GalleryComponent key={index} imagesURI={row} />
  ));
}
