import {
  type DexExecutionParams,
  type DexOrder,
  dexTradingQueryKeys,
  findOrderOfQuote,
  getOrderStatusGroup,
} from '@frontend/dex-trading';
import type { MoneyActionOptions, Verdict } from '@frontend/money-action';
import { backendNow, isRefusal } from '@frontend/zweb-request';
import { type SentOrder, unsettledDexOrder } from './unsettledDexOrder';

export interface PlacedOrder {
  orderId: string;
}

/** What stopped an order before it was sent: nothing was bought or sold. */
export class NotOrderedError extends Error {
  constructor(readonly reason: 'expired' | 'walletClosed' | 'notSigned' | 'failed') {
    super(`Not ordered: ${reason}`);
  }
}

/** An order that was sent in time can take this long to be in the list. */
const GRACE_MS = 60_000;

export function toOrderVerdict(
  order: DexOrder | undefined,
  { expiresAt }: SentOrder,
  now: number,
): Verdict<PlacedOrder, SentOrder> {
  if (!order) {
    return now > expiresAt + GRACE_MS
      ? { status: 'failed', error: new NotOrderedError('failed') }
      : { status: 'pending' };
  }
  return getOrderStatusGroup(order.status) === 'ended'
    ? { status: 'failed', error: new NotOrderedError('failed') }
    : { status: 'succeeded', result: { orderId: order.id } };
}

export interface OrderInput {
  executionParams: DexExecutionParams;
  /** In milliseconds. */
  expiresAt: number;
}

/** How the outcome of an order is found out, by whoever asks. */
export const followOrder = {
  referenceOf: ({ executionParams, expiresAt }) => ({
    quoteId: executionParams.swapQuoteId,
    tokenId: executionParams.tokenId,
    expiresAt,
  }),
  readStatus: async (sent) =>
    toOrderVerdict(await findOrderOfQuote(sent.tokenId, sent.quoteId), sent, backendNow()),
  isRefusal: (error) => error instanceof NotOrderedError || isRefusal(error),
  refreshes: [dexTradingQueryKeys.all],
  unsettled: unsettledDexOrder,
} satisfies Partial<MoneyActionOptions<OrderInput, PlacedOrder, SentOrder>>;
