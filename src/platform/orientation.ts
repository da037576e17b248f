import { lockAsync, OrientationLock } from 'expo-screen-orientation';

export const lockToPortrait = (): Promise<void> => lockAsync(OrientationLock.PORTRAIT_UP);
