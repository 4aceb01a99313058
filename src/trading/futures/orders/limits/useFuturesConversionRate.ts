/*
 * Asks for the dollar rate of the method's input asset and turns the answer into a rate for both
 * directions. No request is made for dollars or without a method, so callers must cope with
 * missing data.
 */
import { queryRequestParam } from '@frontend/app-core';
import { selectResult, useGetAssetsRates } from '@frontend/zweb-internal-handlers';
import { FUTURES_PAYMENT_CURRENCY, minutes } from '../../../../markets/futures';

import type { FuturesPaymentMethod } from '../types';
import type { FuturesConversionRate } from './orderSizes';

const toQuery = (name: string) => [{ class: 'currency', name }];

/** What dollars are worth in the asset that amounts are typed in, and the other way round. */
export function useFuturesConversionRate(
  method: Pick<FuturesPaymentMethod, 'inputAsset'> | null | undefined,
) {
  const inputAsset = method?.inputAsset ?? '';
  return useGetAssetsRates({
    params: {
      query: {
        ...queryRequestParam,
        base: toQuery(inputAsset),
        quote: toQuery(FUTURES_PAYMENT_CURRENCY),
      },
    },
    options: {
      enabled: inputAsset !== '' && inputAsset !== FUTURES_PAYMENT_CURRENCY,
      staleTime: minutes(10),
      select: (answer): FuturesConversionRate | null => {
        // A missing or unreadable rate becomes NaN, which fails the test below like zero does and
        // gives null. That keeps 1 / rate finite; 1.08 gives a display of about 0.926.
        const rate = Number(selectResult(answer)[0]?.rate);
        return rate > 0 ? { rateFound: true, asset: rate, display: 1 / rate } : null;
      },
    },
  });
}
