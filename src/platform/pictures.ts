// The packages behind these are heavy, and most starts of the app never need them.
const loadPicker = () => import('expo-image-picker');
const loadManipulator = () => import('expo-image-manipulator');

const BOX = 1000;
const QUALITY = 0.5;

export interface PickedPicture {
  uri: string;
  fileType: string;
  fileBase64: string;
}

/**
 * One photo of the phone's library, or nothing when the person changes their mind. `aspect` has it cut to
 * a frame of that width and height.
 */
export async function pickPicture(aspect?: [number, number]): Promise<PickedPicture | undefined> {
  const { launchImageLibraryAsync } = await loadPicker();
  const { canceled, assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    allowsEditing: !!aspect,
    aspect,
    quality: 1,
    base64: true,
  });
  if (canceled) return undefined;
  const [{ uri, mimeType, base64 }] = assets;
  return { uri, fileType: mimeType ?? 'image/jpeg', fileBase64: base64 ?? '' };
}

/** A JPEG copy of the picture that fits the box, as base64 text; smaller pictures keep their size. */
export async function compressImage(uri: string): Promise<string> {
  const { ImageManipulator, SaveFormat } = await loadManipulator();
  const context = ImageManipulator.manipulate(uri);
  const { width, height } = await context.renderAsync();
  if (Math.max(width, height) > BOX) {
    context.resize(width >= height ? { width: BOX } : { height: BOX });
  }
  const copy = await context.renderAsync();
  const { base64 } = await copy.saveAsync({
    base64: true,
    compress: QUALITY,
    format: SaveFormat.JPEG,
  });
  if (!base64) throw new Error('The picture could not be read');
  return base64.replace(/^data:.*?,/, '');
}
