/*
 * Two scenes of the same 1,000 transactions: the app's day list within its providers, and a plain
 * list to hold against it. Rows and plain texts are made once, as the module loads, so that
 * rendering a scene doesn't include that work.
 */
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import { createTransactionsList } from '@frontend/portfolio-sdk';
import { AppProviders } from '../src/shell/providers';
import { DayList } from '../src/trading/transactions/list/DayList';
import { groupByDay } from '../src/trading/transactions/list/groupByDay';
import { PlainDayList } from './listScenes';
import { ASSET_INFO, createRecords } from './transactionRecords';

const rows = createTransactionsList('USD', createRecords(1000), ASSET_INFO) ?? [];

/**
 * One function for all renders, so this prop never changes.
 */
const open = () => undefined;

export const Transactions = () => (
  <AppProviders>
    <Screen scrollable>
      <DayList openReceipt={open} rows={rows} testID="list" />
    </Screen>
  </AppProviders>
);

/** The same days and rows, with every text made beforehand. */
const plainItems = groupByDay(rows, (time) => time.toDateString()).map((item) => {
  if (item.kind === 'day') return item.day;
  // The time is cut out of the ISO text, where "T20:00:00" gives "20:00", and a record without a
  // merchant is named by its type.
  const { merchant, type, time, primary, secondary } = item.transaction;
  return {
    code: primary.asset,
    name: merchant ?? type,
    amount: time.slice(11, 16),
    value: `${primary.amount} ${primary.asset}`,
    change: `$${secondary?.amount}`,
    isUp: true,
    color: 'steelblue',
  };
});

export const PlainTransactions = () => <PlainDayList items={plainItems} />;
