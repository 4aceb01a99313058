/*
 * Draws a made-up price history for a sample token: a steady climb with one hill on top, ending at
 * the token's current price in the currency asked for.
 */
import { SNAPSHOT_MS, TOKENS_BY_ID } from '@frontend/dex-trading/sampleData';
import { getV1ConsumerDexTokensTokenIdPriceHistory } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { dollarPrice, requireAsset } from '../market/prices';

const DAY_MS = 86_400_000;
const POINTS = 60;
/** Where in its history the token was worth most, and how much more than now. */
const PEAK = { at: 0.7, rise: 0.9 };

/**
 * "QUOTE_CURRENCY_USD" becomes "USD", for example.
 */
const currencyOf = (quoteCurrency: unknown) =>
  requireAsset(String(quoteCurrency).replace('QUOTE_CURRENCY_', ''));

export const tokenAnswers = [
  answer(getV1ConsumerDexTokensTokenIdPriceHistory, ({ world, path, query }) => {
    const token = TOKENS_BY_ID.get(path.tokenId ?? '');
    if (!token) throw new Refusal('Invalid arguments', { field: 'tokenId' });
    const price =
      token.currentPriceUsd / dollarPrice(world, currencyOf(query.quoteCurrency)).toNumber();
    const start = Date.parse(token.tradingSince);
    // Keeps the history at least a day long, even for a token that began trading just before the
    // snapshot or after it.
    const end = Math.max(SNAPSHOT_MS, start + DAY_MS);
    return {
      points: Array.from({ length: POINTS }, (_, index) => {
        // Dividing by one less than the number of points makes the last part exactly 1.
        const part = index / (POINTS - 1);
        const hill = part < PEAK.at ? part / PEAK.at : (1 - part) / (1 - PEAK.at);
        // With the hill at 0, the start is 0.2 of the price and the end is 1. At 0.7 it is 0.76 +
        // 0.9, or 1.66 times the price.
        const base = 0.2 + 0.8 * part;
        return {
          time: Math.round((start + part * (end - start)) / 1000),
          value: price * (base + PEAK.rise * hill ** 3),
        };
      }),
    };
  }),
];
