import { unsettledBulkQuote, unsettledQuote, unsettledScheduledOrder } from '@frontend/cts-core';

export type UnsettledKind = 'instant' | 'bulk' | 'scheduled';

/** The kind of the order that was sent, and whose outcome the customer has not learnt. */
export function findUnsettledOrder(): UnsettledKind | undefined {
  if (unsettledQuote.get()) return 'instant';
  if (unsettledBulkQuote.get()) return 'bulk';
  return unsettledScheduledOrder.get() ? 'scheduled' : undefined;
}
