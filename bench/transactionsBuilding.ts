/*
 * Shows how the building of the day list grows with the number of records. Ten times the records
 * give a ratio near 10 if the work grows evenly, and the aim of 11 leaves a tenth for the rest.
 */
import { createDateTimeFormatter } from '@frontend/formatting-core/core';
import { createTransactionsList } from '@frontend/portfolio-sdk';
import { groupByDay } from '../src/trading/transactions/list/groupByDay';
import { compare, type Ratio } from './measure';
import { ASSET_INFO, createRecords } from './transactionRecords';

/** From the backend's records to what the list is given. */
export async function measureTransactionsBuilding(): Promise<Ratio> {
  const formatDay = createDateTimeFormatter('en-US', 'date', 'medium', {});
  // Made before the timing, so that inventing records isn't measured.
  const [many, few] = [createRecords(10_000), createRecords(1000)];
  const build = (records: typeof many) =>
    groupByDay(createTransactionsList('USD', records, ASSET_INFO) ?? [], formatDay);
  const ratio = await compare(
    () => build(many),
    () => build(few),
  );
  return { name: 'Building the list of 10,000 transactions against that of 1,000', ratio, aim: 11 };
}
