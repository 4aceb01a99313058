/*
 * Decides what the body of the success view is about. The order type is checked first, and after
 * that a fixed ranking of offers is walked against a map of booleans the caller has filled in. The
 * choice is a pure function of its two arguments, so it can be tested without rendering.
 */
import { isScheduled } from '../describeTrade';
import type { TradeSuccessParams } from '../TradeSuccessParams';

export const TradeSuccessContentType = {
  Plain: 'Plain',
  Recurring: 'Recurring',
  PriceTarget: 'PriceTarget',
  AutoConvert: 'AutoConvert',
  AutoEarn: 'AutoEarn',
  AutoEarnFullScreen: 'AutoEarnFullScreen',
  AutoEarnSelect: 'AutoEarnSelect',
  ProductsUpSell: 'ProductsUpSell',
  SpinToWin: 'SpinToWin',
  TradeAssistant: 'TradeAssistant',
} as const;
export type TradeSuccessContentType = keyof typeof TradeSuccessContentType;

/** The first that applies is made. */
const OFFERS = [
  TradeSuccessContentType.AutoEarnFullScreen,
  TradeSuccessContentType.AutoEarnSelect,
  TradeSuccessContentType.ProductsUpSell,
  TradeSuccessContentType.SpinToWin,
  TradeSuccessContentType.AutoConvert,
  TradeSuccessContentType.AutoEarn,
  TradeSuccessContentType.TradeAssistant,
] as const;

/** An order that runs later says when; only a finished trade is followed by an offer. */
export function chooseContentType(
  trade: Pick<TradeSuccessParams, 'equityOrderQueued' | 'orderType'>,
  applies: Partial<Record<(typeof OFFERS)[number], boolean>>,
): TradeSuccessContentType {
  // Recurring and custom orders return before the offers are looked at, so a true entry in applies
  // changes nothing for them.
  if (trade.orderType.type === 'recurring') return TradeSuccessContentType.Recurring;
  if (trade.orderType.type === 'custom') return TradeSuccessContentType.PriceTarget;
  // A queued share order counts as scheduled even when its type is instant, so it gets Plain. With
  // SpinToWin and AutoEarn both true, SpinToWin is found, because the order of OFFERS decides and
  // not the order of keys in applies.
  const offer = isScheduled(trade) ? undefined : OFFERS.find((each) => applies[each]);
  return offer ?? TradeSuccessContentType.Plain;
}
