/*
 * Asks for the rate from USD to one currency, picks that pair from the answer and gives it as
 * plain decimal text. The dollar itself is answered with '1' and no request.
 */
import { type AssetRate, selectResult } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useCallback } from 'react';
import { REQUEST_X_HEADER_SDK_INITIATOR } from '../initiator';
import { type getAssetsRates, useGetAssetsRates } from '../operations';

type RatesAnswer = Awaited<ReturnType<typeof getAssetsRates>>;

const toReference = (name: string) => ({ class: 'currency', name });

/**
 * Direction matters: an entry from EUR to USD is not inverted to serve as USD to EUR.
 */
const findRate = (rates: AssetRate[] | undefined, currency: string | undefined) =>
  rates?.find(({ base, quote }) => base === 'USD' && quote === currency)?.rate;

/** Rates can come in exponent form, which no screen should show. */
function toPlainNotation(rate: string | undefined): string | undefined {
  // Blank text must be ruled out separately, because Number('') is 0 and would pass as finite.
  // '9e-1' becomes '0.9', and text that is no number becomes undefined.
  const text = rate?.trim();
  return text && Number.isFinite(Number(text)) ? new Decimal(text).toFixed() : undefined;
}

/** What one US dollar is worth in the given currency. */
export function useUsdQuoteRate(currency: string | undefined, { enabled = true } = {}) {
  const isDollar = currency === 'USD';
  const select = useCallback(
    (answer: RatesAnswer) => findRate(selectResult(answer), currency),
    [currency],
  );
  // Without a currency there is no query to build, and the request stays disabled.
  const { data, error, isLoading } = useGetAssetsRates({
    params: {
      query: currency ? { base: [toReference('USD')], quote: [toReference(currency)] } : undefined,
      options: { headers: REQUEST_X_HEADER_SDK_INITIATOR },
    },
    options: { select, enabled: enabled && Boolean(currency) && !isDollar },
  });
  return {
    data: toPlainNotation(isDollar ? '1' : data),
    error,
    isLoading: !isDollar && isLoading,
  };
}
