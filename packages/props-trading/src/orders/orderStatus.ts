import type { Verdict } from '@frontend/money-action';
import { getAscendoOrder, type PropOrder } from '@frontend/zweb-internal-handlers';

export function toOrderVerdict(order: PropOrder): Verdict<PropOrder> {
  switch (order.status) {
    case 'filled':
      return { status: 'succeeded', result: order };
    case 'rejected':
      return { status: 'failed', error: new Error('The order was rejected') };
    default:
      return { status: 'pending' };
  }
}

export const readOrderStatus = async (clientOrderId: string): Promise<Verdict<PropOrder>> =>
  toOrderVerdict((await getAscendoOrder({ path: { clientOrderId } })).data.result);
