/*
 * Turns token records into the tokens of the contract, searches them, and makes their price
 * charts. toToken converts dollar amounts to the quote asset and leaves them null where no rate
 * exists, while getPriceHistory throws in that case, since a chart point needs a number. A search
 * ranks finished tokens by score. A chart comes from the stored day, filled up if sparse, or from
 * a generated curve for the other intervals.
 */
import {
  DEFAULT_PRICE_HISTORY_INTERVAL,
  DEX_BLOCKCHAINS,
  DEX_MINT_AUTHORITY_STATUSES,
  type DexPricePoint,
  type DexToken,
} from '../contract';
import { HISTORY_INTERVALS, SNAPSHOT_MS, type TokenRecord } from './sampleData';
import {
  convertRequiredUsdToQuote,
  convertUsdToQuote,
  parseEnumValue,
  roundPercent,
  roundUsdValue,
} from './values';

/** Of all that is traded on the chains, roughly. */
const ALL_TOKENS_USD = 9_000_000_000;

const normalizeSymbolForAssetCode = (symbol: string) =>
  symbol.toUpperCase().replace(/[^A-Z0-9]/g, '');

/**
 * Without a history the current price serves as low, high and last; Math.min of nothing would be
 * Infinity. last is the final entry as stored, so the history has to be in order of time.
 */
function getHistoryBounds({ priceHistory, currentPriceUsd }: TokenRecord) {
  const values = priceHistory.length > 0 ? priceHistory.map(({ value }) => value) : [];
  const known = values.length > 0 ? values : [currentPriceUsd];
  return {
    low: roundUsdValue(Math.min(...known)),
    high: roundUsdValue(Math.max(...known)),
    last: roundUsdValue(known.at(-1) ?? currentPriceUsd),
  };
}

/** Where more buy than sell, more is traded than the day before. */
const toVolume24hChangePct = ({ buyActivityPct, change24hPct }: TokenRecord) =>
  roundPercent((buyActivityPct - 50) / 2 + change24hPct);

/**
 * LUMO's 154,560,000 dollars come to 1.72 percent.
 */
const toMarketDominancePct = (marketCapUsd: number) =>
  roundPercent((marketCapUsd / ALL_TOKENS_USD) * 100);

/**
 * Throws on a blockchain or mint authority status that the contract doesn't know. A missing status
 * is no error: its key is left out, whereas a missing icon becomes null.
 */
export function toToken(record: TokenRecord, quoteAsset: string): DexToken {
  const { low, high, last } = getHistoryBounds(record);
  const { mintAuthorityStatus } = record;
  return {
    tokenId: record.id,
    blockchain: parseEnumValue(record.blockchain, DEX_BLOCKCHAINS, 'blockchain'),
    currency: quoteAsset,
    symbol: record.symbol,
    name: record.name,
    assetCode: `DEX_${normalizeSymbolForAssetCode(record.symbol)}`,
    contractAddress: record.contractAddress,
    iconUrl: record.iconUrl ?? null,
    currentPrice: convertUsdToQuote(record.currentPriceUsd, quoteAsset),
    high24h: convertUsdToQuote(high, quoteAsset),
    low24h: convertUsdToQuote(low, quoteAsset),
    last: convertUsdToQuote(last, quoteAsset),
    marketCap: convertUsdToQuote(record.marketCapUsd, quoteAsset),
    volume24h: convertUsdToQuote(record.volume24hUsd, quoteAsset),
    change24hPct: record.change24hPct,
    volume24hChangePct: toVolume24hChangePct(record),
    aprPct: record.aprPct,
    buyActivityPct: record.buyActivityPct,
    marketDominancePct: toMarketDominancePct(record.marketCapUsd),
    top10HoldersPct: record.top10HoldersPct,
    founder: record.founder,
    description: record.description,
    riskRating: record.riskRating,
    ...(mintAuthorityStatus !== undefined && {
      mintAuthorityStatus: parseEnumValue(
        mintAuthorityStatus,
        DEX_MINT_AUTHORITY_STATUSES,
        'mintAuthorityStatus',
      ),
    }),
    tradersToday: record.tradersToday,
    tradingSince: record.tradingSince,
    holders: record.holders,
    circulatingSupply: record.circulatingSupply,
    maxSupply: record.maxSupply,
  };
}

const MAX_RESULTS = 20;

export const normalizeSearchTerm = (term: string) => term.trim().toLowerCase();

/** The better the match, the higher; 0 for none. The term has been normalized. */
export function scoreSearchMatch(
  token: Pick<DexToken, 'contractAddress' | 'symbol' | 'assetCode' | 'tokenId' | 'name'>,
  term: string,
): number {
  // Every text includes the empty one, so without this line an empty term would match all tokens.
  // The search drops scores that aren't above 0.
  if (!term) return -1;
  const address = token.contractAddress.toLowerCase();
  const symbol = token.symbol.toLowerCase();
  const name = token.name.toLowerCase();
  const codes = [token.assetCode.toLowerCase(), token.tokenId.toLowerCase()];
  // The checks run from best to worst and the first hit counts: 'lumo' is also the start of the
  // symbol, but scores 500 for being all of it.
  if (address === term) return 600;
  if (symbol === term) return 500;
  if (codes.includes(term)) return 400;
  if (symbol.startsWith(term)) return 300;
  if (name.startsWith(term)) return 200;
  return [name, symbol, address, ...codes].some((field) => field.includes(term)) ? 100 : 0;
}

/**
 * Expects a term that went through normalizeSearchTerm, because the fields are compared in lower
 * case. Equal scores are ordered by market cap, the largest first, and then by symbol. The cut to
 * MAX_RESULTS follows the sort, so it removes the weakest matches.
 */
export const searchTokens = (tokens: readonly DexToken[], term: string): DexToken[] =>
  tokens
    .map((token) => ({ token, score: scoreSearchMatch(token, term) }))
    .filter(({ score }) => score > 0)
    .sort(
      (one, other) =>
        other.score - one.score ||
        (other.token.marketCap ?? 0) - (one.token.marketCap ?? 0) ||
        one.token.symbol.localeCompare(other.token.symbol),
    )
    .slice(0, MAX_RESULTS)
    .map(({ token }) => token);

const DENSE_POINTS = 24;

/** Slow at both ends, so that the line has no corners. */
const interpolateWithEase = (from: number, to: number, fraction: number) =>
  from + (to - from) * fraction * fraction * (3 - 2 * fraction);

export function densifyPriceHistory(points: readonly DexPricePoint[]): DexPricePoint[] {
  const { length } = points;
  // One point has nothing to be joined to, and a full history needs no more. Both come back as a
  // copy.
  if (length < 2 || length >= DENSE_POINTS) return [...points];
  return Array.from({ length: DENSE_POINTS }, (_, index) => {
    // Spreads the new points evenly over the gaps between the old. With 3 points, index 12 lies at
    // 12 / 23 * 2 = 1.04, just into the second gap.
    const position = (index / (DENSE_POINTS - 1)) * (length - 1);
    // The last index falls on the last point, which has no successor. Stopping at length - 2 keeps
    // it in the final gap with a fraction of 1, which gives exactly that point.
    const before = Math.min(Math.trunc(position), length - 2);
    const [from, to] = [points[before], points[before + 1]];
    if (!from || !to) throw new Error('Missing DEX chart interpolation points');
    const fraction = position - before;
    return {
      time: Math.round(interpolateWithEase(from.time, to.time, fraction)),
      value: roundUsdValue(interpolateWithEase(from.value, to.value, fraction)),
    };
  });
}

const DEFAULT_POINTS = 16;
const MIN_PRICE_USD = 0.00000001;

/** For an interval without a history of its own: a rise to the present price, with two waves. */
function getDefaultPriceHistory(record: TokenRecord, interval: string): DexPricePoint[] {
  // An unknown interval is drawn like the default one.
  const shape = HISTORY_INTERVALS[interval] ?? HISTORY_INTERVALS[DEFAULT_PRICE_HISTORY_INTERVAL];
  const { durationS, drop } = shape ?? { durationS: 0, drop: 0 };
  const current = record.currentPriceUsd;
  const end = record.priceHistory.at(-1)?.time ?? Math.floor(SNAPSHOT_MS / 1000);
  const start = end - durationS;
  // Sixteen points have fifteen steps: '24H' moves on by 5,760 seconds. The listed durations
  // divide evenly, so the last point falls on the end.
  const step = Math.floor(durationS / (DEFAULT_POINTS - 1));
  const startPrice = current * (1 - drop);
  // Keeps a steep drop or a wave from taking the price to zero or below.
  const floor = Math.max(current * 0.05, MIN_PRICE_USD);
  return Array.from({ length: DEFAULT_POINTS }, (_, index) => {
    const part = index / (DEFAULT_POINTS - 1);
    // Two full waves of 1.5 percent of the present price. The sine is practically 0 at both ends,
    // and rounding removes the remainder, so the curve ends at the present price.
    const wave = Math.sin(4 * Math.PI * part) * current * 0.015;
    const price = startPrice + (current - startPrice) * part + wave;
    return { time: start + step * index, value: roundUsdValue(Math.max(floor, price)) };
  });
}

export function getPriceHistory(
  record: TokenRecord | undefined,
  quoteAsset: string,
  interval: string,
): DexPricePoint[] {
  if (!record) return [];
  // Copied first, because sort works in place and the record is shared.
  const stored = [...record.priceHistory].sort((one, other) => one.time - other.time);
  const points =
    interval === DEFAULT_PRICE_HISTORY_INTERVAL && stored.length > 0
      ? densifyPriceHistory(stored)
      : getDefaultPriceHistory(record, interval);
  return points.map(({ time, value }) => ({
    time,
    value: convertRequiredUsdToQuote(value, quoteAsset),
  }));
}
