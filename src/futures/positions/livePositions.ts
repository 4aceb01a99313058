import type { FuturesOpenPosition } from '@frontend/futures-handlers';
import { useVisibleEffect } from '@frontend/hooks';
import {
  FuturesV1Channel,
  subscribeToFuturesAccountFeed,
} from '@frontend/monorepo-websocket-legacy';
import { readFuturesToken } from '../auth/futuresApiService';
import { futuresStore$ } from '../auth/futuresStore';
import { futuresPositions } from './futuresPositions';
import { toPositionMap } from './transformOpenPositions';

let listeners = 0;
let end: (() => void) | undefined;

function open(): () => void {
  const feed = subscribeToFuturesAccountFeed(
    FuturesV1Channel.openPositions,
    readFuturesToken,
    ({ openPositions }) =>
      futuresPositions.updatePositions(toPositionMap(openPositions as FuturesOpenPosition[])),
  );
  const endSignIns = futuresStore$.isSignedIn.subscribe(feed.renew);
  return () => {
    endSignIns();
    feed.close();
  };
}

/** All who listen share one subscription. */
export function subscribeToFuturesPositions(): void {
  listeners += 1;
  end ??= open();
}

export function unsubscribeFromFuturesPositions(): void {
  listeners = Math.max(0, listeners - 1);
  if (listeners > 0) return;
  end?.();
  end = undefined;
}

/** Keeps the positions live while the screen is shown. */
export function useFuturesPositionsObservable({ subscribe = true } = {}) {
  useVisibleEffect(() => {
    if (!subscribe) return undefined;
    subscribeToFuturesPositions();
    return unsubscribeFromFuturesPositions;
  }, [subscribe]);
  return futuresPositions;
}
