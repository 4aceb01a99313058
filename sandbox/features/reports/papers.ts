/*
 * Works out which reports a customer has and what each contains. The list follows from the
 * account's creation time and the present time alone: a statement for each month that has ended, a
 * tax summary for each January among those dates, and one opening letter. Contents are computed
 * only when sectionsOf is called with the entries, so listing reports reads no ledger. Ledger and
 * trade rows are always built from all entries and then cut to the period.
 */
import type { ReportRecord } from '@frontend/zweb-internal-handlers';
import type { Customer } from '../../seeds/customers';
import type { Entry } from '../portfolio/entries';
import type { Paper } from './files';
import { type LedgerRow, toLedgerRows, toTable, toTradeRows, within } from './ledgerRows';

export interface Report extends ReportRecord {
  sectionsOf(entries: readonly Entry[]): Paper['sections'];
}

const LEDGER_COLUMNS = ['txid', 'time', 'type', 'asset', 'amount', 'fee', 'balance', 'wallet'];
const SALE_COLUMNS = ['txid', 'time', 'pair', 'vol', 'price', 'cost', 'fee'];
/**
 * Values of the type column as toLedgerRows writes it, not categories of entries.
 */
const INCOME_TYPES = ['staking-rewards', 'reward-bonus', 'equity-dividend'];

const formatMonth = new Intl.DateTimeFormat('en', {
  month: 'long',
  year: 'numeric',
  timeZone: 'UTC',
}).format;

export const factsOf = ({ accountId, email }: Customer) => [`Account ${accountId}`, email];

function balancesAt(rows: LedgerRow[], time: number) {
  // Later rows replace earlier ones with the same key, so the last row before the given time
  // remains for each asset and wallet. This relies on rows being in order of time.
  const latest = new Map(rows.filter(within(0, time)).map((row) => [row.asset + row.wallet, row]));
  // Balances are strings by now, and toFixed writes zero as "0", so this drops what is no longer
  // held.
  const held = [...latest.values()].filter(({ balance }) => balance !== '0');
  return toTable(held, ['asset', 'wallet', 'balance']);
}

/** The first day of each month after the one that the account was made in; newest first. */
function monthsSince({ createdTime }: Customer, time: number): Date[] {
  const first = new Date(createdTime * 1000);
  const now = new Date(time);
  // Counts calendar months, not days. From November 2023 to February 2024 it is 12 + 1 - 10 = 3,
  // which gives the first of February, January and December. In the month of creation it is 0, so
  // there are no statements yet.
  const count =
    (now.getUTCFullYear() - first.getUTCFullYear()) * 12 + now.getUTCMonth() - first.getUTCMonth();
  return Array.from(
    { length: count },
    (_unused, index) => new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - index)),
  );
}

/** A report is made on the first day after the period that it covers. */
function toStatement(madeOn: Date): Report {
  const end = madeOn.getTime();
  // Date.UTC turns month -1 into December of the year before, so a statement made on 1 January
  // covers December.
  const start = Date.UTC(madeOn.getUTCFullYear(), madeOn.getUTCMonth() - 1);
  return {
    id: `statement-${new Date(start).toISOString().slice(0, 7)}`,
    name: `Account statement, ${formatMonth(start)}`,
    created_at: end / 1000,
    sectionsOf(entries) {
      // The rows of the whole history serve all three tables. An entry exactly at the start
      // belongs to the activity, not to the opening balances, as within leaves out its end.
      const rows = toLedgerRows(entries);
      return [
        { heading: 'Opening balances', table: balancesAt(rows, start) },
        { heading: 'Activity', table: toTable(rows.filter(within(start, end)), LEDGER_COLUMNS) },
        { heading: 'Closing balances', table: balancesAt(rows, end) },
      ];
    },
  };
}

function toTaxForm(madeOn: Date): Report {
  const year = madeOn.getUTCFullYear() - 1;
  // Ends at the day the form is made, so it covers exactly one year only when that is 1 January.
  // The filter in reportsOf sees to that.
  const isInYear = within(Date.UTC(year, 0), madeOn.getTime());
  return {
    id: `tax-form-${year}`,
    name: `Tax summary ${year}`,
    created_at: madeOn.getTime() / 1000,
    // Both tables are cut to the year last. Ledger rows made from one year's entries would start
    // their balances at zero.
    sectionsOf(entries) {
      const sales = toTradeRows(entries).filter(({ side }) => side === 'sell');
      const income = toLedgerRows(entries).filter(({ type }) => INCOME_TYPES.includes(type));
      return [
        { heading: 'Sales', table: toTable(sales.filter(isInYear), SALE_COLUMNS) },
        { heading: 'Income', table: toTable(income.filter(isInYear), LEDGER_COLUMNS) },
      ];
    },
  };
}

const toOpeningLetter = ({ createdTime, country, currency }: Customer): Report => ({
  id: 'document-opening',
  name: 'Account opening confirmation',
  created_at: createdTime,
  sectionsOf: () => {
    const opened = new Date(createdTime * 1000).toISOString().slice(0, 10);
    const table = toTable([{ opened, country, currency }], ['opened', 'country', 'currency']);
    return [{ heading: 'Your account', table }];
  },
});

/** By their type. */
export function reportsOf(customer: Customer, now: number): Record<string, Report[]> {
  // Newest first, and the statements and tax forms keep that order.
  const months = monthsSince(customer, now);
  return {
    statement: months.map(toStatement),
    'tax-form': months.filter((madeOn) => madeOn.getUTCMonth() === 0).map(toTaxForm),
    document: [toOpeningLetter(customer)],
  };
}
