/*
 * Turns the arguments of a receipt tool call into the artifact that a card draws. The amounts
 * arrive as free text, so small helpers first make plain decimals of them, then pairs of number
 * and ticker, and from those pairs a unit price and a total. `resolveReceiptAmounts` uses them to
 * choose the headline and the total of a single trade, chiefly where one crypto was paid for with
 * another. Where the figures can't be read, the agent's own wording stays. A receipt for several
 * trades passes its amounts on without this reading.
 */
import { isFiat as isKnownFiat, parseDecimal } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import type { OrvaxToolCallPart } from '../runtime/types';
import type { ToolArgs } from '../tools/schemas';
import { createArtifactItem } from './artifactItem';
import type { ProjectionContext } from './meta';
import type { MultiTradeReceiptArtifact, TradeReceiptArtifact } from './types';

/** The agent writes receipts as texts for people, and this reads the figures back out of them. */

type Receipt = ToolArgs<'render_trade_receipt'>;
type ReceiptTexts = Pick<
  Receipt,
  'asset' | 'headlineAmount' | 'amountAsset' | 'price' | 'feeValue' | 'total'
>;
type IsFiat = NonNullable<ProjectionContext['isFiatAsset']>;

const MOST_DECIMALS = 8;

/** A displayed amount as plain decimal text, whichever separators it is written with. */
export function normalizeDecimalAmount(displayed: string): string | undefined {
  const [run] = /[+-]?\d[\d.,]*/.exec(displayed.trim()) ?? [];
  // A full stop that ends the sentence is none of the number's.
  const text = run?.replace(/[.,]+$/, '');
  if (!text) return undefined;
  const lastComma = text.lastIndexOf(',');
  const lastPoint = text.lastIndexOf('.');
  // A single point is taken for the decimal one, so "1.234" stays as it is. Repeated points can
  // only be grouping: "1.234.567" becomes "1234567".
  if (lastComma < 0) {
    const isGrouped = text.indexOf('.') !== lastPoint;
    return isGrouped ? text.replaceAll('.', '') : text;
  }
  // The distance from the last comma to the end decides: "12,5" becomes "12.5", and "0,125"
  // becomes "0.125" in spite of its three digits.
  if (lastPoint < 0) {
    // "1,234" is grouped, but no group begins with a zero.
    const isGrouped = text.length - lastComma === 4 && !/^[+-]?0,/.test(text);
    return isGrouped ? text.replaceAll(',', '') : text.replace(',', '.');
  }
  // With both separators present, the later one is the decimal one: "1.234,56" and "1,234.56" both
  // become "1234.56".
  return lastComma > lastPoint
    ? text.replaceAll('.', '').replace(',', '.')
    : text.replaceAll(',', '');
}

interface Pair {
  value: Decimal;
  ticker: string;
  /** The digits of its fraction, as written. */
  scale: number;
}

// Only capitals make a ticker: "1 share" names none.
const PAIRS = /([+-]?\d[\d.,]*)\s*([A-Z][A-Z0-9.]*)\b/g;
const SYMBOLS: Record<string, string> = { $: 'USD', '€': 'EUR', '£': 'GBP' };

/**
 * Keeps the order of the text, on which the price reading relies, and drops a pair whose number
 * can't be parsed. "2 ETH = 0.15 BTC" gives 2 ETH with scale 0 and 0.15 BTC with scale 2.
 */
function readPairs(text: string): Pair[] {
  return [...text.matchAll(PAIRS)].flatMap(([, amount = '', ticker = '']) => {
    const plain = normalizeDecimalAmount(amount);
    const value = parseDecimal(plain);
    if (!plain || !value) return [];
    return [{ value, ticker, scale: plain.split('.')[1]?.length ?? 0 }];
  });
}

const readTickers = (text: string): string[] => readPairs(text).map(({ ticker }) => ticker);

const isFree = (text: string) => text.trim().toLowerCase() === 'free';

const isFiatAmount = (text: string, isFiat: IsFiat): boolean =>
  Object.keys(SYMBOLS).some((symbol) => text.includes(symbol)) ||
  readTickers(text).some((ticker) => isFiat(ticker));

/** The price of one unit, from "1 ETH = 0.05 BTC" or from "0.05 BTC". */
export function resolveSpendUnitPrice(
  price: string,
  asset: string,
  spendTicker: string,
): Pick<Pair, 'value' | 'scale'> | undefined {
  const [first, second] = readPairs(price);
  if (!first) return undefined;
  if (!second) return first.ticker === spendTicker ? first : undefined;
  // The order has to be asset first, spent ticker second. "2 ETH = 0.15 BTC" gives 0.075 with the
  // written scale of 2, and the zero check keeps the division finite.
  const isPrice = first.ticker === asset && second.ticker === spendTicker && !first.value.isZero();
  return isPrice ? { value: second.value.div(first.value), scale: second.scale } : undefined;
}

/**
 * The text must be the amount and nothing more: "0.05 BTC" passes, "0.05 BTC plus fee" doesn't.
 */
const isAmountIn = (text: string, ticker: string): boolean => {
  const pairs = readPairs(text);
  return pairs.length === 1 && pairs[0]?.ticker === ticker && /^\S+\s*\S+$/.test(text.trim());
};

/** What a conversion took in the asset that was spent, which agents often leave out. */
export function resolveConvertReceiptTotal(
  { total, headlineAmount, amountAsset, feeValue, price }: ReceiptTexts,
  asset: string,
  spendTicker: string,
): string | undefined {
  // A total already written in the spent asset is returned untouched. Otherwise it is amount times
  // price plus fee: "1.5 ETH" at "1 ETH = 0.05 BTC" with a fee of "0.001 BTC" gives "0.076 BTC".
  const written = total || headlineAmount;
  if (isAmountIn(written, spendTicker)) return written;
  const amount = readPairs(amountAsset).find(({ ticker }) => ticker === asset);
  // An unreadable fee stays undefined and stops the sum, or the total would silently leave it out.
  // Only a fee that reads "free" counts as zero.
  const fee =
    readPairs(feeValue).find(({ ticker }) => ticker === spendTicker)?.value ??
    (isFree(feeValue) ? new Decimal(0) : undefined);
  const unitPrice = resolveSpendUnitPrice(price, asset, spendTicker);
  if (!amount || !fee || !unitPrice) return undefined;
  // Exact, since rounding to the price's own digits would make 0.08 of 0.075.
  const sum = amount.value.mul(unitPrice.value).plus(fee);
  return `${sum.toDecimalPlaces(MOST_DECIMALS, Decimal.ROUND_HALF_UP).toFixed()} ${spendTicker}`;
}

/** The large amount and the total, each where the customer expects it. */
export function resolveReceiptAmounts(receipt: ReceiptTexts, isFiat: IsFiat = isKnownFiat) {
  const { headlineAmount, amountAsset } = receipt;
  const asset = receipt.asset.trim().toUpperCase();
  const written = { headlineAmount, total: receipt.total || headlineAmount };
  if (!asset) return written;
  const inHeadline = readTickers(headlineAmount);
  const namesAsset = readTickers(amountAsset).includes(asset);
  const isOtherCrypto = (ticker: string) => ticker !== asset && !isFiat(ticker);
  // The first ticker that is neither the asset nor fiat counts as what was spent, so the order of
  // these texts matters. A plain purchase with money finds none.
  const spendTicker = [headlineAmount, receipt.total ?? '', receipt.price, receipt.feeValue]
    .flatMap(readTickers)
    .find(isOtherCrypto);
  const total =
    (spendTicker && namesAsset && resolveConvertReceiptTotal(receipt, asset, spendTicker)) ||
    written.total;
  const received = namesAsset ? amountAsset : headlineAmount;
  if (inHeadline.includes(asset)) return { headlineAmount, total };
  // The headline shows what was received, not its worth in money. With "$150", "1.5 ETH", "1 ETH =
  // 0.05 BTC" and a free fee, the headline becomes "1.5 ETH" and the total "0.075 BTC".
  if (spendTicker && isFiatAmount(headlineAmount, isFiat)) {
    return { headlineAmount: received, total };
  }
  return inHeadline.some(isOtherCrypto) && namesAsset
    ? { headlineAmount: received, total }
    : written;
}

export const paymentMethodLooksLikeVorlanBalance = (paymentMethod: string): boolean =>
  /\bbalance\b/i.test(paymentMethod);

/** What both receipts say alike. Whoever pays from the balance is the owner of the account anyway. */
const readCommon = ({
  status,
  dateTime,
  accountOwner,
  paymentMethod,
}: Pick<Receipt, 'status' | 'dateTime' | 'accountOwner' | 'paymentMethod'>) => ({
  status,
  dateTime,
  accountOwner: paymentMethodLooksLikeVorlanBalance(paymentMethod) ? undefined : accountOwner,
  paymentMethod,
});

/**
 * An empty label falls back to the default one. A fee of "$0.00" isn't highlighted by its text; it
 * takes the kind "free" for that.
 */
const readFee = ({
  feeLabel,
  feeValue,
  feeKind,
}: Pick<Receipt, 'feeLabel' | 'feeValue' | 'feeKind'>) => ({
  feeLabel: feeLabel || 'Vorlan Fee',
  feeValue,
  feeHighlight: feeKind === 'free' || isFree(feeValue),
});

export function projectTradeReceipt(
  part: OrvaxToolCallPart,
  args: Receipt,
  traceId: string,
  { isFiatAsset }: Pick<ProjectionContext, 'isFiatAsset'>,
) {
  // An empty headline is replaced before the amounts are resolved, since the total may fall back
  // on it too. With no `isFiatAsset` in the context, the default check of `resolveReceiptAmounts`
  // applies.
  const { headlineAmount, total } = resolveReceiptAmounts(
    { ...args, headlineAmount: args.headlineAmount || args.amountAsset },
    isFiatAsset,
  );
  return createArtifactItem<TradeReceiptArtifact>(part, traceId, {
    type: 'trade_receipt',
    tradeId: args.tradeId,
    asset: args.asset,
    assetDisplayName: args.assetDisplayName,
    assetClass: args.assetClass || 'currency',
    headlineAmount,
    ...readCommon(args),
    amountAsset: args.amountAsset,
    price: args.price,
    ...readFee(args),
    total,
  });
}

export const projectMultiTradeReceipt = (
  part: OrvaxToolCallPart,
  args: ToolArgs<'render_multi_trade_receipt'>,
  traceId: string,
) =>
  createArtifactItem<MultiTradeReceiptArtifact>(part, traceId, {
    type: 'multi_trade_receipt',
    assets: args.legs.map(({ asset }) => asset),
    ...readCommon(args),
    legs: args.legs,
    ...readFee(args),
    total: args.total,
  });
