import { type ConnectionStatus, VORLAN_IAPI_URL, VORLAN_URL } from '@frontend/app-core';
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { distinctUntilChanged, map, Observable, scan, shareReplay } from 'rxjs';

/** The internet counts as reachable exactly when the app's own backend answers, with any status. */
export function configureNetInfo(): void {
  NetInfo.configure({
    reachabilityUrl: `${VORLAN_IAPI_URL}/api/internal/meta/health`,
    reachabilityMethod: 'GET',
    reachabilityHeaders: { referer: VORLAN_URL },
    reachabilityTest: async ({ status }) => status > 0,
    reachabilityLongTimeout: 60_000,
    reachabilityShortTimeout: 5000,
    reachabilityRequestTimeout: 15_000,
    useNativeReachability: false,
  });
}

// The settings must stand before the first reading, which the query client takes as it loads.
configureNetInfo();

type Reachability = Pick<NetInfoState, 'isConnected' | 'isInternetReachable'>;

/** A probe that starts anew forgets the last one's failure, which is no sign of a way back. */
export const keepUnreachable = (last: Reachability, next: Reachability): Reachability =>
  last.isInternetReachable === false && next.isInternetReachable === null
    ? { ...next, isInternetReachable: false }
    : next;

/** The current state first, then each change. */
export const networkState$ = new Observable<Reachability>((subscriber) =>
  NetInfo.addEventListener((state) => subscriber.next(state)),
).pipe(scan(keepUnreachable), shareReplay({ bufferSize: 1, refCount: true }));

/** Both facts may be undetermined for a while; the app then takes itself to be online. */
export const isOnline = ({ isInternetReachable, isConnected }: Reachability): boolean =>
  isInternetReachable ?? isConnected ?? true;

export const networkStatus$: Observable<ConnectionStatus> = networkState$.pipe(
  map((state) => (isOnline(state) ? ('CONNECTED' as const) : ('DISCONNECTED' as const))),
  distinctUntilChanged(),
);

/** A failed request may be the first sign of a lost connection; the next probe could be far off. */
export const checkNetwork = () => void NetInfo.refresh();
