/*
 * Turns request bodies into orders, prices them and shapes the result for the answers. `readOrder`
 * checks each field by itself; `priceOrder` then judges the order as a whole: the pair first, then
 * the way of paying, the minimums and the depth of the book. The terms it returns hold exact
 * decimals, which become text only in `toPtlQuote` and its helpers. Input that doesn't fit ends in
 * a `Refusal`, not in a corrected order.
 */
import type { PtlQuote, QuoteAmount } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { asRecord, readOneOf } from '../../core/input';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import { type Asset, isEquity, isLocalCurrency, minimumTrade } from '../../seeds/assets';
import { isDelisted, isLeavingTheList } from '../assetFacts/delistings';
import { dollarPrice, requireAsset } from '../market/prices';
import type { Leg } from '../portfolio/entries';
import { FUNDING_TYPES } from './payment';
import {
  isEquityTrade,
  type Pair,
  priceTrade,
  type TradeOrder,
  type TradeTerms,
  tradedSide,
} from './pricing';

/** What the order book can take at once, in US dollars. */
export const depthOf = (pair: Pair) => (isEquityTrade(pair) ? 500_000 : 250_000);

/**
 * The class may come under two names; `class` wins if both are there.
 */
export function readAsset(reference: unknown) {
  const { asset, class: assetClass, asset_class } = asRecord(reference);
  return requireAsset(asset, assetClass ?? asset_class);
}

/**
 * Takes "5", "5." and ".5", but no sign and no exponent. Zero is refused, and so are too many
 * decimals, without rounding: 1.005 fails for two decimals. Zeros at the end don't count, so "3.0"
 * passes as a whole number.
 */
export function readAmount(text: unknown, decimals: number, field = 'amount'): Decimal {
  const amount = /^(\d+\.?\d*|\.\d+)$/.test(String(text)) ? new Decimal(String(text)) : undefined;
  if (!amount?.gt(0) || amount.decimalPlaces() > decimals) {
    throw new Refusal('Invalid amount', { field });
  }
  return amount;
}

/**
 * Only a missing value becomes the balance; null is read as the text "null" and refused.
 */
export function readFundingType(type: unknown = 'balance'): string {
  if (!FUNDING_TYPES.includes(String(type))) {
    throw new Refusal('Invalid funding method', { field: String(type) });
  }
  return String(type);
}

const TRADE_TYPES = ['buy', 'sell', 'convert'] as const;

/**
 * An unknown value gives undefined, not a refusal, and `tradedSide` then goes by the assets.
 */
export const readTradeType = (value: unknown) => TRADE_TYPES.find((type) => type === value);

export function readOrder(body: unknown): TradeOrder {
  const { spend_asset, receive_asset, amount, amount_asset, funding_type, metadata } =
    asRecord(body);
  const pair = { spend: readAsset(spend_asset), receive: readAsset(receive_asset) };
  const amountSide = readOneOf(amount_asset, ['spend', 'receive'], 'amount_asset') ?? 'spend';
  // The precision is that of the asset in which the amount is given, which need not be the one
  // that is spent.
  const { decimals, inWholeShares } = pair[amountSide];
  return {
    ...pair,
    amountSide,
    amount: readAmount(amount, inWholeShares ? 0 : decimals),
    fundingType: readFundingType(funding_type),
    // Other features trade too, and leave it to the assets to tell.
    tradeType: readTradeType(asRecord(metadata).feature),
  };
}

/**
 * Either asset may name the other, so `isBarredPair` has to ask in both directions.
 */
const bars = (one: Asset, other: Asset) => one.disabledAgainst?.includes(other.asset) === true;

export const isBarredPair = (one: Asset, other: Asset) =>
  one === other || bars(one, other) || bars(other, one);

export function checkPair(world: World, pair: Pair): void {
  const { spend, receive } = pair;
  // A stock that is taken off the list can still be sold.
  const closed = isLeavingTheList(world, receive)
    ? receive
    : [receive, ...(isEquity(spend) ? [] : [spend])].find(
        (asset) => asset.tradeStatus || isLocalCurrency(asset) || isDelisted(world, asset),
      );
  if (closed) throw new Refusal('Asset is not tradable', { field: closed.asset });
  // Stocks trade against US dollars alone: one stock for another, or for a stablecoin, is refused.
  const isAgainstDollars = spend.asset === 'USD' || receive.asset === 'USD';
  if (isBarredPair(spend, receive) || (isEquityTrade(pair) && !isAgainstDollars)) {
    throw new Refusal('Invalid asset pair');
  }
}

/** Any part of a share will do, and so will any cent that it brings. */
function minimumOf(asset: Asset, { spend }: Pair): Decimal {
  // Otherwise the smallest unit of a stock, or of what a stock is sold for, is enough: 0.01 for
  // two decimals.
  if (asset.inWholeShares) return new Decimal(1);
  return isEquity(asset) || isEquity(spend)
    ? new Decimal(10).pow(-asset.decimals)
    : minimumTrade(asset);
}

/** The money that is left over from whole shares stays where it is. */
function inWholeShares(world: World, order: TradeOrder): TradeOrder {
  // The side whose amount wasn't given. An amount given in shares is left alone, as `readOrder`
  // takes only whole numbers there.
  const side = order.amountSide === 'spend' ? 'receive' : 'spend';
  if (!order[side].inWholeShares) return order;
  // At 30 dollars a share, 100 dollars would bring 3.33 shares, so this becomes an order for 3.
  // Less than one share becomes 0, which the minimum in `priceOrder` refuses.
  return { ...order, amountSide: side, amount: priceTrade(world, order)[side].amount.floor() };
}

/** The terms of an order that the market can take. */
export function priceOrder(world: World, order: TradeOrder): TradeTerms {
  checkPair(world, order);
  if (isEquityTrade(order) && (order.fundingType ?? 'balance') !== 'balance') {
    throw new Refusal('Invalid funding method', { field: order.fundingType });
  }
  const terms = priceTrade(world, inWholeShares(world, order));
  const legs = [terms.spend, terms.receive];
  // Whole shares are checked first, so that an order too small for one share names the stock and
  // not the money.
  for (const { asset, amount } of order.receive.inWholeShares ? legs.reverse() : legs) {
    const minimum = minimumOf(asset, order);
    if (amount.gte(minimum)) continue;
    throw new Refusal('Quantity is too small for asset', {
      msg: null,
      field: `${asset.asset}:${minimum.toFixed()}`,
    });
  }
  // Measured on the final terms, after any cut to whole shares; an order of exactly the depth
  // passes.
  if (terms.spend.amount.mul(dollarPrice(world, order.spend)).gt(depthOf(order))) {
    throw new Refusal('Not enough depth on book');
  }
  return terms;
}

/**
 * `toFixed` without digits keeps the full value and avoids the exponent that `toString` gives very
 * small amounts.
 */
export const toAmount = ({ asset, amount }: Leg): QuoteAmount => ({
  amount: amount.toFixed(),
  asset: asset.asset,
});

/** Of the traded asset in the other, given how much is received for each unit spent. */
export function toUnitPrice(pair: Pair, rate: Decimal): QuoteAmount {
  // Spending dollars at a rate of 0.02 gives a price of 1 / 0.02 = 50 dollars for each unit
  // bought. For a sale the rate is the price already.
  const { traded, other } = tradedSide(pair);
  const price = traded === pair.spend ? rate : new Decimal(1).div(rate);
  return toAmount({ asset: other, amount: price.toSignificantDigits(8) });
}

export function toPtlQuote(id: string, terms: TradeTerms): PtlQuote {
  const { pair, spend, receive, rate, spread, paymentFee, feeDiscount } = terms;
  // A sale carries its fee on the received leg, other trades on the spent one. For a purchase,
  // `payment_fee` is a part of `fee` and not charged on top.
  const { asset, fee = new Decimal(0) } = receive.fee ? receive : spend;
  return {
    quote_id: id,
    unit_price: toUnitPrice(pair, rate),
    spread_percent: Decimal.mul(spread, 100).toFixed(),
    spend: toAmount(spend),
    receive: toAmount(receive),
    fee: toAmount({ asset, amount: fee }),
    ...(paymentFee.gt(0) && { payment_fee: toAmount({ asset, amount: paymentFee }) }),
    ...(feeDiscount && { fee_discount: toAmount(feeDiscount) }),
  };
}
