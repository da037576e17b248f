import type { GalleryItem } from '@/ui/GalleryComponent';

export interface AcademyPicture extends GalleryItem {
  uri: string;
  /** Its place among the pictures of all rows, by which the viewer opens it. */
  index: number;
}

/** The rows of an academy's gallery, whose pictures open by `open`. */
export function galleryRows(
  gallery: string[][] | null | undefined,
  open?: (index: number) => void,
): AcademyPicture[][] {
  let count = 0;
  return (gallery ?? []).map(row =>
    row.map(uri => {
      const index = count++;
      return { uri, index, imageURL: uri, onPress: open && (() => open(index)) };
    }),
  );
}
