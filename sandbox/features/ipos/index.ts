import {
  cancelIpoOrder,
  type IpoOrder,
  listIpoOrders,
  listUpcomingIpos,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { Refusal } from '../../core/refusal';
import { defineSituations } from '../../core/situations';
import { worldState } from '../../core/world';
import { listCompanies } from './companies';

const { situations, isIn } = defineSituations({
  ipoPreOrder: 'Has pre-ordered shares of a company that is about to be listed.',
  ipoBookClosed: 'It is too late to cancel a pre-order.',
});

const cancelledState = worldState(() => new Set<string>());

/** A customer's market offers one of the two classes, and asks only for that. */
function ordersOf(call: CustomerCall): IpoOrder[] {
  if (!isIn(call, 'ipoPreOrder')) return [];
  const { world, customer } = call;
  return ['equity', 'tokenized_asset'].map((asset_class) => {
    const id = `${customer.username}-${asset_class}`;
    return {
      id,
      ipo_id: 'lumara',
      symbol: asset_class === 'equity' ? 'LUMR' : 'LUMRx',
      asset_class,
      name: 'Lumara Robotics',
      status: cancelledState(world).has(id) ? 'cancelled' : 'accepted',
      quote_amount: '250',
      quote_currency: 'USD',
      created_at: new Date(world.startedAt).toISOString(),
    };
  });
}

export const ipos = defineFeature({
  situations,
  answers: [
    answer(listUpcomingIpos, ({ world, query }) => listCompanies(world, query.asset_class)),
    answer(listIpoOrders, (call) =>
      ordersOf(call).filter(({ asset_class }) => asset_class === call.query.asset_class),
    ),
    answer(cancelIpoOrder, (call) => {
      const { ipoId, orderId } = call.path;
      const order = ordersOf(call).find(({ id, ipo_id }) => id === orderId && ipo_id === ipoId);
      if (!order) throw new Refusal('Unknown order', { status: 404 });
      if (isIn(call, 'ipoBookClosed')) throw new Refusal('Offering closed');
      cancelledState(call.world).add(order.id);
      return { ...order, status: 'cancelled' };
    }),
  ],
});
