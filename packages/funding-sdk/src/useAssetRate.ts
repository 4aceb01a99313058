import { makeQueryRetry, queryRequestParam } from '@frontend/app-core';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import { ZWEB_ERROR_TYPE } from './core/constants';
import { useGetAssetsRates } from './operations';
import { requestOptions } from './requestOptions';

const defaultRetry = makeQueryRetry(599);

/** A pair without a rate has none on the next try either. */
const retry = (failureCount: number, error: unknown) =>
  !(isZwebRequestError(error) && error.zwebErrors?.[0]?.type === ZWEB_ERROR_TYPE.NO_DATA) &&
  defaultRetry(failureCount, error);

interface AssetPair {
  base: string | undefined;
  quote: string | undefined;
  baseAssetClass?: string;
  quoteAssetClass?: string;
}

export const useAssetRate = (
  { base, quote, baseAssetClass = 'currency', quoteAssetClass = 'currency' }: AssetPair,
  { enabled = true }: { enabled?: boolean } = {},
) =>
  useGetAssetsRates({
    params: {
      query: {
        ...queryRequestParam,
        base: [{ class: baseAssetClass, name: base }],
        quote: [{ class: quoteAssetClass, name: quote }],
      },
      options: requestOptions,
    },
    options: {
      enabled,
      retry,
      select: (answer) => {
        const rate = Number.parseFloat(selectResult(answer)?.[0]?.rate ?? '');
        return Number.isFinite(rate) ? rate : undefined;
      },
    },
  });
