/*
 * Turns stored quick trades, drafts and recent ones alike, into the parameters that reopen the
 * trade screen. Both exported functions pick the amount and the origin and leave the rest to
 * `toParams`; a draft also brings its order type back through `getPreselection`.
 */
import {
  buildTradeRouteParams,
  isValidDate,
  type QuickTradeDraft,
  type RecentInstantTrade,
  type TradeOptions,
  type TradeRouteParams,
} from '../../trading/trade';

/**
 * Checked at run time because the records are read back from storage, where the static type proves
 * nothing.
 */
const TRADE_TYPES: readonly string[] = ['buy', 'sell', 'convert'];

/** Nothing for a record of a kind that this version of the app does not know. */
function toParams(
  trade: QuickTradeDraft | RecentInstantTrade,
  amount: string,
  options: TradeOptions,
): TradeRouteParams | undefined {
  const { tradeType, amountAsset, receive } = trade;
  if (!TRADE_TYPES.includes(tradeType)) return undefined;
  // The amount belongs to the side it was typed on: for USD into BTC with `amountAsset` set to
  // `spend`, it is in USD.
  const { asset, asset_class } = trade[amountAsset];
  return {
    ...buildTradeRouteParams(tradeType, trade, {
      amount: { asset, asset_class, amount },
      ...options,
    }),
    // A sale is paid out as it was, whatever the customer sees values in by now.
    ...(tradeType === 'sell' && {
      receiveAsset: receive.asset,
      receiveAssetClass: receive.asset_class,
    }),
  };
}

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
  // The date is checked first, since `toISOString` throws on an invalid one; the interval is kept
  // either way.
  if (orderType === 'recurring')
    return {
      preselectRecurringOrderInterval: interval,
      ...(isValidDate(startDate) && { preselectRecurringOrderStartDate: startDate.toISOString() }),
    };
  return {};
}

/**
 * A draft left before an amount was typed reopens with 0.
 */
export const getDraftParams = (draft: QuickTradeDraft) =>
  toParams(draft, draft.amount ?? '0', {
    quickTradeOrigin: 'draft',
    ...getPreselection(draft),
  });

export const getRecentTradeParams = (trade: RecentInstantTrade) =>
  toParams(trade, trade[trade.amountAsset].amount, { quickTradeOrigin: 'recentInstantTrade' });
