/*
 * Settles which timing an order gets. Anything but a tokenized asset keeps the customer's choice;
 * for a tokenized one, the configuration, the market status and a halt check on the underlying
 * equities go to getTokenizedOrderTiming, which decides.
 */
import { type ScheduledOrderType, useTokenizedAssetsMarketStatus } from '@frontend/cts-core';
import {
  isEquityHalted,
  useEquityDetails,
  useGetUnderlyingEquitySymbol,
} from '@frontend/equities-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useTokenizedAssetsConfig } from '../../../markets/markets';
import { getTokenizedOrderTiming, type OrderTiming } from './scheduledOrderType';

interface Trade {
  assetClassTraded: string | undefined;
  tokenizedAssetSymbols?: readonly string[];
  /** What the customer chose. */
  scheduledOrderType?: ScheduledOrderType;
}

/** The type that an order really gets. A market that isn't known yet counts as open. */
export function useScheduledOrderType({
  assetClassTraded,
  tokenizedAssetSymbols = [],
  scheduledOrderType,
}: Trade): OrderTiming {
  const isTokenized = assetClassTraded === 'tokenized_asset';
  const { canQueueOrders, isQueueingWhenMarketIsHaltedEnabled } = useTokenizedAssetsConfig();
  const { data: market } = useTokenizedAssetsMarketStatus({ enabled: isTokenized });
  const getUnderlyingSymbol = useGetUnderlyingEquitySymbol();
  // A symbol without a known underlying adds nothing to the list, since flatMap flattens the empty
  // array away. One halted equity is enough to make the result true, and until details arrive it
  // is false.
  const { data: isHalted = false } = useEquityDetails({
    isAuthenticated: useSelector(isAuthenticatedSelector),
    symbols: tokenizedAssetSymbols.flatMap((symbol) => getUnderlyingSymbol(symbol) ?? []),
    type: 'full',
    select: (details) => Object.values(details).some(isEquityHalted),
  });

  // This return stands below the hooks because React needs the same hooks in the same order on
  // each render.
  if (!isTokenized) return { scheduledOrderType };
  return getTokenizedOrderTiming(scheduledOrderType, {
    canQueueOrders,
    isQueueingWhenMarketIsHaltedEnabled,
    isMarketOpen: market?.isMarketOpen ?? true,
    isMarketHoliday: market?.isMarketHoliday ?? false,
    isHalted,
  });
}
