import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain device storage: what may be read by anybody who holds the unlocked phone's backup. */
export const storage = AsyncStorage;
