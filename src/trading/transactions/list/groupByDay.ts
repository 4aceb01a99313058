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

/** Puts a heading before the rows of each of the device's days. `dayOf` names a day as the customer reads it. */
export function groupByDay(
  rows: readonly (TransactionListItem | undefined)[],
  dayOf: (time: Date) => string,
): DayListItem[] {
  const items: DayListItem[] = [];
  let currentDate: number | undefined;
  for (const [place, transaction] of rows.entries()) {
    if (!transaction) continue;
    // A reference can be "unknown", and so is no key by itself.
    const key = transaction.refId === 'unknown' ? `unknown-${place}` : transaction.refId;
    const time = new Date(transaction.time);
    // Naming a day is dear, so only its first row does.
    const date = new Date(time).setHours(0, 0, 0, 0);
    const before = items.at(-1);
    const isFirst = date !== currentDate;
    if (isFirst) items.push({ kind: 'day', key: `day-${key}`, day: dayOf(time) });
    else if (before?.kind === 'row') before.isLast = false;
    items.push({ kind: 'row', key, transaction, isFirst, isLast: true });
    currentDate = date;
  }
  return items;
}
