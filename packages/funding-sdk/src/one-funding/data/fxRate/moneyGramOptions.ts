/*
 * Builds two MoneyGram queries, one for the rate of a currency and one for a quote. Both search
 * the answer for an entry that fits the `WILL_CALL` option and the currency to receive in the
 * payload. They differ when none fits: a missing rate is a valid, empty result, a missing quote is
 * an error. Only the rate is fetched again at an interval.
 */
import { getLogger } from '@frontend/logger';
import {
  type MoneyGramFxRateRequest,
  type MoneyGramQuoteRequest,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { queryOptions } from '@tanstack/react-query';
import {
  MONEYGRAM_FX_RATE_STALE_TIME_MS,
  MONEYGRAM_QUOTE_EXPIRY_TIME_MS,
  MoneyGramServiceOptionCode,
} from '../../../core/constants';
import type { FundingFxRate } from '../../../core/types';
import {
  findAndTransformMoneyGramFxRate,
  findMatchingMoneyGramQuote,
  getLoggerArgsFromError,
} from '../../../core/utils';
import {
  moneygramGetFxRates,
  moneygramGetFxRatesCacheKeys,
  moneygramGetQuote,
  moneygramGetQuoteCacheKeys,
} from '../../../operations';
import { requestOptions } from '../../../requestOptions';

const logger = getLogger('createFetchMoneyGramQuoteOptions');

const { WILL_CALL } = MoneyGramServiceOptionCode;

/** Its data is nothing where MoneyGram has no rate for the currency. */
export const createFetchMoneyGramFxRateOptions = (payload: MoneyGramFxRateRequest) =>
  queryOptions({
    queryKey: moneygramGetFxRatesCacheKeys({ payload }),
    // React Query doesn't accept undefined as the data of a query, so a missing rate is cached as
    // null.
    async queryFn(): Promise<FundingFxRate | null> {
      const { rates = [], expiresAt } = selectResult(
        await moneygramGetFxRates({ payload, options: requestOptions }),
      );
      const { currency } = payload.payload.receive;
      // The expiry belongs to the answer as a whole, so it is handed over beside the list of
      // rates.
      const expiry = { serverExpiresAt: expiresAt };
      return findAndTransformMoneyGramFxRate(rates, WILL_CALL, currency, expiry) ?? null;
    },
    // Readers get undefined for no rate, as they do from the session query.
    select: (rate) => rate ?? undefined,
    enabled: Boolean(payload.asset && payload.method),
    staleTime: MONEYGRAM_FX_RATE_STALE_TIME_MS,
    refetchInterval: MONEYGRAM_FX_RATE_STALE_TIME_MS,
  });

export const createFetchMoneyGramQuoteOptions = (payload: MoneyGramQuoteRequest) => {
  const { currency } = payload.payload.receive;
  return queryOptions({
    queryKey: moneygramGetQuoteCacheKeys({ payload }),
    async queryFn() {
      try {
        // With both defaults an empty answer ends in the same error as a list without a match.
        const { quotes = [] } =
          selectResult(await moneygramGetQuote({ payload, options: requestOptions })) ?? {};
        const quote = findMatchingMoneyGramQuote(quotes, {
          serviceOptionCode: WILL_CALL,
          receiveCurrencyCode: currency,
        });
        // Thrown inside the `try`, so a missing match is logged just as a failed request is.
        if (!quote) throw new Error(`No matching MoneyGram quote found for currency: ${currency}`);
        return quote;
      } catch (error) {
        logger.error(...getLoggerArgsFromError(error));
        // The catch only logs. Without the rethrow the query would count as successful; with it,
        // and no retries, the first failure is final.
        throw error;
      }
    },
    retry: 0,
    enabled: Boolean(payload.asset && payload.method && currency),
    staleTime: MONEYGRAM_QUOTE_EXPIRY_TIME_MS,
  });
};
