import { GalleryComponent } from './GalleryComponent';
import { galleryRows } from './galleryRows';
import { usePictureViewer } from './usePictureViewer';

/** A gallery's rows, as the server groups them; its pictures open. */
export function GalleryTab({ gallery }: { gallery: string[][] | null | undefined }) {
  const open = usePictureViewer(gallery ?? []);
  return galleryRows(gallery, open).map((row, index) => (
    <GalleryComponent key={index} imagesURI={row} />
  ));
}
