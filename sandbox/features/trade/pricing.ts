import { roundCharge, roundCredit } from '@frontend/trading-utils/moneyRounding';
import type { TransactionTradeType } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import { type Asset, isEquity, isFiat } from '../../seeds/assets';
import { rateOf } from '../market/prices';
import { SELL_FEES } from '../market/stockMarket';
import type { Leg } from '../portfolio/entries';

const FEE_RATE = 0.01;
const SPREAD = 0.005;
const PAYMENT_FEE_RATES: Record<string, number> = {
  creditCard: 0.025,
  apple: 0.025,
  google: 0.025,
};

export interface Pair {
  spend: Asset;
  receive: Asset;
  /** As the customer ordered it. Two stablecoins alone don't tell which of them is traded. */
  tradeType?: TransactionTradeType;
}

export interface TradeOrder extends Pair {
  amount: Decimal;
  amountSide: 'spend' | 'receive';
  /** The balance, where none is named. */
  fundingType?: string;
  /** The part of the usual fee that is due: all of it, but for members. */
  feeShare?: number;
}

/** The legs as the ledger will hold them; one of the two carries the fee. */
export interface TradeTerms {
  pair: Pair;
  spend: Leg;
  receive: Leg;
  /** Units received for one unit spent, the spread included. */
  rate: Decimal;
  spread: number;
  /** The part of the fee that the way of paying costs. */
  paymentFee: Decimal;
  /** What the usual fee would have been more. */
  feeDiscount?: Leg;
}

export const isEquityTrade = ({ spend, receive }: Pair) => isEquity(spend) || isEquity(receive);

/** The dollar and its stablecoin change into each other one for one. */
export const isDollarSwap = ({ spend, receive }: Pair) =>
  [spend.asset, receive.asset].sort().join() === 'USD,USDG';

const isSaleOf = ({ spend, receive, tradeType }: Pair) =>
  tradeType === 'sell' || (tradeType !== 'buy' && isFiat(receive) && !isFiat(spend));

/** The traded asset is the one that isn't money; of two, the one that is bought. */
export const tradedSide = (pair: Pair) =>
  isSaleOf(pair)
    ? { traded: pair.spend, other: pair.receive }
    : { traded: pair.receive, other: pair.spend };

export const roundUp = (amount: Decimal, { decimals }: Asset) => roundCharge(amount, decimals);
export const roundDown = (amount: Decimal, { decimals }: Asset) => roundCredit(amount, decimals);

const regulatoryFee = (shares: Decimal, proceeds: Decimal) =>
  Decimal.min(shares.mul(SELL_FEES.taf.fee), SELL_FEES.taf.max).plus(
    proceeds.mul(SELL_FEES.sec.fee),
  );

/** What is charged, and the fee that somebody would pay for the same who is no member. */
interface FeeRates {
  due: number;
  usual: number;
}

/** A sale's fee comes off the money that it brings. */
function priceSale(order: TradeOrder, rate: Decimal, { due, usual }: FeeRates) {
  const { spend, receive, amount, amountSide } = order;
  const gross = amountSide === 'spend' ? amount.mul(rate) : amount.div(1 - due);
  const feeAt = (feeRate: number) =>
    roundUp(isEquity(spend) ? regulatoryFee(gross.div(rate), gross) : gross.mul(feeRate), receive);
  const fee = feeAt(due);
  const [spent, received] =
    amountSide === 'spend'
      ? [amount, Decimal.max(0, roundDown(gross, receive).minus(fee))]
      : [roundUp(amount.plus(fee).div(rate), spend), amount];
  return {
    spend: { asset: spend, amount: spent },
    receive: { asset: receive, amount: received, fee },
    saved: { asset: receive, amount: feeAt(usual).minus(fee) },
  };
}

/** Any other trade's fee is a part of what is paid. */
function pricePurchase(order: TradeOrder, rate: Decimal, { due, usual }: FeeRates) {
  const { spend, receive, amount, amountSide } = order;
  const spent = amountSide === 'spend' ? amount : roundUp(amount.div(rate).div(1 - due), spend);
  const fee = roundUp(spent.mul(due), spend);
  const received = amountSide === 'spend' ? roundDown(spent.minus(fee).mul(rate), receive) : amount;
  return {
    spend: { asset: spend, amount: spent, fee },
    receive: { asset: receive, amount: received },
    saved: { asset: spend, amount: roundUp(spent.mul(usual), spend).minus(fee) },
  };
}

export function priceTrade(world: World, order: TradeOrder, time?: number): TradeTerms {
  const { spend, receive, tradeType, fundingType = 'balance', feeShare = 1 } = order;
  const isFree = isEquityTrade(order) || isDollarSwap(order);
  const spread = isFree ? 0 : SPREAD;
  const rate = isDollarSwap(order)
    ? new Decimal(1)
    : rateOf(world, spend, receive, time).mul(1 - spread);
  const paymentFeeRate = PAYMENT_FEE_RATES[fundingType] ?? 0;
  const feeRateOf = (share: number) =>
    Decimal.add(isFree ? 0 : FEE_RATE * share, paymentFeeRate).toNumber();
  const { saved, ...legs } = (isSaleOf(order) ? priceSale : pricePurchase)(order, rate, {
    due: feeRateOf(feeShare),
    usual: feeRateOf(1),
  });
  const paymentFee = roundDown(legs.spend.amount.mul(paymentFeeRate), spend);
  const feeDiscount = saved.amount.isZero() ? undefined : saved;
  return { pair: { spend, receive, tradeType }, ...legs, rate, spread, paymentFee, feeDiscount };
}

/** What the ledger keeps of them. */
export const toBooked = ({ spend, receive, rate, paymentFee }: TradeTerms) => ({
  spend,
  receive,
  rate,
  ...(paymentFee.gt(0) && { paymentFee: { asset: spend.asset, amount: paymentFee } }),
});
