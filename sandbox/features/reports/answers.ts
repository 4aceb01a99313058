import { listReports, type ReportRecord } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { findIn } from '../../core/input';
import type { Customer } from '../../seeds/customers';

const PAGE_SIZE = 20;

/** The first day of each month after the one that the account was made in; newest first. */
function monthsSince({ createdTime }: Customer): Date[] {
  const first = new Date(createdTime * 1000);
  const now = new Date();
  const count =
    (now.getUTCFullYear() - first.getUTCFullYear()) * 12 + now.getUTCMonth() - first.getUTCMonth();
  return Array.from(
    { length: count },
    (_unused, index) => new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - index)),
  );
}

const formatMonth = new Intl.DateTimeFormat('en', {
  month: 'long',
  year: 'numeric',
  timeZone: 'UTC',
}).format;

/** A report is made on the first day after the period that it covers. */
function toReport(madeOn: Date, type: string, nameOf: (period: Date) => string): ReportRecord {
  const period = new Date(madeOn.getTime() - 1);
  const id = `${type}-${period.toISOString().slice(0, 7)}`;
  return { id, name: nameOf(period), created_at: madeOn.getTime() / 1000 };
}

const REPORTS: Record<string, (customer: Customer) => ReportRecord[]> = {
  statement: (customer) =>
    monthsSince(customer).map((madeOn) =>
      toReport(madeOn, 'statement', (period) => `Account statement, ${formatMonth(period)}`),
    ),
  'tax-form': (customer) =>
    monthsSince(customer)
      .filter((madeOn) => madeOn.getUTCMonth() === 0)
      .map((madeOn) =>
        toReport(madeOn, 'tax-form', (period) => `Tax summary ${period.getUTCFullYear()}`),
      ),
};

export const reportAnswers = [
  answer(listReports, ({ customer, query }) => {
    const found = findIn(REPORTS, query.type)?.(customer) ?? [];
    const start = Number(query.position) || 0;
    const limit = Number(query.limit) || PAGE_SIZE;
    return { start, total: found.length, data: found.slice(start, start + limit) };
  }),
];
