import { isRecord } from '@frontend/guards';
import { defineStoredValue } from '@frontend/storage';

/** Names an order before it is sent. */
export interface SentOrder {
  quoteId: string;
  tokenId: string;
  /** From then on, the backend takes no order for the quote. In milliseconds. */
  expiresAt: number;
}

const isSentOrder = (stored: unknown): stored is SentOrder =>
  isRecord(stored) &&
  typeof stored.quoteId === 'string' &&
  typeof stored.tokenId === 'string' &&
  typeof stored.expiresAt === 'number';

/** The order whose outcome the customer has not learnt yet. */
export const unsettledDexOrder = defineStoredValue<SentOrder | null>('dex.unsettledOrder', {
  default: null,
  owner: 'customer',
  schema: { parse: (stored) => (isSentOrder(stored) ? stored : null) },
});
