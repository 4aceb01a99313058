/*
 * Turns the loosely typed arguments and preview of a trade into typed records for the customer's
 * approval. Single amounts are read first, and quotes, legs and whole reviews are built from them,
 * so an unreadable amount makes each larger piece that requires it undefined. Optional prices
 * become undefined on their own and leave the rest standing. The functions keep no state and can
 * be called in any order.
 */
import { type FormattableValue, toPlainText } from '@frontend/formatting-core';
import { readField, readList, readRecord, readText, readWholeList, toCode } from '../payload';
import type { JsonObject } from '../tools/types';
import type {
  ApprovalMoneyValue,
  ApprovalReview,
  ApprovalReviewLeg,
  ApprovalReviewQuote,
  TradeSide,
  V2ExecuteDetails,
} from './types';

/** What is read here decides about money, so an entry with anything unreadable is left out. */

function readSide({ side }: JsonObject): TradeSide | undefined {
  // Other words, such as `hold`, give undefined and not a default side.
  return side === 'buy' || side === 'sell' ? side : undefined;
}

/**
 * A missing asset and a blank one both end as undefined, so callers need just one check.
 */
const readAsset = (record: JsonObject) => toCode(readText(record, 'asset') ?? '') || undefined;

/**
 * Asset and amount count only together. `{ asset: 'usd', amount: '50' }` gives USD and 50, while
 * an amount of `NaN` gives undefined.
 */
export function normalizeApprovalMoneyValue(value: unknown): ApprovalMoneyValue | undefined {
  const record = readRecord(value);
  const asset = record && readAsset(record);
  const amount = toPlainText(record?.amount as FormattableValue);
  // The amount is compared with undefined and not tested for truth, so that only an unreadable one
  // is refused.
  return asset && amount !== undefined ? { amount, asset } : undefined;
}

/**
 * Unlike a spent amount, what is to be received may be named without its amount: `{ asset: 'BTC'
 * }` is kept as it is. Without an asset nothing is left to show.
 */
function normalizeApprovalQuoteArgument(
  value: unknown,
): V2ExecuteDetails['quotes'][number] | undefined {
  const record = readRecord(value);
  const asset = record && readAsset(record);
  return asset ? (normalizeApprovalMoneyValue(value) ?? { asset }) : undefined;
}

/**
 * The lists are alternatives and are not merged: the first with an entry wins whole, and if all
 * are empty the result is an empty list.
 */
const firstFilled = <Entry>(...lists: Entry[][]): Entry[] =>
  lists.find((list) => list.length > 0) ?? [];

/**
 * The lists are filtered before one is chosen, so `spends` is used also when `amounts` was sent
 * but had no readable entry. Where a text has several keys, the earlier one goes first: `ref_id`
 * wins over `refId`.
 */
export const normalizeV2ExecuteDetails = (args: JsonObject): V2ExecuteDetails => ({
  kind: 'v2_execute',
  side: readSide(args),
  amounts: firstFilled(
    readList(args.amounts, normalizeApprovalMoneyValue),
    readList(args.spends, normalizeApprovalMoneyValue),
  ),
  quotes: firstFilled(
    readList(args.quotes, normalizeApprovalQuoteArgument),
    readList(args.receives, normalizeApprovalQuoteArgument),
  ),
  quoteId: readText(args, 'quote_id', 'quoteId'),
  fundingType: readText(args, 'funding_type', 'fundingType'),
  trackingRef: readText(args, 'tracking_ref', 'trackingRef', 'ref_id', 'refId'),
  portfolioPlanRefId: readText(args, 'portfolio_plan_ref_id', 'portfolioPlanRefId'),
});

export function normalizeApprovalReviewQuote(value: unknown): ApprovalReviewQuote | undefined {
  const record = readRecord(value);
  const spend = normalizeApprovalMoneyValue(record?.spend);
  const receive = normalizeApprovalMoneyValue(record?.receive);
  // Both sides of the exchange are required; unit price, fee and total may be missing.
  if (!record || !spend || !receive) return undefined;
  return {
    spend,
    receive,
    unitPrice: normalizeApprovalMoneyValue(readField(record, 'unit_price')),
    fee: normalizeApprovalMoneyValue(record.fee),
    total: normalizeApprovalMoneyValue(record.total),
  };
}

function normalizeApprovalReviewLeg(value: unknown): ApprovalReviewLeg | undefined {
  const record = readRecord(value);
  const asset = record && readAsset(record);
  const quote = normalizeApprovalReviewQuote(record?.quote);
  // A leg without a full quote is undefined, which the caller takes as a reason to drop the whole
  // review.
  return asset && quote ? { asset, quote } : undefined;
}

export function normalizeApprovalReview(value: unknown): ApprovalReview | undefined {
  const review = readRecord(value);
  const side = review && readSide(review);
  // Without a known side neither kind of preview can be described, so the rest isn't read.
  if (!review || !side) return undefined;
  const common = {
    source: readText(review, 'source'),
    exact: typeof review.exact === 'boolean' ? review.exact : undefined,
    side,
    paymentMethodLabel: readText(review, 'payment_method_label', 'paymentMethodLabel'),
    quoteId: readText(review, 'quote_id', 'quoteId'),
  };
  if (review.kind === 'trade_quote_preview') {
    const quote = normalizeApprovalReviewQuote(review.quote);
    // An unreadable quote makes the whole review undefined.
    return quote && { kind: review.kind, ...common, quote };
  }
  if (review.kind === 'multi_trade_quote_preview') {
    // The customer approves the whole call, and so must see each of its trades.
    const legs = readWholeList(review.legs, normalizeApprovalReviewLeg);
    // One unreadable leg leaves the list empty, so this covers it as well as a call with no legs.
    if (legs.length === 0) return undefined;
    return {
      kind: review.kind,
      ...common,
      spendCurrency: readText(review, 'spend_currency', 'spendCurrency')?.toUpperCase(),
      legs,
      totalSpend: normalizeApprovalMoneyValue(readField(review, 'total_spend')),
      totalFee: normalizeApprovalMoneyValue(readField(review, 'total_fee')),
      total: normalizeApprovalMoneyValue(review.total),
    };
  }
  // A kind that isn't known here gives no review, even if its quote could be read.
  return undefined;
}
