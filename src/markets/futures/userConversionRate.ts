/*
 * Asks the backend what one unit of the display currency is worth in the futures payment currency
 * and inverts the answer. Readers of `knownConversionRate$` can tell that a rate is missing. Those
 * of `userConversionRate$` get 1 instead.
 */
import { flow$ } from '@frontend/app-core';
import { createGetAssetsRatesQueryOptions } from '@frontend/portfolio-sdk';
import { createAuthenticatedZwebQueryObservable } from '@frontend/trade-foundation';
import { displayCurrency$ } from '../markets';
import { FUTURES_PAYMENT_CURRENCY } from './constants';
import { minutes } from './time';

const rates$ = createAuthenticatedZwebQueryObservable(() => {
  const currency = displayCurrency$.get();
  return createGetAssetsRatesQueryOptions({
    params: {
      query: {
        preferred_asset_name: 'new',
        base: [{ class: 'currency', name: currency }],
        quote: [{ class: 'currency', name: FUTURES_PAYMENT_CURRENCY }],
      },
    },
    options: {
      staleTime: minutes(10),
      enabled: Boolean(currency) && currency !== FUTURES_PAYMENT_CURRENCY,
    },
  });
});

/** How many units of the customer's own currency a dollar is worth; nothing while unknown. */
export const knownConversionRate$ = flow$(() => {
  // The query is disabled for equal currencies, so no rate would ever come from it.
  if (displayCurrency$.get() === FUTURES_PAYMENT_CURRENCY) return 1;
  const rate = Number(rates$.get()?.[0]?.rate);
  // A rate of 1.25 gives 0.8. A missing rate becomes NaN, which fails the comparison as zero does.
  return rate > 0 ? 1 / rate : undefined;
});

export const userConversionRate$ = flow$(() => knownConversionRate$.get() ?? 1);
