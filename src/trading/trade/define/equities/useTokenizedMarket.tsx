/*
 * Turns the state of the stock market into flags and elements for a trade with a tokenized stock.
 * The token found among the two sides decides what is looked up: the details of its underlying
 * stock, the market's status and the scheduled order type. getMarketCondition weighs these facts,
 * and its answer gives the notice and whether the order is blocked.
 */
import { useTokenizedAssetsMarketStatus } from '@frontend/cts-core';
import { isEquityHalted, useGetUnderlyingEquitySymbol } from '@frontend/equities-core';
import type { AssetReference } from '@frontend/trading-utils';
import { useTokenizedAssetsConfig } from '../../../../markets/markets';
import { useScheduledOrderType } from '../../orders/useScheduledOrderType';
import { MarketHoursSpendAssetNote } from '../../panels/MarketHoursSpendAssetNote';
import { HoldexInfoTrigger } from './infoTriggers';
import { MarketNotice } from './MarketNotice';
import { getMarketCondition } from './marketCondition';
import { useStockDetails } from './useStockDetails';

/** What the hours of the stock market mean for a trade. Nothing without a tokenized stock in it. */
export function useTokenizedMarket(sides: Record<'spend' | 'receive', AssetReference | undefined>) {
  // The received side comes first, so a trade between two tokenized stocks is judged as a buy of
  // the received one.
  const tokens = [sides.receive, sides.spend].filter(
    (side) => side?.asset_class === 'tokenized_asset',
  );
  const [token] = tokens;
  const config = useTokenizedAssetsConfig();
  const getUnderlyingSymbol = useGetUnderlyingEquitySymbol();
  const { data: details } = useStockDetails(token && getUnderlyingSymbol(token.asset));
  const { data: market } = useTokenizedAssetsMarketStatus({ enabled: token !== undefined });
  const { scheduledOrderType, queuedOrderReason } = useScheduledOrderType({
    assetClassTraded: token?.asset_class,
    tokenizedAssetSymbols: tokens.flatMap((side) => side?.asset ?? []),
  });
  // Stands after the hooks, which have to run on each render even without a token.
  if (!token) return undefined;

  // What hasn't loaded counts in favour of trading: the market as open and the asset as tradable,
  // so loading alone brings up no notice.
  const condition = getMarketCondition({
    isBuy: token === sides.receive,
    canTrade: config.canTrade || config.isLoading,
    isSellOnly: details?.instrument_status === 'sell_only',
    isHalted: queuedOrderReason === 'halted' || Boolean(details && isEquityHalted(details)),
    isMarketOpen: market?.isMarketOpen ?? true,
    isMarketHoliday: market?.isMarketHoliday ?? false,
    queuesWhenHalted: config.isQueueingWhenMarketIsHaltedEnabled,
  });
  const { spend, receive } = sides;
  const isQueued = scheduledOrderType === 'queued';
  // isRestricted compares with false because without a condition the left side is undefined, which
  // must not block the order.
  return {
    isQueued,
    isRestricted: condition?.isQueued === false,
    notice: condition && (
      <MarketNotice condition={condition} opensAt={market?.nextOpenWindow?.from} />
    ),
    note:
      isQueued && spend && receive ? (
        <MarketHoursSpendAssetNote receiveAsset={receive.asset} spendAsset={spend.asset} />
      ) : (
        <HoldexInfoTrigger />
      ),
  };
}
