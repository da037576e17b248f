import NetInfo, { useNetInfo } from '@react-native-community/netinfo';

/** Whether the internet can be reached; null while the phone doesn't know yet. */
export const fetchInternetReachable = async (): Promise<boolean | null> =>
  (await NetInfo.fetch()).isInternetReachable;

export const useInternetReachable = (): boolean | null => useNetInfo().isInternetReachable;
