import {
  buildTradeRouteParams,
  isValidDate,
  type QuickTradeDraft,
  type RecentInstantTrade,
  type TradeOptions,
} from '../../trading/trade';

const TRADE_TYPES: readonly string[] = ['buy', 'sell', 'convert'];

/** Nothing for a record of a kind that this version of the app does not know. */
const toParams = (trade: QuickTradeDraft | RecentInstantTrade, options: TradeOptions) =>
  TRADE_TYPES.includes(trade.tradeType)
    ? buildTradeRouteParams(trade.tradeType, trade, { amountAsset: trade.amountAsset, ...options })
    : undefined;

function getPreselection({
  orderType,
  targetPrice,
  interval,
  startDate,
}: QuickTradeDraft): TradeOptions {
  if (orderType === 'custom')
    return {
      preselectCustomOrder: true,
      ...(targetPrice && { preselectCustomSchedule: { targetPrice } }),
    };
  if (orderType === 'recurring')
    return {
      preselectRecurringOrderInterval: interval,
      ...(isValidDate(startDate) && { preselectRecurringOrderStartDate: startDate.toISOString() }),
    };
  return {};
}

export const getDraftParams = (draft: QuickTradeDraft) =>
  toParams(draft, {
    amount: draft.amount ?? '0',
    quickTradeOrigin: 'draft',
    ...getPreselection(draft),
  });

export const getRecentTradeParams = (trade: RecentInstantTrade) =>
  toParams(trade, {
    amount: trade[trade.amountAsset].amount,
    quickTradeOrigin: 'recentInstantTrade',
  });
