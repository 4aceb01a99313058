import { FUTURES_PERSISTENCE_KEYS, type FuturesInstrument } from '@frontend/futures-handlers';
import { computed } from '@legendapp/state';
import { createStoredObservable } from '../storedObservable';
import { futuresTickersStore$ } from './futuresTickersStore';

export const instrumentsStore$ = createStoredObservable<{ instruments: FuturesInstrument[] }>(
  FUTURES_PERSISTENCE_KEYS.INSTRUMENTS,
  { instruments: [] },
);

export const setFuturesInstruments = (instruments: FuturesInstrument[]): void => {
  instrumentsStore$.instruments.set(instruments);
};
export const clearFuturesInstruments = (): void => setFuturesInstruments([]);

export const perpsAssets$ = computed(() =>
  instrumentsStore$.instruments.get().map(({ base }) => base),
);

/** The perpetuals by the value that is traded in them, the largest first. */
export const perpsRankedSelector$ = computed(() => {
  const tickers = futuresTickersStore$.staticTickers.get();
  const tradedValueOf = ({ symbol }: FuturesInstrument) => {
    const { volume = 0, price = 0 } = tickers[symbol] ?? {};
    return volume * price;
  };
  return [...instrumentsStore$.instruments.get()]
    .sort((one, other) => tradedValueOf(other) - tradedValueOf(one))
    .map(({ symbol, base }) => ({ ticker: symbol, asset: base }));
});

export type { FuturesInstrument } from '@frontend/futures-handlers';
