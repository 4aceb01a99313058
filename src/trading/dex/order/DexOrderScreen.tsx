/*
 * Shows one on-chain order with its status, amounts and references. useOrder looks in the known
 * orders first and turns to the backend when the order isn't there, reading it again while it is
 * in progress. Its result goes through QueryState to Details, which has the balances refreshed
 * once the order has ended.
 */
import {
  Container,
  Layout,
  QueryState,
  Screen,
  TableRow,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type DexOrder,
  getOrderStatusGroup,
  useDexOrder,
  useDexTokenById,
} from '@frontend/dex-trading';
import { useFormattingSettings, useOwnText } from '@frontend/formatting-core';
import { useVisibleInterval } from '@frontend/hooks';
import { portfolioKeys } from '@frontend/money-action';
import {
  invalidateOperations,
  useGetV1ConsumerDexOrdersOrderId,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { FieldRow, ReferenceRow } from '../../transactions';

import { toTradeAmounts } from '../assetDetail/useDexAssetOrdersData';
import { DexTokenIcon } from '../DexTokenIcon';
import { formatTimestamp } from '../formats';
import { useTranslation } from '../texts';
import { OrderStatusBadge } from './OrderStatusBadge';

/**
 * The pause between two reads of an order that is still in progress.
 */
const REREAD_MS = 2000;

/** An order that was placed through the app is known to the backend only. */
function useOrder(orderId: string) {
  const earlier = useDexOrder(orderId);
  // null means that the first lookup has answered and found no order; undefined means that it
  // hasn't answered. The strict comparison keeps the backend request off until the answer is in,
  // so a loose check would send it on each opening.
  const isPlaced = earlier.data === null;
  const placed = useGetV1ConsumerDexOrdersOrderId({
    params: { path: { orderId } },
    options: { enabled: isPlaced },
  });
  const order: DexOrder | undefined = earlier.data ?? placed.data?.order;
  // Reading again is limited to orders from the backend request. Once the status leaves
  // 'inProgress' the interval becomes null and the reads stop.
  const isUnderWay = isPlaced && order && getOrderStatusGroup(order.status) === 'inProgress';
  useVisibleInterval(() => void placed.refetch(), isUnderWay ? REREAD_MS : null);
  // Hands on the state of whichever query is in charge, so loading, failure and retry belong to
  // the request that matters. The data is replaced by the order itself, since the backend wraps it
  // in a response object and the first lookup doesn't.
  return { ...(isPlaced ? placed : earlier), data: order };
}

/** The money of an order comes or goes when it ends, so the balances are read anew. */
function useRefreshWhenEnded(status: string | undefined) {
  const queryClient = useQueryClient();
  // An unknown status is not an end, so nothing is refreshed before the order has loaded.
  const hasEnded = status !== undefined && getOrderStatusGroup(status) !== 'inProgress';
  // The effect depends on the boolean, not on the status, so a move from one ended status to
  // another doesn't refresh again. An order that has already ended when the screen opens triggers
  // it once on mount.
  useEffect(() => {
    if (hasEnded) void invalidateOperations(queryClient, portfolioKeys());
  }, [hasEnded, queryClient]);
}

function Details({ order }: { order: DexOrder }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const settings = useFormattingSettings();
  // The order carries a tokenId but its name and symbol come from this separate lookup. Until that
  // answers, the symbol is '' and the texts go without a name, while the rest of the order is
  // already shown.
  const token = useDexTokenById(order.tokenId).data?.token;
  const symbol = token?.symbol ?? '';
  // The side becomes part of a translation key, so it is narrowed to the two values used there;
  // whatever isn't 'BUY' reads as a sale.
  const side = order.side === 'BUY' ? 'BUY' : 'SELL';
  const { quoteAmount, baseAmount } = toTradeAmounts(order, symbol, settings.numberFormat);
  const showOwn = useOwnText();
  useRefreshWhenEnded(order.status);
  return (
    <Layout gap={5} spacingBottom={5}>
      <Layout align="center" gap={3} spacingTop={4}>
        <DexTokenIcon size={56} tokenId={order.tokenId} />
        <Text accessibilityRole="header" textAlign="center" type="heading3">
          {t(`DEX.ASSET_DETAIL.ORDER_TITLE.${side}`, { asset: token?.name ?? symbol })}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t(`DEX.ORDER.EXPLAIN.${getOrderStatusGroup(order.status) ?? 'inProgress'}`)}
        </Text>
      </Layout>
      <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
        <TableRow testID="DexOrderStatus">
          <TableRow.LeftCell>
            <TableRow.LeftLabel>{t('DEX.ORDER.STATUS')}</TableRow.LeftLabel>
          </TableRow.LeftCell>
          <TableRow.RightCell>
            <OrderStatusBadge status={order.status} />
          </TableRow.RightCell>
        </TableRow>
        <FieldRow
          label={t('DEX.ORDER.DATE')}
          value={formatTimestamp(order.createdAt, settings.dateFormat, settings)}
        />
        <FieldRow label={t('DEX.ORDER.TOKENS')} value={showOwn(baseAmount)} />
        <FieldRow label={t('DEX.ORDER.TOTAL')} value={showOwn(quoteAmount)} />
        <ReferenceRow label={t('DEX.ORDER.ID')} value={order.id} />
        <ReferenceRow label={t('DEX.ORDER.TRANSACTION')} value={order.transactionHash} />
      </Container>
      <TextLink
        onPress={() => navigation.navigate('DexAsset', { tokenId: order.tokenId })}
        text={t('DEX.ORDER.OPEN_TOKEN', { asset: token?.name ?? symbol })}
      />
    </Layout>
  );
}

/**
 * Keeps the back button outside QueryState, so it is there while the order loads or when it fails.
 * useOrder is called within the JSX but on each render and under no condition, as a hook must be.
 */
export function DexOrderScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { orderId } = useRouteParams<'DexOrder'>();
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={t('DEX.ORDER.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="DexOrder"
    >
      <Screen.ScrollView>
        <QueryState
          failure={{ title: t('DEX.ORDER.ERROR') }}
          name="On-chain order"
          query={useOrder(orderId)}
          size="screen"
        >
          {(order) => <Details order={order} />}
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
