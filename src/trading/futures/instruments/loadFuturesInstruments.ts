import { FuturesContractType, getFuturesTickers } from '@frontend/futures-handlers';
import { restApiTickerManager, setFuturesInstruments } from '@frontend/monorepo-websocket-legacy';
import { futuresApiService } from '../auth/futuresApiService';
import { FuturesLogContext, getFuturesLogger } from '../logger';

const logger = getFuturesLogger(FuturesLogContext.INSTRUMENTS_LOADER);

/** Keeps the perpetuals that can be traded: all of the venue's, or those open to this customer. */
export async function loadFuturesInstruments(all = false): Promise<void> {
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
  } catch (error) {
    logger.error('Failed to load futures instruments', error);
  }
}

/** Prices and volumes of all markets, for lists that show or sort by them without a socket. */
export async function loadFuturesTickers(): Promise<void> {
  try {
    const { data } = await getFuturesTickers();
    restApiTickerManager.update(
      data.tickers.map(({ last, change, markPrice: _markPrice, ...ticker }) => ({
        ...ticker,
        price: last,
        last24HrChange: change,
      })),
    );
  } catch (error) {
    logger.error('Failed to load futures tickers', error);
  }
}
