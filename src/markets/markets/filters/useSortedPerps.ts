import { flow$, fromObservableStore$, useTap } from '@frontend/app-core';
import { futuresTickersStore$, perpsRankedSelector$ } from '@frontend/monorepo-websocket-legacy';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { NO_ASSETS } from './sortAssets';

export interface Perpetual {
  /** The contract's symbol. */
  ticker: string;
  asset: string;
}

const ranked$ = fromObservableStore$(perpsRankedSelector$);
const tickers$ = fromObservableStore$(futuresTickersStore$.staticTickers);
const nothing$ = flow$((): readonly Perpetual[] => NO_ASSETS);

const sortedPerps$ = weakMapMemoize((sortBy: string, isDescending: boolean, isOneSided: boolean) =>
  flow$((): readonly Perpetual[] => {
    const ranked = ranked$.get();
    if (sortBy !== 'fundingRate' && sortBy !== 'last24HrChange') {
      return isDescending ? ranked : [...ranked].reverse();
    }
    return ranked
      .flatMap((perpetual) => {
        const value = tickers$.get()[perpetual.ticker]?.[sortBy];
        const isWanted = !isOneSided || (isDescending ? Number(value) > 0 : Number(value) < 0);
        return value !== undefined && isWanted ? { perpetual, value } : [];
      })
      .sort((one, other) => (isDescending ? -1 : 1) * (one.value - other.value))
      .map(({ perpetual }) => perpetual);
  }),
);

/** By any other key than the two rates, the order is that of the traded value. */
export const useSortedPerps = ({
  enabled = true,
  sortBy = 'last24HrChange',
  sortDirection = 'desc',
  isOneSided = false,
}: {
  enabled?: boolean;
  sortBy?: string;
  sortDirection?: string;
  /** Of a rate: only those above zero, or below it where the lowest come first. */
  isOneSided?: boolean;
} = {}) => useTap(enabled ? sortedPerps$(sortBy, sortDirection === 'desc', isOneSided) : nothing$);
