/*
 * Gives the rate between two currencies in both directions. The select step turns the answer into
 * a rate or undefined, and the hook then has the last word: equal currencies get 1 without a
 * request, and a disabled hook or a missing currency gives no data.
 */
import { queryRequestParam } from '@frontend/app-core';
import { type AssetRate, selectResult, useGetAssetsRates } from '@frontend/zweb-internal-handlers';
import { DEFAULT_STALE_TIME_MS, shouldEnable } from '../contract';

export interface DexConversionRate {
  rateFound: true;
  /** What one unit of the base is worth in the quote currency. */
  baseToQuote: number;
  quoteToBase: number;
}

const SAME: DexConversionRate = { rateFound: true, baseToQuote: 1, quoteToBase: 1 };

export function toConversionRate(rates: readonly AssetRate[] = []): DexConversionRate | undefined {
  // Only the first entry counts. An empty list gives NaN here, and so undefined below.
  const rate = Number(rates[0]?.rate);
  if (!Number.isFinite(rate) || rate <= 0) return undefined;
  // A rate of 0.8 gives 1.25 the other way; the check above keeps 0 from giving an infinite
  // inverse.
  return { rateFound: true, baseToQuote: rate, quoteToBase: 1 / rate };
}

const selectRate = (answer: Parameters<typeof selectResult<AssetRate[]>>[0]) =>
  toConversionRate(selectResult(answer));

const toReference = (name: string | undefined) => [{ class: 'currency', name }];

interface Currencies {
  baseAsset: string | undefined;
  quoteAsset: string | undefined;
  enabled?: boolean;
}

/** No data while no rate is known. */
export function useDexConversionRate({ baseAsset, quoteAsset, enabled }: Currencies) {
  const isAsked = shouldEnable(enabled) && Boolean(baseAsset) && Boolean(quoteAsset);
  const isSame = baseAsset === quoteAsset;
  const query = useGetAssetsRates({
    params: {
      query: {
        ...queryRequestParam,
        base: toReference(baseAsset),
        quote: toReference(quoteAsset),
      },
    },
    options: { select: selectRate, staleTime: DEFAULT_STALE_TIME_MS, enabled: isAsked && !isSame },
  });
  const data = isSame ? SAME : query.data;
  // The other fields still describe the query, which isn't enabled for equal currencies, so
  // callers should go by data.
  return { ...query, data: isAsked ? data : undefined };
}
