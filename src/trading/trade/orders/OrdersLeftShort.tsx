import { queryRequestParam } from '@frontend/app-core';
import { type SanitizedScheduledAction, useScheduledActions } from '@frontend/cts-core';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useGetAccountBalanceV2 } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useTranslation } from './texts';
import { useOrderDescription } from './useOrderDescription';

function OrderLeftShort({ order }: { order: SanitizedScheduledAction }) {
  const { t } = useTranslation();
  const { when, amount } = useOrderDescription(order);
  return (
    <Notification
      text={t('ORDERS.LEFT_SHORT')}
      title={t('ORDERS.LEFT_SHORT_TITLE', { when, amount })}
      tone="warning"
    />
  );
}

/** Whether an order waits to sell more than what is left. One for a sum of money sells what it takes. */
export const isLeftShort = (
  { type, status, spendAsset, amountAsset, amount }: SanitizedScheduledAction,
  left: Partial<Record<string, Decimal.Value>>,
): boolean => {
  const rest = spendAsset.asset_class === 'currency' ? left[spendAsset.asset] : undefined;
  if (type === 'buy' || status !== 'active' || rest === undefined) return false;
  return new Decimal(rest).lt(amountAsset === 'spend' ? amount : Number.MIN_VALUE);
};

/**
 * Names the orders that will lack what is about to leave the balance: coins by their code, with the
 * amount of each. Nothing is said where that can't be told.
 */
export function OrdersLeftShort({ leaving }: { leaving: Partial<Record<string, Decimal.Value>> }) {
  const { data: orders } = useScheduledActions();
  const { data: balances } = useGetAccountBalanceV2({
    params: { query: queryRequestParam },
    // Whoever reviews a move has chosen its amount by them.
    options: { refetchOnMount: false },
  });
  // The move changes the balances, and would be subtracted twice.
  const [reviewed, setReviewed] = useState(balances);
  if (balances && !reviewed) setReviewed(balances);
  const left = Object.fromEntries(
    (reviewed?.account.data ?? []).flatMap(({ asset, balance, hold }) => {
      const moved = leaving[asset];
      return moved === undefined ? [] : [[asset, Decimal.sub(balance, hold ?? 0).sub(moved || 0)]];
    }),
  );
  return orders
    ?.filter((order) => isLeftShort(order, left))
    .map((order) => <OrderLeftShort key={order.id} order={order} />);
}
