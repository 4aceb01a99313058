/*
 * Chooses the title key of an entry. A recognised position action comes first, then funding, then
 * transfers, whose direction follows the sign of the change; anything else gets the general title.
 */
import type { FuturesLogEntry } from '@frontend/futures-handlers';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { getTransactionActionType } from '../review/transactions';
import type { futuresHistoryTexts } from './texts';

/**
 * Compared with info letter for letter, so any other spelling ends up as OTHER.
 */
const FUNDING = 'funding rate change';
const TRANSFER = 'cross-exchange transfer';

/** What an entry of the futures account is about. */
export function getEntryTitle(entry: FuturesLogEntry): TextKey<typeof futuresHistoryTexts> {
  const { old_balance = 0, new_balance = 0, info, change } = entry;
  const { action, positionType } = getTransactionActionType({ info, old_balance, new_balance });
  if (action && positionType) return `FUTURES.HISTORY.${action}.${positionType}`;
  if (info === FUNDING) return 'FUTURES.HISTORY.FUNDING';
  if (info !== TRANSFER) return 'FUTURES.HISTORY.OTHER';
  return change > 0 ? 'FUTURES.HISTORY.FROM_BALANCE' : 'FUTURES.HISTORY.TO_BALANCE';
}
