import { type ConnectionStatus, VORLAN_IAPI_URL } from '@frontend/app-core';
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { distinctUntilChanged, map, Observable, shareReplay } from 'rxjs';

// What matters to the app is whether its own backend answers, whatever the status.
NetInfo.configure({
  reachabilityUrl: `${VORLAN_IAPI_URL}/api/internal/meta/health`,
  reachabilityTest: async () => true,
  useNativeReachability: false,
});

type Reachability = Pick<NetInfoState, 'isConnected' | 'isInternetReachable'>;

/** The current state first, then each change. */
export const networkState$ = new Observable<NetInfoState>((subscriber) =>
  NetInfo.addEventListener((state) => subscriber.next(state)),
).pipe(shareReplay({ bufferSize: 1, refCount: true }));

/** Both facts may be undetermined for a while; the app then takes itself to be online. */
export const isOnline = ({ isInternetReachable, isConnected }: Reachability): boolean =>
  isInternetReachable ?? isConnected ?? true;

export const networkStatus$: Observable<ConnectionStatus> = networkState$.pipe(
  map((state) => (isOnline(state) ? ('CONNECTED' as const) : ('DISCONNECTED' as const))),
  distinctUntilChanged(),
);

/** A failed request may be the first sign of a lost connection; the next probe could be far off. */
export const checkNetwork = () => void NetInfo.refresh();
