import { expose } from './twin';

const camera = { isRefused: false };
expose('camera', camera);

/** The browser asks by itself, when a page wants the camera. */
export const cameraAccess = {
  isRefused: async (): Promise<boolean> => camera.isRefused,
  async ask(): Promise<boolean> {
    camera.isRefused = false;
    return true;
  },
};
