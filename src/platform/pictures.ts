import type { ImageManipulatorContext } from 'expo-image-manipulator';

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

interface Frame {
  width: number;
  height: number;
}

/**
 * One photo of the phone's library, or nothing when the person changes their mind. With a frame it is cut
 * and made smaller to fill that.
 */
export async function pickPicture(frame?: Frame): Promise<PickedPicture | undefined> {
  const { launchImageLibraryAsync } = await loadPicker();
  const { canceled, assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    allowsEditing: !!frame,
    aspect: frame && [frame.width, frame.height],
    quality: 1,
    base64: !frame,
  });
  if (canceled) return undefined;
  const [{ uri, mimeType, base64 }] = assets;
  if (!frame) return { uri, fileType: mimeType ?? 'image/jpeg', fileBase64: base64 ?? '' };
  return { uri, fileType: 'image/jpeg', fileBase64: await cutTo(frame, uri) };
}

/** Of the picture's middle, since iPhones let people cut squares only, and browsers nothing. */
async function cutTo(frame: Frame, uri: string): Promise<string> {
  const { ImageManipulator } = await loadManipulator();
  const context = ImageManipulator.manipulate(uri);
  const picture = await context.renderAsync();
  const scale = Math.min(picture.width / frame.width, picture.height / frame.height);
  const width = Math.round(frame.width * scale);
  const height = Math.round(frame.height * scale);
  context.crop({
    originX: Math.floor((picture.width - width) / 2),
    originY: Math.floor((picture.height - height) / 2),
    width,
    height,
  });
  context.resize(frame);
  return asJpeg(context);
}

/** A JPEG copy of the picture that fits the box, as base64 text; smaller pictures keep their size. */
export async function compressImage(uri: string): Promise<string> {
  const { ImageManipulator } = await loadManipulator();
  const context = ImageManipulator.manipulate(uri);
  const { width, height } = await context.renderAsync();
  if (Math.max(width, height) > BOX) {
    context.resize(width >= height ? { width: BOX } : { height: BOX });
  }
  return asJpeg(context);
}

async function asJpeg(context: ImageManipulatorContext): Promise<string> {
  const { SaveFormat } = await loadManipulator();
  const copy = await context.renderAsync();
  const { base64 } = await copy.saveAsync({
    base64: true,
    compress: QUALITY,
    format: SaveFormat.JPEG,
  });
  if (!base64) throw new Error('The picture could not be read');
  return base64.replace(/^data:.*?,/, '');
}
