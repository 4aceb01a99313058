import { Decimal } from 'decimal.js';
import { bundles as contents } from '../../content/seeds/bundles';
import { Refusal } from '../../core/refusal';
import type { Asset } from '../../seeds/assets';
import { isDelisted } from '../assetFacts/delistings';
import { dollarPrice, rateOf } from '../market/prices';
import { canTradeNow } from '../market/stockMarket';
import { feeShareOf, toWaiver } from '../membership/freeTrading';
import { freeBundleOf } from '../portfolio/bundled';
import type { Leg } from '../portfolio/entries';
import { splitByWeight } from '../trade/bundleParts';
import { checkPair, readAsset } from '../trade/orders';
import type { Trader } from '../trade/payment';
import { priceTrade, roundDown, type TradeTerms } from '../trade/pricing';
import type { Draft } from '../trade/quotes';
import { buyableBundleFor } from './offer';

export const SMALLEST_DOLLARS = 10;
export const LARGEST_DOLLARS = 250_000;
/** How far the prices may have fallen since the amount was typed. */
const FALLEN = 0.99;
/** Who asks for nearly all of it, at the prices of a moment ago, leaves nothing behind. */
const ALL = 0.998;

export interface BundleOrder {
  symbol: string;
  money: Asset;
  amount: Decimal;
  fundingType: string;
  /** An estimate is the same for everybody: what a member saves is told beside it. */
  isEstimate?: boolean;
}

export interface Part {
  /** Of the coin. */
  leg: Leg;
  /** What it costs or brings, without its fee. */
  net: Decimal;
  fee: Decimal;
}

export interface PricedBundle {
  parts: readonly Part[];
  /** The money of the whole order. */
  paid: Leg;
  /** The part of the fee that the way of paying costs. */
  paymentFee: Decimal;
  /** What a member saves. */
  saved: Decimal;
  draft: Draft;
}

export const nameOf = (symbol: string) =>
  contents.find((bundle) => bundle.symbol === symbol)?.name ?? symbol;

export const sum = (amounts: readonly Decimal[]) => Decimal.sum(0, ...amounts);

export const worthOf = ({ world }: Trader, legs: readonly Leg[], money: Asset) =>
  sum(legs.map(({ asset, amount }) => roundDown(amount.mul(rateOf(world, asset, money)), money)));

/** What can be turned into money now. A delisted coin stays, and can be withdrawn by itself. */
export const sellableBundleOf = ({ world, customer }: Trader, symbol: string): Leg[] =>
  freeBundleOf(world, customer, symbol).filter(({ asset }) => !isDelisted(world, asset));

/** Its parts are traded together, so one closed market holds up all of them. */
export function checkMarkets({ world }: Trader, assets: readonly Asset[]): void {
  if (!assets.every((asset) => canTradeNow(world, asset))) {
    throw new Refusal('Order type not allowed after market hours');
  }
}

function toPriced(
  trader: Trader,
  { symbol, money, amount, fundingType }: BundleOrder,
  priced: readonly { part: Part; terms: TradeTerms }[],
  isBuy: boolean,
): PricedBundle {
  const parts = priced.map(({ part }) => part);
  const fee = sum(parts.map((part) => part.fee));
  const paid = { asset: money, amount: isBuy ? amount : sum(parts.map(({ net }) => net)), fee };
  const saved = sum(priced.map(({ terms }) => terms.feeDiscount?.amount ?? new Decimal(0)));
  const legs = parts.map(({ leg, fee }) => ({
    ...leg,
    fee: fee.mul(rateOf(trader.world, money, leg.asset)),
  }));
  const paymentFee = sum(priced.map(({ terms }) => terms.paymentFee));
  const shared = {
    type: 'bundle_trade',
    fundingType,
    paymentFee: paymentFee.gt(0) ? { asset: money, amount: paymentFee } : undefined,
    feeWaiver: saved.gt(0) ? toWaiver(trader, paid, { asset: money, amount: saved }) : undefined,
  } as const;
  const bundle = { id: symbol, name: nameOf(symbol) };
  return {
    parts,
    paid,
    paymentFee,
    saved,
    draft: isBuy
      ? { ...shared, core: { bundle, trade_type: 'buy' }, spend: paid, bought: legs }
      : { ...shared, core: { bundle, trade_type: 'sell' }, receive: paid, swept: legs },
  };
}

function checkSize({ world }: Trader, { symbol, money, amount }: BundleOrder, smallest: number) {
  const dollars = amount.mul(dollarPrice(world, money));
  if (dollars.gt(LARGEST_DOLLARS)) throw new Refusal('Not enough depth on book');
  if (dollars.lt(smallest)) throw new Refusal('Quantity is too small for asset', { field: symbol });
}

/** The customer pays `amount` in all, and each part gets its share of it. */
export function priceBundleBuy(trader: Trader, order: BundleOrder): PricedBundle {
  const { symbol, money, amount, fundingType, isEstimate } = order;
  const { allocations, status } = buyableBundleFor(trader, symbol);
  checkSize(trader, order, SMALLEST_DOLLARS);
  if (status !== 'tradable' || allocations.length === 0) throw new Refusal('Asset is not tradable');
  const weights = allocations.map(({ weight }) => weight);
  const shares = splitByWeight(amount, money, weights);
  const feeShare = feeShareOf(trader, { asset: money, amount });
  const priced = allocations.map(({ asset }, index) => {
    const receive = readAsset(asset);
    const share = shares[index] ?? new Decimal(0);
    if (receive !== money) checkPair(trader.world, { spend: money, receive });
    const request = {
      spend: money,
      receive,
      amount: share,
      amountSide: 'spend',
      fundingType,
    } as const;
    const exact = priceTrade(trader.world, { ...request, feeShare });
    const terms = isEstimate ? priceTrade(trader.world, request) : exact;
    const fee = terms.spend.fee ?? new Decimal(0);
    return { part: { leg: terms.receive, net: share.minus(fee), fee }, terms: exact };
  });
  return toPriced(trader, order, priced, true);
}

export function priceBundleSale(trader: Trader, order: BundleOrder): PricedBundle {
  const { symbol, money, amount } = order;
  checkSize(trader, order, 0);
  const held = sellableBundleOf(trader, symbol);
  const worth = worthOf(trader, held, money);
  // The prices of the amount that was typed are a moment old.
  if (worth.isZero() || amount.mul(FALLEN).gt(worth)) {
    throw new Refusal('Insufficient funds', { field: symbol });
  }
  const share = amount.gte(worth.mul(ALL)) ? new Decimal(1) : amount.div(worth);
  const feeShare = feeShareOf(trader, { asset: money, amount });
  const priced = held.map((leg) => {
    checkPair(trader.world, { spend: leg.asset, receive: money });
    const sold = roundDown(leg.amount.mul(share), leg.asset);
    const terms = priceTrade(trader.world, {
      spend: leg.asset,
      receive: money,
      amount: sold,
      amountSide: 'spend',
      feeShare,
    });
    const part = {
      leg: { asset: leg.asset, amount: sold },
      net: terms.receive.amount,
      fee: terms.receive.fee ?? new Decimal(0),
    };
    return { part, terms };
  });
  return toPriced(trader, order, priced, false);
}
