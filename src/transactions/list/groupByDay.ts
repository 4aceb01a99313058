import type { TransactionListItem } from '@frontend/portfolio-sdk';

export type DayListItem =
  | { kind: 'day'; key: string; day: string }
  | {
      kind: 'row';
      key: string;
      transaction: TransactionListItem;
      isFirst: boolean;
      isLast: boolean;
    };

/** Puts a heading before each day's rows. `dayOf` names a day as the customer reads it. */
export function groupByDay(
  rows: readonly (TransactionListItem | undefined)[],
  dayOf: (time: Date) => string,
): DayListItem[] {
  const items: DayListItem[] = [];
  let currentDay: string | undefined;
  for (const [place, transaction] of rows.entries()) {
    if (!transaction) continue;
    // A reference can be "unknown", and so is no key by itself.
    const key = transaction.refId === 'unknown' ? `unknown-${place}` : transaction.refId;
    const day = dayOf(new Date(transaction.time));
    const before = items.at(-1);
    const isFirst = day !== currentDay;
    if (isFirst) items.push({ kind: 'day', key: `day-${key}`, day });
    else if (before?.kind === 'row') before.isLast = false;
    items.push({ kind: 'row', key, transaction, isFirst, isLast: true });
    currentDay = day;
  }
  return items;
}
