import type { NetInfoState } from '@react-native-community/netinfo';

export type ConnectivityStatus = 'connected' | 'connecting' | 'offline';

/** What the platform has not determined yet counts as false. */
export function connectivityStatusOf({
  isInternetReachable,
  isConnected,
}: Pick<NetInfoState, 'isInternetReachable' | 'isConnected'>): ConnectivityStatus {
  if (isInternetReachable) return 'connected';
  return isConnected ? 'connecting' : 'offline';
}
