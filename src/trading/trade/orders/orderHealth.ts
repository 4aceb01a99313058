import type { SanitizedScheduledAction } from '@frontend/cts-core';

export type ScheduledOrderErrorType = 'error' | 'warning';

/** A card counts as there until the customer's cards are known. */
export function isMissingPaymentMethod(
  { type, paymentData }: Pick<SanitizedScheduledAction, 'type' | 'paymentData'>,
  savedCardIds: readonly string[] | undefined,
): boolean {
  const { funding_type, card_id } = paymentData;
  if (funding_type === 'none') return true;
  if (type !== 'buy' || (funding_type && funding_type !== 'creditCard')) return false;
  if (!funding_type || !card_id) return true;
  return savedCardIds !== undefined && !savedCardIds.includes(card_id);
}

/** An order that has stopped is an error; one that will try again, or is going to fail, a warning. */
export function getScheduledOrderError(
  action: Pick<SanitizedScheduledAction, 'status' | 'error'>,
  lacksPaymentMethod: boolean,
): { error?: string; errorType?: ScheduledOrderErrorType } {
  const error = action.error ?? (lacksPaymentMethod ? 'missingPaymentMethod' : undefined);
  if (!error || (action.status !== 'active' && action.status !== 'paused')) return {};
  return { error, errorType: action.status === 'paused' ? 'error' : 'warning' };
}
