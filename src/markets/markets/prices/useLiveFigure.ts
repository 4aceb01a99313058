import { useShownState } from '@frontend/hooks';
import { equityTickersStore$, tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { useCallback, useSyncExternalStore } from 'react';
import type { Prices } from './conversionPath';

let prices: Prices | undefined;
for (const store$ of [tickersStore$, equityTickersStore$]) {
  store$.onChange(() => {
    prices = undefined;
  });
}

/** The same record until a price changes, so that what is worked out from it can be kept. */
function readPrices(): Prices {
  prices ??= { ...tickersStore$.peek(), shareTickers: equityTickersStore$.tickers.peek() };
  return prices;
}

/**
 * One figure that follows the prices. It is a text or a number, so that a tick renders only the
 * callers whose own figure it has changed. Behind another screen it rests, and is read anew after that.
 */
export function useLiveFigure<Figure extends string | number | boolean | undefined>(
  read: (prices: Prices) => Figure,
): Figure {
  const shown = useShownState();
  const subscribe = useCallback(
    (listener: () => void) => {
      const follow = () => shown.isShown() && listener();
      const stops = [
        tickersStore$.onChange(follow),
        equityTickersStore$.onChange(follow),
        shown.subscribe(follow),
      ];
      return () => {
        for (const stop of stops) stop();
      };
    },
    [shown],
  );
  return useSyncExternalStore(subscribe, () => read(readPrices()));
}

/** False from the start of the app, and from each time it sleeps, until prices have come in. */
export const useArePricesLive = (): boolean =>
  useLiveFigure(({ tickersUpdated }) => tickersUpdated);
