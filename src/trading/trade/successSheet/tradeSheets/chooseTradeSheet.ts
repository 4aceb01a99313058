import { isScheduled, tradedSideOf } from '../../success/describeTrade';
import type { TradeSuccessParams } from '../../success/TradeSuccessParams';

/** The first that applies is made. */
const OFFERS = ['spinToWin', 'autoEarn', 'inviteAfterBuy', 'futures', 'inviteAfterSell'] as const;

type Offer = (typeof OFFERS)[number];

export type TradeSheet = Offer | 'bundle' | 'pending' | 'shares' | 'standard';

export function chooseTradeSheet(
  trade: TradeSuccessParams,
  checks: Partial<Record<Offer | 'isPending', boolean>>,
): TradeSheet {
  // The other sheets say "You bought", which isn't true yet of an order that runs later.
  if (isScheduled(trade)) return 'standard';
  const assetClass = trade.amounts[tradedSideOf(trade)].asset_class;
  if (assetClass === 'bundle') return 'bundle';
  if (assetClass === 'equity') return 'shares';
  if (checks.isPending) return 'pending';
  return OFFERS.find((offer) => checks[offer]) ?? 'standard';
}
