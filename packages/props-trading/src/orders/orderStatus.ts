/*
 * Translates an order's status into the verdict that money actions work with, both for a fresh
 * answer and for one read later by client order id.
 */
import type { Reading, Verdict } from '@frontend/money-action';
import { getAscendoOrder, type PropOrder } from '@frontend/zweb-internal-handlers';
import { toMissing } from '../toMissing';

export function toOrderVerdict(order: PropOrder): Verdict<PropOrder> {
  switch (order.status) {
    case 'filled':
      return { status: 'succeeded', result: order };
    case 'rejected':
      return { status: 'failed', error: new Error('The order was rejected') };
    // Any status not named above counts as pending, so an unfamiliar one is never taken for an
    // end.
    default:
      return { status: 'pending' };
  }
}

export const readOrderStatus = (clientOrderId: string): Promise<Reading<PropOrder>> =>
  getAscendoOrder({ path: { clientOrderId } }).then(
    ({ data }) => toOrderVerdict(data.result),
    toMissing,
  );
