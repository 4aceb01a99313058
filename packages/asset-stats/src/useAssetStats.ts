import { useAssetFormatter } from '@frontend/formatting-core';
import {
  type Fundamentals,
  useGetAssetsRates,
  useGetFundamentals,
  useGetMarketCap,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { COMMON_QUERY_OPTIONS, createCommonHeaders } from './request';
import type { ChartedAsset } from './useAssetPriceHistory';

/** Money is in the quote asset for a coin, and in dollars for a share. Each class has only some. */
export interface AssetStats extends Partial<Fundamentals> {
  rank?: number;
  circulating_supply?: string;
  volume_24h?: string;
}

interface StatsOptions {
  asset: ChartedAsset;
  quoteAsset: string;
  getUnderlyingEquitySymbol: (tokenizedAsset: string) => string | undefined;
}

interface FundamentalsOptions {
  symbol: string;
  enabled?: boolean;
}

const HOUR_MS = 3_600_000;

const isShare = ({ asset_class }: ChartedAsset) =>
  asset_class === 'equity' || asset_class === 'tokenized_asset';

const currency = (name: string) => [{ name, class: 'currency' }];

function useCryptoAssetStats({ asset, quoteAsset }: StatsOptions) {
  const enabled = !isShare(asset);
  const isConverted = quoteAsset !== 'USD';
  const caps = useGetMarketCap({
    params: { query: { preferred_asset_name: 'new' }, options: createCommonHeaders() },
    options: { ...COMMON_QUERY_OPTIONS, enabled },
  });
  const rates = useGetAssetsRates({
    params: {
      query: { base: currency('USD'), quote: currency(quoteAsset), preferred_asset_name: 'new' },
      options: createCommonHeaders(),
    },
    options: { ...COMMON_QUERY_OPTIONS, enabled: enabled && isConverted },
  });

  const rate = isConverted ? rates.data?.[0]?.rate : '1';
  const { market_cap_rank, market_cap, volume_24h, price } = caps.data?.data[asset.asset] ?? {};
  const convert = (value: string | undefined) =>
    value && rate ? Decimal.mul(value, rate).toFixed() : undefined;
  const stats: AssetStats = {
    rank: market_cap_rank,
    market_cap: convert(market_cap),
    volume_24h: convert(volume_24h),
    circulating_supply:
      market_cap && Number(price) ? Decimal.div(market_cap, Number(price)).toFixed(0) : undefined,
  };
  const needed = isConverted ? [caps, rates] : [caps];
  return {
    data: needed.every(({ data }) => data) ? stats : undefined,
    isError: needed.some(({ isError }) => isError),
    isPaused: needed.some(({ isPaused }) => isPaused),
    refetch: () => Promise.all(needed.map(({ refetch }) => refetch())),
  };
}

/** What is known of a share beside its price. A tokenized one asks for the share that it follows. */
export function useGetEquityFundamentals({ symbol, enabled = true }: FundamentalsOptions) {
  const query = useGetFundamentals({
    params: { query: { symbol, preferred_asset_name: 'new' }, options: createCommonHeaders() },
    options: { staleTime: HOUR_MS, enabled },
  });
  return { ...query, data: query.data?.data[symbol] };
}

function useEquityAssetStats({ asset, getUnderlyingEquitySymbol }: StatsOptions) {
  const isTokenized = asset.asset_class === 'tokenized_asset';
  const symbol = isTokenized ? getUnderlyingEquitySymbol(asset.asset) : asset.asset;
  const { data, isSuccess, isError, isPaused, refetch } = useGetEquityFundamentals({
    symbol: symbol ?? asset.asset,
    enabled: isShare(asset),
  });
  const stats: AssetStats | undefined = data ?? (isSuccess ? {} : undefined);
  return { data: stats, isError, isPaused, refetch };
}

export function useAssetStats(options: StatsOptions) {
  const crypto = useCryptoAssetStats(options);
  const equity = useEquityAssetStats(options);
  return isShare(options.asset) ? equity : crypto;
}

/** Callers take the second for values of 1000 and more. */
export const useAssetStatsQuoteFormatter = (quoteAsset: string) => ({
  quoteFormatter: useAssetFormatter(quoteAsset),
  bigQuoteFormatter: useAssetFormatter(quoteAsset, { decimals: 'none' }),
});
