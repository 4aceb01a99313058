interface TimePeriod {
  from?: Date;
  until?: Date;
}

const lastDays = (days: number) => (now: Date) => ({
  from: new Date(now.getFullYear(), now.getMonth(), now.getDate() - days + 1),
});

/**
 * Whole days of the device's zone, today included, so a period keeps its cache key all day. One
 * that reaches today has no end, and so takes in what happens next.
 */
const PERIODS = {
  all: () => ({}),
  last_7_days: lastDays(7),
  last_30_days: lastDays(30),
  last_90_days: lastDays(90),
  this_year: (now) => ({ from: new Date(now.getFullYear(), 0) }),
  last_year: (now) => ({
    from: new Date(now.getFullYear() - 1, 0),
    until: new Date(new Date(now.getFullYear(), 0).getTime() - 1),
  }),
} satisfies Record<string, (now: Date) => TimePeriod>;

export type TransactionsV2DateOption = keyof typeof PERIODS;

export const TRANSACTIONS_V2_DATE_OPTIONS = Object.keys(PERIODS) as TransactionsV2DateOption[];

/** An empty list leaves nothing out. */
export interface TransactionsV2Filters {
  assets: readonly { asset: string; class: string }[];
  categories: readonly string[];
  transactionTypes: readonly string[];
  areas: readonly string[];
  dateOption: TransactionsV2DateOption;
}

export const getTimePeriodFromTransactionsV2Filters = (
  { dateOption }: Pick<TransactionsV2Filters, 'dateOption'>,
  now: number,
): TimePeriod => PERIODS[dateOption](new Date(now));

export function getTransactionsV2FiltersQueryParams(filters: TransactionsV2Filters, now: number) {
  const { from, until } = getTimePeriodFromTransactionsV2Filters(filters, now);
  return {
    categories: filters.categories,
    assets: filters.assets,
    types: filters.transactionTypes,
    ...(from && { from_time: from.toISOString() }),
    ...(until && { until_time: until.toISOString() }),
  };
}
