import { useMemo } from 'react';
import { groupOrders, type OrderItem, type OrderSorting } from './orderItems';
import { useTranslation } from './texts';

const HEADERS = {
  buy: 'TRANSACTIONS.TYPES.BUY',
  sell: 'TRANSACTIONS.TYPES.SELL',
  convert: 'TRANSACTIONS.TYPES.CONVERT',
} as const;

/** One flat list, in which each group's header is followed by its orders. */
export function useGroupedOrders(orders: readonly OrderItem[], sortBy: OrderSorting = 'default') {
  const { t } = useTranslation();
  const ordersData = useMemo<(string | OrderItem)[]>(
    () => groupOrders(orders, sortBy).flatMap(({ type, items }) => [t(HEADERS[type]), ...items]),
    [orders, sortBy, t],
  );
  return { ordersData };
}
