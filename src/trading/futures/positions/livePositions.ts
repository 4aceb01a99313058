/*
 * Counts who wants the open positions and runs one account feed while that count is above zero.
 * What the feed delivers goes into the shared store that the hook returns. Each subscribe needs
 * its own unsubscribe, which the hook provides as its cleanup.
 */
import { getFuturesOpenPositions } from '@frontend/futures-handlers';
import { useVisibleEffect } from '@frontend/hooks';
import { FuturesV1Channel } from '@frontend/monorepo-websocket-legacy';
import { futuresPositions, toPositionMap } from '../../../markets/futures';

import { followAccountFeed } from '../auth/followAccountFeed';

let listeners = 0;
let end: (() => void) | undefined;

const open = () =>
  followAccountFeed(
    FuturesV1Channel.openPositions,
    getFuturesOpenPositions,
    ({ openPositions = [] }) => futuresPositions.updatePositions(toPositionMap(openPositions)),
  );

/** All who listen share one subscription. */
export function subscribeToFuturesPositions(): void {
  listeners += 1;
  end ??= open();
}

export function unsubscribeFromFuturesPositions(): void {
  // Below zero, the count would lag behind: of two later listeners, the first to leave would end
  // the feed for both.
  listeners = Math.max(0, listeners - 1);
  if (listeners > 0) return;
  end?.();
  // Cleared, so that the next subscriber opens a new feed.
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
