/*
 * Carries the venue's health from its socket into `statusStore$`, from which the flags about
 * trading are derived. Messages are only listened to while sockets are allowed and somebody has
 * called `initialize`.
 */
import {
  areSocketsOff$,
  FuturesHealthChannel,
  futuresStatusWebSocketService,
} from '@frontend/monorepo-websocket-legacy';
import { distinctUntilChanged, EMPTY, finalize, merge, switchMap, tap } from 'rxjs';
import { type FuturesServiceHealth, isTradingDisabled$, statusStore$ } from './statusStore';

const HEALTHS: readonly unknown[] = ['operational', 'degraded', 'maintenance', 'offline'];

const isHealth = (value: unknown): value is FuturesServiceHealth => HEALTHS.includes(value);

/** Follows the venue's health while the app can use sockets; the returned function ends that. */
function initialize(): () => void {
  const service = futuresStatusWebSocketService;
  const messages$ = service.subscriptionMessages.pipe(
    tap(({ event, data }) => {
      const trade = (data as { trade?: unknown } | undefined)?.trade;
      // Another event or an unknown health leaves the last known one in place.
      if (event !== FuturesHealthChannel.status || !isHealth(trade)) return;
      statusStore$.set({ status: { trade }, lastUpdate: new Date().toISOString() });
    }),
  );
  // Switching the sockets off, like unsubscribing, ends the inner stream, and `finalize` then
  // closes the service. Switching them on subscribes afresh.
  const subscription = areSocketsOff$
    .pipe(
      distinctUntilChanged(),
      switchMap((isOff) =>
        isOff ? EMPTY : merge(messages$, service.subscribe()).pipe(finalize(() => service.close())),
      ),
    )
    .subscribe();
  return () => subscription.unsubscribe();
}

export const futuresStatus = { isTradingDisabled$, initialize };
