import { useEquityMarketStatus, useTokenizedAssetsMarketStatus } from '@frontend/cts-core';
import type { BundleTypes } from '../../../markets/markets';

/** A bundle with stocks in it is traded whole or not at all. */
export function useIsStockMarketClosed(type: BundleTypes | undefined) {
  const stocks = useEquityMarketStatus({ enabled: type === 'equity' });
  const tokenized = useTokenizedAssetsMarketStatus({ enabled: type === 'tokenized' });
  const market = type === 'equity' ? stocks : tokenized;
  return type !== undefined && type !== 'crypto' && market.data?.isMarketOpen === false;
}
