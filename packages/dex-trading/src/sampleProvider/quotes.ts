/*
 * Prices a requested trade from the sample tokens, without carrying anything out.
 * createProspectiveQuote checks the request, takes the fees off and estimates what is received;
 * createQuote adds an id, a price in the display currency and an expiry. The id carries the whole
 * request as text, so parseDexQuoteId can restore it with no stored quotes.
 */
import { Decimal } from 'decimal.js';
import {
  DexFeeType,
  DexFundingSource,
  type DexProspectiveQuote,
  type DexQuote,
  type DexQuoteFee,
  type DexQuoteRequest,
  DexQuoteType,
} from '../contract';
import { SNAPSHOT_MS, TOKENS_BY_ID } from './sampleData';
import {
  convertRequiredUsdToQuote,
  getQuoteAssetFromDisplayCurrency,
  roundUsdValue,
} from './values';

export const QUOTE_LIFETIME_MS = 60_000;
/**
 * Keeps the division by the price away from zero.
 */
const MIN_PRICE_USD = 0.00000001;
const MIN_FEE = 0.05;

const toDexQuoteFee = (
  type: DexFeeType,
  amount: Decimal.Value,
  asset: 'USD' | 'USDC',
): DexQuoteFee => ({
  type,
  amount: formatDexQuoteNumber(amount),
  asset,
  assetClass: 'currency',
});

/**
 * toFixed writes plain digits where a number's own text may have an exponent: 1e-8 becomes
 * '0.00000001'.
 */
const formatDexQuoteNumber = (value: Decimal.Value) => new Decimal(roundUsdValue(value)).toFixed();

/**
 * One percent of 2 dollars is 0.02, which the minimum raises to 0.05.
 */
const feeOf = (amount: Decimal, rate: number) => Decimal.max(amount.mul(rate), MIN_FEE);

/** Of what the trade is worth in dollars. */
function getFees({ type, fundingSource }: DexQuoteRequest, worth: Decimal): DexQuoteFee[] {
  // A sale pays this fee alone. A purchase adds two flat fees, and one more when it is paid for in
  // USD.
  const trade = toDexQuoteFee(DexFeeType.Trade, feeOf(worth, 0.01), 'USDC');
  if (type !== DexQuoteType.Buy) return [trade];
  return [
    ...(fundingSource === DexFundingSource.Usd
      ? [toDexQuoteFee(DexFeeType.PtlTrade, feeOf(worth, 0.005), 'USD')]
      : []),
    trade,
    toDexQuoteFee(DexFeeType.Withdrawal, 0.75, 'USDC'),
    toDexQuoteFee(DexFeeType.DestinationAta, 0.5, 'USDC'),
  ];
}

/** Nothing for a token that isn't there, or an amount that can't be traded. */
export function createProspectiveQuote(request: DexQuoteRequest): DexProspectiveQuote | null {
  const price = TOKENS_BY_ID.get(request.tokenId)?.currentPriceUsd;
  const typed = Number(request.amount);
  // This has to come before new Decimal, which throws on text such as 'all'.
  if (price === undefined || !Number.isFinite(typed) || typed <= 0) return null;
  const amount = new Decimal(request.amount);
  const isBuy = request.type === DexQuoteType.Buy;
  // A purchase states its amount in dollars, a sale in tokens.
  const worth = isBuy ? amount : amount.mul(price);
  const fees = getFees(request, worth);
  // The fees are summed as rounded for display, so the estimate agrees with them. Buying for 100
  // leaves 97.25; buying for 1 would cost 1.35 in fees, and the rest stops at 0.
  const rest = Decimal.max(worth.minus(Decimal.sum(0, ...fees.map((fee) => fee.amount))), 0);
  const estimate = isBuy ? rest.div(Math.max(price, MIN_PRICE_USD)) : rest;
  const { type, fundingSource, tokenId, displayCurrency } = request;
  return {
    type,
    fundingSource,
    tokenId,
    displayCurrency,
    fees,
    fromAmount: formatDexQuoteNumber(amount),
    estimatedToAmount: formatDexQuoteNumber(estimate),
    createdAt: new Date(SNAPSHOT_MS).toISOString(),
  };
}

/**
 * No field before the nonce may contain this character, or the fields after it shift when the id
 * is split.
 */
const SEPARATOR = '~';
const TYPE_PREFIX = 'QUOTE_TYPE_';
const SOURCE_PREFIX = 'FUNDING_SOURCE_';

/** The request, its moment and a nonce: no two quotes have one id, and an order can be told from it. */
export const buildDexQuoteId = (request: DexQuoteRequest, time: number, nonce: string): string =>
  [
    request.type.slice(TYPE_PREFIX.length),
    request.tokenId,
    request.fundingSource.slice(SOURCE_PREFIX.length),
    request.amount,
    request.displayCurrency,
    time,
    nonce,
  ].join(SEPARATOR);

/** For the development backend, which takes orders for quotes that the app has made. */
export function parseDexQuoteId(id: string): { request: DexQuoteRequest; time: number } | null {
  const [side, tokenId = '', source, amount = '', displayCurrency = '', time, nonce] =
    id.split(SEPARATOR);
  const type = Object.values(DexQuoteType).find((one) => one === TYPE_PREFIX + side);
  const fundingSource = Object.values(DexFundingSource).find(
    (one) => one === SOURCE_PREFIX + source,
  );
  // A missing nonce marks an id that was cut short. The token and the amount aren't judged here;
  // createProspectiveQuote does that.
  if (!type || !fundingSource || !nonce) return null;
  return { request: { type, tokenId, fundingSource, amount, displayCurrency }, time: Number(time) };
}

export function createQuote(request: DexQuoteRequest, id: string): DexQuote | null {
  const quote = createProspectiveQuote(request);
  const price = TOKENS_BY_ID.get(request.tokenId)?.currentPriceUsd;
  if (!quote || price === undefined) return null;
  // A currency without a rate falls back to USD, so the required conversion below finds a rate.
  const quoteAsset = getQuoteAssetFromDisplayCurrency(request.displayCurrency);
  return {
    ...quote,
    id,
    estimatedPrice: formatDexQuoteNumber(convertRequiredUsdToQuote(price, quoteAsset)),
    expiresAt: new Date(Date.parse(quote.createdAt) + QUOTE_LIFETIME_MS).toISOString(),
  };
}
