import {
  createParameterizedObservable$,
  droplet$,
  flow$,
  fromObservableStore$,
} from '@frontend/app-core';
import { getFuturesTicker$, spotTradeStatusStore$ } from '@frontend/monorepo-websocket-legacy';
import { futuresOrdersStore$ } from '../orders/futuresOrdersStore';

export type FuturesServiceHealth = 'operational' | 'degraded' | 'maintenance' | 'offline';

export interface FuturesStatus {
  status?: { trade: FuturesServiceHealth };
  /** In ISO 8601. */
  lastUpdate: string;
}

export const statusStore$ = droplet$<FuturesStatus>(() => ({
  lastUpdate: new Date().toISOString(),
}));

const health$ = flow$(() => statusStore$.get().status?.trade);
const activeSymbol$ = flow$(() => futuresOrdersStore$.activeInstrument.get()?.symbol);

const getTicker$ = createParameterizedObservable$(
  (symbol: string) =>
    fromObservableStore$({
      peek: () => getFuturesTicker$(symbol)?.postOnly.peek(),
      onChange: (listener: (change: { value: boolean | undefined }) => void) =>
        getFuturesTicker$(symbol)?.postOnly.onChange(listener) ?? (() => undefined),
    }),
  (symbol) => symbol,
);

/** The market of the order being drafted takes no order that would trade at once. */
export const isPostModeOnly$ = flow$(() => {
  const symbol = activeSymbol$.get();
  return symbol !== undefined && getTicker$(symbol).get() === true;
});

const isServicePaused$ = flow$(() => ['maintenance', 'offline'].includes(health$.get() ?? ''));

export const isTradingDisabled$ = flow$(() => isServicePaused$.get() || isPostModeOnly$.get());

/** The same for a contract that is only looked at, while another may be drafted. */
export const isContractPaused$ = createParameterizedObservable$(
  (symbol: string) => flow$(() => isServicePaused$.get() || getTicker$(symbol).get() === true),
  (symbol) => symbol,
);

export const isCashoutDisabled$ = flow$(() => health$.get() === 'offline');
export const isTradingDegraded$ = flow$(() => health$.get() === 'degraded');

const spotStatus$ = fromObservableStore$(spotTradeStatusStore$);

/** Without the spot markets no other asset can be turned into the margin. */
export const isUSDTradingOnly$ = flow$(() => {
  const status = spotStatus$.get();
  return status !== undefined && status !== 'online' && status !== 'limit_only';
});
