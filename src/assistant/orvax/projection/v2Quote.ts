/*
 * Links an approval request to the quote call that it is about, and reads that call's result into
 * trades. Requests are compared by signature, a sorted form of their side, amounts and quotes; a
 * shared quote id takes precedence over it. Results pass through validated legs and unit prices,
 * then a normalized quote, and end as the `TradeQuote` that the cards use. Amounts mostly stay
 * decimal texts on the way. Where an asset or a sum can't be told for certain, the functions give
 * undefined or an empty list and not a partial answer.
 */
import { parseDecimal, toPlainText } from '@frontend/formatting-core';
import { readList, readRecord, readText, readWholeList } from '../payload';
import type {
  ApprovalMoneyValue,
  OrvaxApprovalRequest,
  OrvaxToolCallPart,
  TradeSide,
} from '../runtime/types';
import type { JsonObject } from '../tools/types';
import type { ProjectionContext } from './meta';
import { deriveTradeApprovalDisplaySide } from './tradeDisplay';
import type { TradeQuote } from './types';

const QUOTE_TOOLS = ['v2_get_prospective', 'v2_quote'];

export const isQuoteCall = (part: { kind: string; toolName?: string }): boolean =>
  part.kind === 'tool_call' && QUOTE_TOOLS.includes(part.toolName ?? '');

// Which quote an approval belongs to

export interface QuoteRequestSignature {
  side: TradeSide | undefined;
  amounts: string[];
  quotes: string[];
  quoteId: string | undefined;
}

/**
 * The first name with a text that isn't blank wins, so the order of the names sets which spelling
 * is preferred.
 */
const readFilled = (record: JsonObject, ...names: string[]): string | undefined =>
  names.map((name) => readText(record, name)?.trim()).find(Boolean);

const readCode = (record: JsonObject) => readFilled(record, 'asset')?.toUpperCase();

/**
 * Gives for example "BTC:0.5". The amount is compared as text, so "0.50" would be another
 * signature.
 */
function signAmount(entry: unknown): string | undefined {
  const record = readRecord(entry) ?? {};
  const asset = readCode(record);
  const amount = readFilled(record, 'amount');
  return asset && amount && `${asset}:${amount}`;
}

/**
 * Missing fields leave their place empty: an asset alone gives "ETH:::", and one with a weight of
 * 50 gives "ETH:50::". The number of colons matters, since `getApprovalQuoteRequestSignature`
 * writes the same form by hand.
 */
function signQuote(entry: unknown): string | undefined {
  const record = readRecord(entry) ?? {};
  const asset = readCode(record);
  if (!asset) return undefined;
  const weight = typeof record.weight === 'number' ? toPlainText(record.weight) : undefined;
  return [
    asset,
    readFilled(record, 'weight') ?? weight,
    readFilled(record, 'priority'),
    readFilled(record, 'price_target', 'priceTarget'),
  ].join(':');
}

/**
 * Both lists are sorted so that the order in which the agent names the assets makes no difference.
 * Duplicates stay, and a side other than "buy" or "sell" is left undefined.
 */
export const getQuoteRequestSignature = (args: JsonObject = {}): QuoteRequestSignature => ({
  side: args.side === 'buy' || args.side === 'sell' ? args.side : undefined,
  amounts: readList(args.amounts, signAmount).sort(),
  quotes: readList(args.quotes, signQuote).sort(),
  quoteId: readFilled(args, 'quote_id', 'quoteId'),
});

type Request = Pick<OrvaxApprovalRequest, 'arguments' | 'details' | 'review' | 'createdAt'>;

const getDesiredQuoteId = ({ details, review }: Request) => details?.quoteId ?? review?.quoteId;

export function getApprovalQuoteRequestSignature(
  request: Request,
): QuoteRequestSignature | undefined {
  const signature = getQuoteRequestSignature(request.arguments);
  // One readable entry is enough for the arguments to be preferred to the details. The details
  // then lend only a quote id that the arguments lack.
  if (signature.amounts.length + signature.quotes.length > 0) {
    return { ...signature, quoteId: signature.quoteId ?? getDesiredQuoteId(request) };
  }
  const { details } = request;
  // Details name just the asset of each quote, so this matches only calls that gave no weight,
  // priority or price target.
  return (
    details && {
      side: details.side,
      amounts: details.amounts
        .map(({ asset, amount }) => `${asset.toUpperCase()}:${amount}`)
        .sort(),
      quotes: details.quotes.map(({ asset }) => `${asset.toUpperCase()}:::`).sort(),
      quoteId: details.quoteId,
    }
  );
}

/**
 * Counts the entries under the first name that has any. Each is wrapped in a list so that even an
 * empty entry counts: with three asked and two readable, `isWhollyRead` finds 2 against 3 and says
 * no.
 */
const countAsked = (args: JsonObject, ...names: string[]): number =>
  names.map((name) => readList(args[name], (entry) => [entry]).length).find(Boolean) ?? 0;

/** With an entry left out that can't be read, a request would pass for a smaller one. */
export const isWhollyRead = (
  args: JsonObject = {},
  { amounts, quotes }: { amounts: readonly unknown[]; quotes: readonly unknown[] },
): boolean =>
  amounts.length >= countAsked(args, 'amounts', 'spends') &&
  quotes.length >= countAsked(args, 'quotes', 'receives');

/**
 * Compares place by place, so both lists must be sorted beforehand, as the signatures are.
 */
const isSameList = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((entry, place) => entry === other[place]);

/** The agent's own quote call, whose result says what an approval without a review is about. */
export function findMatchingV2Quote(
  request: Request,
  { messageParts }: Pick<ProjectionContext, 'messageParts'>,
): OrvaxToolCallPart | undefined {
  const signature = request.details && getApprovalQuoteRequestSignature(request);
  if (!signature) return undefined;
  // Only calls that have a result can say anything. Reversing puts the last one first, so the
  // latest of several equal quotes is found; `filter` has made a new array, and `messageParts`
  // keeps its order.
  const candidates = messageParts
    .filter((part) => part.kind === 'tool_call')
    .filter((part) => isQuoteCall(part) && part.resultJson)
    .reverse();
  const { quoteId } = signature;
  // The id may stand in the result or in the call's own arguments. A match by id is taken at once,
  // without comparing the contents or the order in the conversation.
  const named =
    quoteId &&
    candidates.find(
      ({ args, resultJson = {} }) =>
        readFilled(resultJson, 'quote_id', 'quoteId') === quoteId ||
        getQuoteRequestSignature(args).quoteId === quoteId,
    );
  if (named) return named;
  // Without an id the contents must decide, and a request that was read in part could match a
  // quote for something smaller.
  if (!isWhollyRead(request.arguments, signature)) return undefined;
  return candidates.find(({ args, createdAt }) => {
    // A quote that comes after the request can't be the one that the request was made from.
    if (createdAt > request.createdAt) return false;
    const asked = getQuoteRequestSignature(args);
    const { side, amounts, quotes } = asked;
    return (
      isWhollyRead(args, asked) &&
      side === signature.side &&
      isSameList(amounts, signature.amounts) &&
      isSameList(quotes, signature.quotes)
    );
  });
}

// What the quote says

interface DisplayValues {
  total?: string;
  fee?: string;
  asset?: string;
}

export interface V2QuoteLeg {
  asset: string;
  total: string;
  fee?: string;
  /** The same in the customer's display currency. */
  in_display?: DisplayValues;
}

export interface V2UnitPrice {
  /** The asset that is priced. */
  denomination_asset: string;
  /** The currency of the price. */
  asset: string;
  unit_price: string;
  in_display?: { unit_price?: string; asset?: string };
}

const readDecimal = (record: JsonObject, name: string) =>
  toPlainText(record[name] as string | number | undefined);

/**
 * A leg counts only with an asset and a total. The fee and the display values may be missing
 * without making it unreadable.
 */
function readLeg(value: unknown): V2QuoteLeg | undefined {
  const record = readRecord(value) ?? {};
  const asset = readCode(record);
  const total = readDecimal(record, 'total');
  if (!asset || total === undefined) return undefined;
  const display = readRecord(record.in_display);
  return {
    asset,
    total,
    fee: readDecimal(record, 'fee'),
    in_display: display && {
      total: readDecimal(display, 'total'),
      fee: readDecimal(display, 'fee'),
      asset: readCode(display),
    },
  };
}

function readUnitPrice(value: unknown): V2UnitPrice | undefined {
  const record = readRecord(value) ?? {};
  const asset = readCode(record);
  const denomination_asset = readFilled(record, 'denomination_asset')?.toUpperCase();
  const unit_price = readDecimal(record, 'unit_price');
  // All three are needed: a price without its currency, or without the asset it is for, can't be
  // applied to a leg.
  if (!asset || !denomination_asset || unit_price === undefined) return undefined;
  const display = readRecord(record.in_display);
  return {
    denomination_asset,
    asset,
    unit_price,
    in_display: display && {
      unit_price: readDecimal(display, 'unit_price'),
      asset: readCode(display),
    },
  };
}

const isSameAsset = (one: string, other: string) => one.toUpperCase() === other.toUpperCase();

/**
 * Counts the digits as written: "100.00" has 2 and "100" has none.
 */
const getFractionDigits = (amount: string) => amount.split('.')[1]?.length ?? 0;

const findUnitPrice = ({ asset }: V2QuoteLeg, unitPrices: readonly V2UnitPrice[]) =>
  unitPrices.find(({ denomination_asset }) => isSameAsset(denomination_asset, asset));

/** What a leg costs in the currency of its price, with the digits of the amount it is a part of. */
export function deriveLegSpendAmount(
  leg: V2QuoteLeg,
  unitPrices: readonly V2UnitPrice[],
  referenceAmount: string,
): string | undefined {
  // A display total from the quote goes before any calculation. Its currency isn't checked here,
  // so a caller who needs a certain one has to filter beforehand, as `deriveSpendIn` does.
  if (leg.in_display?.total !== undefined) return leg.in_display.total;
  const entry = findUnitPrice(leg, unitPrices);
  // With no entry for the asset this is NaN, which the check below turns into undefined together
  // with a price of zero.
  const price = Number(entry?.in_display?.unit_price ?? entry?.unit_price);
  const total = Number(leg.total);
  if (!Number.isFinite(price) || !Number.isFinite(total) || price === 0) return undefined;
  // A leg of 0.05 at a price of 2000 with a reference of "250.00" gives "100.00".
  return (price * total).toFixed(getFractionDigits(referenceAmount));
}

/** In the display currency where the quote has it. A fee without one keeps its own asset. */
export function deriveFeeAndTotal(
  { asset, total, fee, in_display: display = {} }: V2QuoteLeg,
  isConvert: boolean,
): { fee: ApprovalMoneyValue | undefined; total: ApprovalMoneyValue } {
  const inAsset = (amount: string, code: string) => ({ amount, asset: code.toUpperCase() });
  const ownFee = fee === undefined ? undefined : inAsset(fee, asset);
  // The display values are used only if they have a total in another asset than the leg's own, and
  // never for a conversion.
  if (isConvert || !display.asset || isSameAsset(display.asset, asset) || !display.total) {
    return { fee: ownFee, total: inAsset(total, asset) };
  }
  // For 0.01 BTC with a fee of 0.0001 and a display total of 600 USD without a fee, the total is
  // 600 USD and the fee stays 0.0001 BTC.
  return {
    fee: display.fee === undefined ? ownFee : inAsset(display.fee, display.asset),
    total: inAsset(display.total, display.asset),
  };
}

export interface NormalizedV2Leg {
  asset: string;
  displayAmount: string;
  /** Absent for a conversion, and where the quote doesn't say. */
  fiatApprox: ApprovalMoneyValue | undefined;
  isFiat: boolean | undefined;
}

export interface NormalizedV2Quote {
  spend: NormalizedV2Leg;
  receive: NormalizedV2Leg;
  /**
   * The word changes its meaning here: `baseAsset` is what `V2UnitPrice` calls
   * `denomination_asset`, the asset that is priced, while `denominationAsset` is the currency of
   * the price.
   */
  unitPrices: { baseAsset: string; denominationAsset: string; displayUnitPrice: string }[];
  fee: ApprovalMoneyValue | undefined;
  total: ApprovalMoneyValue;
}

export function buildNormalizedQuoteFromV2Quote(
  spend: V2QuoteLeg,
  receive: V2QuoteLeg,
  side: TradeSide,
  unitPrices: readonly V2UnitPrice[],
  isFiatAsset?: (asset: string) => boolean,
): NormalizedV2Quote {
  // Without `isFiatAsset` neither leg is known to be fiat, and the quote isn't treated as a
  // conversion.
  const isConvert =
    deriveTradeApprovalDisplaySide(
      side,
      isFiatAsset?.(spend.asset),
      isFiatAsset?.(receive.asset),
    ) === 'convert';
  const normalizeLeg = (leg: V2QuoteLeg): NormalizedV2Leg => {
    const { total, asset } = leg.in_display ?? {};
    return {
      asset: leg.asset.toUpperCase(),
      displayAmount: leg.total,
      fiatApprox: !isConvert && total && asset ? { amount: total, asset } : undefined,
      isFiat: isFiatAsset?.(leg.asset),
    };
  };
  // The total comes from the spending leg. If that leg has no fee, the receiving leg is read with
  // `true`, which keeps its fee in the received asset.
  const { fee, total } = deriveFeeAndTotal(spend, isConvert);
  return {
    spend: normalizeLeg(spend),
    receive: normalizeLeg(receive),
    unitPrices: unitPrices.map(({ denomination_asset, asset, unit_price }) => ({
      baseAsset: denomination_asset.toUpperCase(),
      denominationAsset: asset.toUpperCase(),
      displayUnitPrice: unit_price,
    })),
    total,
    // A sale often takes its fee from what comes in.
    fee: fee ?? deriveFeeAndTotal(receive, true).fee,
  };
}

/**
 * The total is replaced only when the spent asset is known not to be fiat and the total is still
 * in it. A sale of 0.01 BTC for 600 USD then shows 600 USD; a total already in display currency
 * stays.
 */
function toTradeQuote({ spend, receive, unitPrices, fee, total }: NormalizedV2Quote): TradeQuote {
  const price = unitPrices.find(({ baseAsset }) =>
    [spend.asset, receive.asset].includes(baseAsset),
  );
  const received = { amount: receive.displayAmount, asset: receive.asset };
  // What a sale comes to is the money that it brings.
  const isInSold = spend.isFiat === false && receive.isFiat && total.asset === spend.asset;
  return {
    spend: { amount: spend.displayAmount, asset: spend.asset },
    receive: received,
    unitPrice: price && { amount: price.displayUnitPrice, asset: price.denominationAsset },
    fee,
    total: isInSold ? received : total,
  };
}

/** What a receiving leg takes of the spent asset, where the quote has its worth in that very asset. */
function deriveSpendIn(
  { asset: spentAsset, total }: V2QuoteLeg,
  leg: V2QuoteLeg,
  unitPrices: readonly V2UnitPrice[],
): string | undefined {
  // Drops display values in any other currency, or they would pass for an amount of the spent
  // asset.
  const inSpent = <Display extends { asset?: string }>(display: Display | undefined) =>
    display?.asset && isSameAsset(display.asset, spentAsset) ? display : undefined;
  // A price is kept if its display or its own currency is the spent asset. Where only the latter
  // holds, the display is already gone, and `deriveLegSpendAmount` falls back to `unit_price`.
  const prices = unitPrices
    .map((price) => ({ ...price, in_display: inSpent(price.in_display) }))
    .filter(
      ({ asset, in_display }) =>
        in_display?.unit_price !== undefined || isSameAsset(asset, spentAsset),
    );
  return deriveLegSpendAmount({ ...leg, in_display: inSpent(leg.in_display) }, prices, total);
}

/** A quote's trades: each receiving leg with what is spent on it. None where that can't be told. */
export function readV2QuoteTrades(
  quote: JsonObject,
  side: TradeSide,
  isFiatAsset?: (asset: string) => boolean,
): TradeQuote[] {
  const spends = readWholeList(quote.spends, readLeg);
  const receives = readWholeList(quote.receives, readLeg);
  const unitPrices = readList(quote.unit_prices, readUnitPrice);
  const [spent] = spends;
  // Several spends can be matched to the receives only by place, so the counts have to be equal. A
  // single spend may be shared out among any number of receives.
  if (!spent || (spends.length > 1 && spends.length !== receives.length)) return [];
  const trades = receives.map((receive, place) => {
    // With equal counts each receive takes the spend at its place. Otherwise the share is derived:
    // of 300.00 USD, a receive of 0.05 ETH at 2000 USD takes "100.00".
    const own = spends.length === receives.length ? spends[place] : undefined;
    const total = own?.total ?? deriveSpendIn(spent, receive, unitPrices);
    const spend = own ?? (total === undefined ? undefined : { asset: spent.asset, total });
    return (
      spend &&
      toTradeQuote(buildNormalizedQuoteFromV2Quote(spend, receive, side, unitPrices, isFiatAsset))
    );
  });
  // One trade that can't be told empties the list, since the rest would look like the whole quote.
  return trades.every((trade) => trade !== undefined) ? trades : [];
}

/** What a basket takes that is paid in one sum: its fee is in no single trade. */
export function readV2QuoteSum(quote: JsonObject) {
  const [spent, ...others] = readList(quote.spends, readLeg);
  if (!spent || others.length > 0) return undefined;
  // Passing `true` keeps the sum and the fee in the spent asset even where the quote has display
  // values.
  const { fee, total } = deriveFeeAndTotal(spent, true);
  return { totalSpend: total, totalFee: fee, total };
}

/** One sum in one asset, or nothing. */
export function addUp(
  values: readonly (ApprovalMoneyValue | undefined)[],
): ApprovalMoneyValue | undefined {
  const [first] = values;
  // An empty list, a missing value or a second asset gives nothing, as a sum over the rest would
  // be too small or mixed.
  if (!first || values.some((value) => value?.asset !== first.asset)) return undefined;
  // An amount that can't be parsed enters as NaN and spoils the whole sum, where a zero would go
  // unnoticed. 1.10 USD and 2.25 USD give 3.35 USD.
  const sum = values.reduce(
    (total, value) => total?.plus(parseDecimal(value?.amount) ?? Number.NaN),
    parseDecimal('0'),
  );
  const amount = toPlainText(sum);
  return amount === undefined ? undefined : { amount, asset: first.asset };
}
