import { Decimal } from 'decimal.js';
import {
  type BookOrder,
  calculateWeightedPrice,
  type OrderBook,
  type OrderBookLevel,
} from './calculateWeightedPrice';
import { OrderDirection } from './enumerations';

/** In percent. */
export const HIGH_SLIPPAGE_THRESHOLD = 3;

export interface OrderBookValues {
  bestAskPrice?: number;
  bestBidPrice?: number;
  marketWeightedPrice?: number;
  /** The book cannot fill the order. */
  isExceedingBookDepth: boolean;
}

const sumVolumes = (levels: readonly OrderBookLevel[]): number =>
  levels.reduce((sum, { volume }) => sum.plus(volume), new Decimal(0)).toNumber();

export function getOrderBookValues(order: BookOrder, book: OrderBook): OrderBookValues {
  const { volume, direction } = order;
  const marketWeightedPrice = calculateWeightedPrice(book, order);
  const depth = sumVolumes(direction === OrderDirection.sell ? book.bids : book.asks);
  return {
    bestAskPrice: book.asks[0]?.price,
    bestBidPrice: book.bids[0]?.price,
    marketWeightedPrice,
    isExceedingBookDepth: !marketWeightedPrice || Boolean(volume && depth < volume),
  };
}

export interface SlippageData {
  /** In percent of the best price; never negative, and absent when nothing would be filled. */
  slippage?: number;
  isHighSlippage: boolean;
}

/** By how much the order would fill at a worse price than the best one. */
export function buildSlippageData(order: BookOrder, book: OrderBook): SlippageData {
  const { bestAskPrice, bestBidPrice, marketWeightedPrice } = getOrderBookValues(order, book);
  const bestPrice = order.direction === OrderDirection.sell ? bestBidPrice : bestAskPrice;
  if (!marketWeightedPrice || !bestPrice) return { isHighSlippage: false };
  const slippage = new Decimal(marketWeightedPrice)
    .minus(bestPrice)
    .abs()
    .div(bestPrice)
    .times(100);
  return { slippage: slippage.toNumber(), isHighSlippage: slippage.gt(HIGH_SLIPPAGE_THRESHOLD) };
}
