import { useObserved, useVisibleEffect } from '@frontend/hooks';
import { createSubscriptionCounter } from '../tickers/subscriptionCounter';
import { futuresTickersService } from './futuresTickersService';
import { getFuturesTicker$ } from './futuresTickersStore';

export const normalizeTickerSymbol = (symbol: string): string => symbol.trim().toUpperCase();

const subscriptions = createSubscriptionCounter({
  cancelsRelease: false,
  create: (symbol) => ({ symbol }),
  open: ({ symbol }) => ({ unsubscribe: futuresTickersService.subscribeTickers([symbol]) }),
});

export const subscribeToFuturesTickerSymbol = (symbol: string): void =>
  void subscriptions.subscribe(normalizeTickerSymbol(symbol));
export const unsubscribeFromFuturesTickerSymbol = (symbol: string): void =>
  subscriptions.unsubscribe(normalizeTickerSymbol(symbol));

/** Keeps the ticker live while the screen is shown. */
export function useFuturesPriceInfoObservable(symbol: string) {
  const contract = symbol.toUpperCase();
  useVisibleEffect(() => {
    subscribeToFuturesTickerSymbol(contract);
    return () => unsubscribeFromFuturesTickerSymbol(contract);
  }, [contract]);
  return getFuturesTicker$(contract);
}

export function useFuturesPriceInfo(symbol: string) {
  const ticker$ = useFuturesPriceInfoObservable(symbol);
  return useObserved(() => ticker$?.get());
}
