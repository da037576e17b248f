import type { GalleryItem } from './GalleryComponent';

interface GalleryPicture extends GalleryItem {
  uri: string;
  /** Its place among the pictures of all rows, by which the viewer opens it. */
  index: number;
}

/** The rows of a gallery, whose pictures open by `open`. */
export function galleryRows(
  gallery: string[][] | null | undefined,
  open?: (index: number) => void,
): GalleryPicture[][] {
  let count = 0;
  return (gallery ?? []).map(row =>
    row.map(uri => {
      const index = count++;
      return { uri, index, imageURL: uri, onPress: open && (() => open(index)) };
    }),
  );
}
