import { waitUntilOutdated } from '@frontend/app-core';
import { FuturesContractType, getFuturesTickers } from '@frontend/futures-handlers';
import { restApiTickerManager, setFuturesInstruments } from '@frontend/monorepo-websocket-legacy';
import type { Subscription } from 'rxjs';
import { appState$ } from '../../../base/platform';
import { waitForRetry } from '../../../base/waitForRetry';
import { futuresStore$, setFuturesError } from '../../../markets/futures';
import { futuresApiService } from '../auth/futuresApiService';
import { FuturesLogContext, getFuturesLogger } from '../logger';

const logger = getFuturesLogger(FuturesLogContext.INSTRUMENTS_LOADER);

const LIFETIME_MS = 300_000;

/**
 * Keeps the perpetuals that can be traded: all of the venue's, or those open to this customer. Gives
 * whether they have come.
 */
export async function loadFuturesInstruments(all = false): Promise<boolean> {
  try {
    const instruments = all
      ? await futuresApiService.getFuturesInstruments()
      : await futuresApiService.getAccessibleInstruments();
    setFuturesInstruments(
      instruments.filter(
        ({ type, symbol, restricted }) =>
          type === FuturesContractType.FlexibleFutures &&
          symbol.includes('PF_') &&
          restricted !== true,
      ),
    );
    return true;
  } catch (error) {
    logger.error('Failed to load futures instruments', error);
    return false;
  }
}

/** Prices and volumes of all markets, for lists that show or sort by them without a socket. */
export async function loadFuturesTickers(): Promise<boolean> {
  try {
    const { data } = await getFuturesTickers();
    restApiTickerManager.update(
      data.tickers.map(({ last, change, markPrice: _markPrice, ...ticker }) => ({
        ...ticker,
        price: last,
        last24HrChange: change,
      })),
    );
    return true;
  } catch (error) {
    logger.error('Failed to load futures tickers', error);
    return false;
  }
}

let next: Subscription | undefined;

export const stopLoadingFuturesLists = (): void => next?.unsubscribe();

/**
 * What all visitors see of the venue. Nobody else asks for it, so it is tried until it comes, and read
 * anew when it is old.
 */
export async function loadFuturesLists(failures = 0): Promise<void> {
  stopLoadingFuturesLists();
  const haveCome = await Promise.all([
    loadFuturesInstruments(!futuresStore$.isSignedIn.peek()),
    loadFuturesTickers(),
  ]);
  const areMissing = haveCome.includes(false);
  setFuturesError('lists', areMissing ? 'FUTURES_LISTS_MISSING' : undefined);
  stopLoadingFuturesLists();
  next = areMissing
    ? waitForRetry(failures).subscribe(() => void loadFuturesLists(failures + 1))
    : waitUntilOutdated(appState$, LIFETIME_MS).subscribe(() => void loadFuturesLists());
}
