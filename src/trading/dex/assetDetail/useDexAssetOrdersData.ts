/*
 * Merges a token's orders from two sources into rows ready to show: those the backend knows of,
 * and the wallet's own, which are asked for when a wallet is open. Loading, error, pause and
 * refetch are merged too, so a list can treat both queries as one. The amounts are formatted by
 * toTradeAmounts, which the transaction rows share.
 */
import { type DexOrder, useDexOrders } from '@frontend/dex-trading';
import { useFormattingSettings } from '@frontend/formatting-core';
import { useStoredValue } from '@frontend/storage';
import { useGetV1ConsumerDexOrders } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { hasDexWallet } from '../../../markets/balances';
import { formatTimestamp, formatTradeAmount } from '../formats';
import { formatOrderStatus, getOrderStatusTone } from '../order/orderStatus';
import { useTranslation } from '../texts';

export const DEX_QUOTE_ASSET = 'USDC';

/** As many as the page shows. */
const pageSize = 20;

export interface TokenRows {
  tokenId: string;
  enabled: boolean;
  symbol: string;
}

/** The figures of a trade, as every list shows them. */
export const toTradeAmounts = (
  { grossUsdcAmount, tokenAmount }: Pick<DexOrder, 'grossUsdcAmount' | 'tokenAmount'>,
  symbol: string,
  numberFormat: string,
) => ({
  quoteAmount: `${formatTradeAmount(grossUsdcAmount, 2, numberFormat)} ${DEX_QUOTE_ASSET}`,
  baseAmount: `${formatTradeAmount(tokenAmount, 4, numberFormat)} ${symbol}`,
});

/** What was ordered through the app stands first: only the backend knows of it. */
export function useDexAssetOrdersData({ tokenId, enabled, symbol }: TokenRows) {
  const { t } = useTranslation();
  const settings = useFormattingSettings();
  // An empty `tokenId` asks neither source.
  const isAsked = enabled && tokenId !== '';
  const [hasWallet] = useStoredValue(hasDexWallet);
  const earlier = useDexOrders({ tokenId, pageSize }, { enabled: isAsked && hasWallet });
  const placed = useGetV1ConsumerDexOrders({
    params: { query: { tokenId, pageSize } },
    options: { enabled: isAsked },
  });
  // True once every source that is needed has answered; without a wallet the backend alone is
  // enough. From then on a failed or paused reread is not reported, so rows already held stay in
  // view.
  const isKnown = placed.data !== undefined && (!hasWallet || earlier.data !== undefined);
  // Keeps the order of the two sources and doesn't sort by time. Any side other than 'BUY' is
  // titled as a sale.
  const orderRows = useMemo(
    () =>
      [...(placed.data?.orders ?? []), ...(earlier.data?.orders ?? [])].map((order) => ({
        id: order.id,
        title: t(`DEX.ASSET_DETAIL.ORDER_TITLE.${order.side === 'BUY' ? 'BUY' : 'SELL'}`, {
          asset: symbol,
        }),
        timestamp: formatTimestamp(order.updatedAt, settings.dateFormat, settings),
        ...toTradeAmounts(order, symbol, settings.numberFormat),
        status: order.status,
        statusText: formatOrderStatus(order.status, t),
        statusTone: getOrderStatusTone(order.status),
      })),
    [placed.data, earlier.data, symbol, settings, t],
  );
  return {
    orderRows,
    isLoadingOrders: placed.isLoading || earlier.isLoading,
    isOrdersError: !isKnown && (placed.isError || earlier.isError),
    isPaused: !isKnown && (placed.isPaused || earlier.isPaused),
    // `refetch` runs even on a query that is disabled, so the wallet has to be checked again here.
    refetch: () => Promise.all([placed.refetch(), hasWallet && earlier.refetch()]),
  };
}

export type DexOrderRow = ReturnType<typeof useDexAssetOrdersData>['orderRows'][number];
