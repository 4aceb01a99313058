import {
  FuturesContractType,
  type FuturesInstrument,
  useGetFuturesInstruments,
} from '@frontend/futures-handlers';
import { useState } from 'react';
import {
  getBaseAssetNameFromContract,
  hours,
  useAreFuturesListsMissing,
  useContractPosition,
  useFuturesInstrumentInverse,
} from '../../../markets/futures';

/** What its name tells of a contract, which is enough to close a position in it. */
const readSymbol = (symbol: string): FuturesInstrument => ({
  symbol,
  base: getBaseAssetNameFromContract(symbol),
  type: FuturesContractType.FlexibleFutures,
});

/**
 * A contract that the customer may trade, or has a position in: one that is no longer offered to
 * them must still be closed. It stays known to the screen that has seen the position end.
 */
export function useContract(ticker: string) {
  const offered = useFuturesInstrumentInverse(ticker);
  const isListMissing = useAreFuturesListsMissing();
  const position = useContractPosition(ticker);
  const isHeld = position?.instrument.startsWith('PF_') === true;
  const [wasHeld, setWasHeld] = useState(isHeld);
  if (isHeld && !wasHeld) setWasHeld(true);
  const { data } = useGetFuturesInstruments({
    options: { enabled: wasHeld && !offered, staleTime: hours(1) },
  });
  const symbol = ticker.toUpperCase();
  const listed = data?.instruments.find((known) => known.symbol === symbol);
  return {
    instrument: offered ?? (wasHeld ? (listed ?? readSymbol(symbol)) : undefined),
    /** No position in it can be opened any more. */
    hasLeft: !offered && !isListMissing,
  };
}
