/*
 * Finds what is wrong with a scheduled order: one hook compares its card with the customer's card
 * accounts, and the other feeds that answer into getScheduledOrderError.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { getScheduledOrderError, isMissingPaymentMethod } from './orderHealth';
import { usePaymentAccounts } from './usePaymentAccounts';

export function useIsMissingPaymentMethod(action: SanitizedScheduledAction): boolean {
  // Cards are asked for only when the order names one. Without data the ids are undefined, not an
  // empty list.
  const { data: cards } = usePaymentAccounts('creditCard', Boolean(action.paymentData.card_id));
  return isMissingPaymentMethod(
    action,
    cards?.map(({ account_id }) => account_id),
  );
}

export const useScheduledOrderError = (action: SanitizedScheduledAction) =>
  getScheduledOrderError(action, useIsMissingPaymentMethod(action));
