/*
 * Picks the MoneyGram rate or quote that fits a service option and reshapes a rate into a
 * `FundingFxRate`. One curried matcher serves both lists, each time with its own way to read an
 * entry's currency. `findAndTransformMoneyGramFxRate` chains the two steps and hands `undefined`
 * on when nothing matches.
 */
import { toPlainText } from '@frontend/formatting-core/core';
import type { MoneyGramFxRateEntry, MoneyGramQuote } from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import { MONEYGRAM_FX_RATE_STALE_TIME_MS } from '../../constants/moneyGram';
import type { FundingFxRate } from '../../types';
import { normalizeOneFundingAssetName } from '../assetNames';

interface Wanted {
  serviceOptionCode: string;
  receiveCurrencyCode?: string;
}

interface Expiry {
  serverExpiresAt?: string;
  defaultExpiryMs?: number;
}

const findMatching =
  <Entry extends { serviceOptionCode: string }>(currencyOf: (entry: Entry) => string) =>
  (
    entries: readonly Entry[],
    { serviceOptionCode, receiveCurrencyCode }: Wanted,
  ): Entry | undefined => {
    // Only the wanted code is normalized; an entry's own code is compared as it stands. Without a
    // code, or with an empty one, the first entry of the service option wins.
    const currency = receiveCurrencyCode && normalizeOneFundingAssetName(receiveCurrencyCode);
    return entries.find(
      (entry) =>
        entry.serviceOptionCode === serviceOptionCode &&
        (!currency || currencyOf(entry) === currency),
    );
  };

export const findMatchingMoneyGramFxRate = findMatching<MoneyGramFxRateEntry>(
  ({ receiveCurrencyCode }) => receiveCurrencyCode,
);

export const findMatchingMoneyGramQuote = findMatching<MoneyGramQuote>(
  ({ receive }) => receive.currencyCode,
);

/**
 * The one rate fills both bid and ask, so no spread shows. An empty `serverExpiresAt` counts as
 * missing: the expiry is then `backendNow()` plus `defaultExpiryMs`, as ISO text.
 */
export function transformMoneyGramFxRate({
  rate,
  serverExpiresAt,
  defaultExpiryMs = MONEYGRAM_FX_RATE_STALE_TIME_MS,
}: Expiry & { rate: MoneyGramFxRateEntry }): FundingFxRate {
  const price = toPlainText(rate.fxRate) ?? String(rate.fxRate);
  return {
    fx_quote_id: rate.serviceOptionCode,
    fx_base: rate.sendCurrencyCode,
    fx_quote: rate.receiveCurrencyCode,
    fx_bid: price,
    fx_ask: price,
    fx_rate_expires_at: serverExpiresAt || new Date(backendNow() + defaultExpiryMs).toISOString(),
  };
}

export function findAndTransformMoneyGramFxRate(
  rates: readonly MoneyGramFxRateEntry[],
  serviceOptionCode: string,
  receiveCurrencyCode: string | undefined,
  expiry: Expiry = {},
): FundingFxRate | undefined {
  const rate = findMatchingMoneyGramFxRate(rates, { serviceOptionCode, receiveCurrencyCode });
  return rate && transformMoneyGramFxRate({ rate, ...expiry });
}
