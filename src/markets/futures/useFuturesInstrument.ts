/*
 * Finds a futures instrument in the websocket's store, by its base or by its symbol. Both hooks
 * share one search, which takes the first flexible futures contract that matches and gives
 * undefined if there is none.
 */
import { FuturesContractType, type FuturesInstrument } from '@frontend/futures-handlers';
import { useObserved } from '@frontend/hooks';
import { instrumentsStore$ } from '@frontend/monorepo-websocket-legacy';

/**
 * Evens out capitals only: "btc" equals "BTC", but "XBT" does not.
 */
const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

const useInstrument = (isWanted: (instrument: FuturesInstrument) => boolean) =>
  useObserved(() =>
    instrumentsStore$.instruments
      .get()
      .find(
        (instrument) =>
          instrument.type === FuturesContractType.FlexibleFutures && isWanted(instrument),
      ),
  );

/** The perpetual of an asset, whichever way its name is written. */
export const useFuturesInstrument = (assetName: string): FuturesInstrument | undefined =>
  useInstrument(({ base }) => isSame(base, assetName));

export const useFuturesInstrumentInverse = (symbol: string): FuturesInstrument | undefined =>
  useInstrument((instrument) => isSame(instrument.symbol, symbol));
