import NetInfo, { useNetInfo, type NetInfoState } from '@react-native-community/netinfo';

/** An iPhone starts without knowing: until it does, the internet is worth a try. */
const isReachable = ({ isInternetReachable }: NetInfoState): boolean =>
  isInternetReachable !== false;

/** Whether the internet can be reached. */
export const fetchInternetReachable = async (): Promise<boolean> =>
  isReachable(await NetInfo.fetch());

export const useInternetReachable = (): boolean => isReachable(useNetInfo());

/** Whether the phone has no connection at all, so that nothing it sends reaches anybody. */
export const fetchIsCutOff = async (): Promise<boolean> =>
  (await NetInfo.fetch()).isConnected === false;
