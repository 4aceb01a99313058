import {
  type FuturesOrder,
  type FuturesOrderStatus,
  getFuturesAccountLogCacheKeys,
  getFuturesBalancesCacheKeys,
  getFuturesOpenOrdersCacheKeys,
  getFuturesOpenPositionsCacheKeys,
  getFuturesOrdersStatus,
  sendFuturesConsumerOrderGroup,
  sendFuturesOrder,
} from '@frontend/futures-handlers';
import {
  defineUnsettled,
  type UnsettledRecord,
  useMoneyAction,
  type Verdict,
} from '@frontend/money-action';
import { FuturesApiError } from '@frontend/monorepo-api-legacy';
import { fetchFuturesBalances } from '../balances/fetchFuturesBalances';
import { futuresFees } from '../fees/futuresFees';
import { loadFuturesPositions } from '../positions/loadFuturesPositions';
import type { FuturesOrderGroup } from './orderPayload';

/** By the name that the app gave the order. */
export const unsettledFuturesOrder = defineUnsettled('futures.unsettledOrder');

export const hasNoOpenOrder = (): boolean => unsettledFuturesOrder.get() === null;

const REQUEST_TIMEOUT = 408;

/** The venue said no, so nothing has happened. Its maintenance answers with a status of its own. */
export function isVenueRefusal(error: unknown): boolean {
  if (!(error instanceof FuturesApiError) || typeof error.code !== 'number') return false;
  if (error.message.startsWith('Service:')) return true;
  return error.code >= 400 && error.code < 500 && error.code !== REQUEST_TIMEOUT;
}

export function toOrderVerdict(
  status: FuturesOrderStatus | undefined,
): Verdict<FuturesOrderStatus> {
  switch (status?.status) {
    case 'filled':
      return { status: 'succeeded', result: status };
    case 'cancelled':
    case 'rejected':
      return { status: 'failed', error: new Error('Order:Rejected') };
    default:
      return { status: 'pending' };
  }
}

async function readStatus(cliOrdId: string) {
  const { data } = await getFuturesOrdersStatus({ body: { cliOrdIds: [cliOrdId] } });
  // Only this one is asked for, so that its answer may leave out which it is about.
  const isIt = (order: FuturesOrderStatus) => (order.cliOrdId ?? cliOrdId) === cliOrdId;
  const order = data.orders.find(isIt);
  return order ? toOrderVerdict(order) : ({ status: 'missing' } as const);
}

function refreshFutures(): void {
  void loadFuturesPositions().catch(() => undefined);
  void fetchFuturesBalances();
  // Whoever has traded more may pay less for the next order.
  void futuresFees.loadMarketFeeSchedulesVolumes();
}

function useVenueAction<Order>(
  referenceOf: (order: Order) => string,
  send: (order: Order) => Promise<FuturesOrderStatus>,
  unsettled?: UnsettledRecord<string>,
) {
  return useMoneyAction<Order, FuturesOrderStatus>({
    referenceOf,
    submit: async (order) => toOrderVerdict(await send(order)),
    readStatus,
    isRefusal: isVenueRefusal,
    unsettled,
    refreshes: [
      getFuturesOpenPositionsCacheKeys(),
      getFuturesOpenOrdersCacheKeys(),
      getFuturesBalancesCacheKeys(),
      getFuturesAccountLogCacheKeys(),
    ],
    onOutcome: refreshFutures,
  });
}

/** Opens a position, together with what closes it by itself. */
export const useOrderGroup = () =>
  useVenueAction(
    ({ parentOrder }: FuturesOrderGroup) => parentOrder.cliOrdId,
    async (group) => (await sendFuturesConsumerOrderGroup({ body: group })).data.sendStatus,
    unsettledFuturesOrder,
  );

/**
 * A market order that ends a position. Sent twice it does no harm, so nothing is remembered of it:
 * what is, is the last order that may have opened one.
 */
export const useClosingOrder = () =>
  useVenueAction(
    ({ cliOrdId }: FuturesOrder & { cliOrdId: string }) => cliOrdId,
    async (order) => (await sendFuturesOrder({ body: order })).data.sendStatus,
  );
