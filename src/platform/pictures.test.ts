import { pickPicture } from './pictures';

const mockPhoto = { width: 0, height: 0 };

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ assets: [{ uri: 'file:///me.jpg' }] }),
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: {
    manipulate: () => ({
      renderAsync: async () => ({ ...mockPhoto, saveAsync: async () => ({ base64: 'AAAA' }) }),
      resize: () => {},
      crop({ width, height }: typeof mockPhoto) {
        const isInside = width <= mockPhoto.width && height <= mockPhoto.height;
        if (!isInside) throw new Error(`${mockPhoto.width} by ${mockPhoto.height} can’t be cut`);
      },
    }),
  },
}));

test('a photo of any size can be cut to a frame', async () => {
  for (let size = 1000; size < 1200; size += 1) {
    for (const photo of [
      { width: size, height: 3000 },
      { width: 3000, height: size },
    ]) {
      Object.assign(mockPhoto, photo);
      await pickPicture({ width: 300, height: 400 });
    }
  }
});
