interface Media {
  imageURL?: string;
  videoURL?: string;
}

/** A picture as the galleries of the app hold it. */
export type ViewedPicture = string | (Media & { gallery?: { imageURL?: string } });

export interface ViewedEntry {
  url: string;
  /** Only films have one; the picture is their cover. */
  videoURL?: string;
}

function entryOf(picture: ViewedPicture): ViewedEntry | undefined {
  const { imageURL, videoURL } =
    typeof picture === 'string'
      ? { imageURL: picture, videoURL: undefined }
      : { ...picture, ...picture?.gallery };
  return typeof imageURL === 'string' && imageURL
    ? { url: imageURL, videoURL: videoURL || undefined }
    : undefined;
}

/** The place of the picture that lies nearest to `position`, which may be the one there. */
function nearest(all: unknown[], position: number): number {
  const places = all.flatMap((entry, place) => (entry ? [place] : []));
  const distance = (place: number) => Math.abs(place - position);
  return places.reduce(
    (best, place) => (distance(place) <= distance(best) ? place : best),
    places[0],
  );
}

/**
 * What the viewer pages through: the rows' pictures one after another, without those that have no
 * address. `selected` counts all of them, `start` the ones that are left.
 */
export function viewedEntries(
  rows: unknown,
  selected = 0,
): { entries: ViewedEntry[]; start: number } {
  const all = Array.isArray(rows) ? (rows as ViewedPicture[][]).flat().map(entryOf) : [];
  const entries = all.filter(entry => entry !== undefined);
  const isPlace = Number.isInteger(selected) && selected >= 0 && selected < all.length;
  const place = nearest(all, isPlace ? selected : 0);
  return { entries, start: all.slice(0, place).filter(Boolean).length };
}
