import { parseDecimal } from '@frontend/formatting-core';
import Decimal from 'decimal.js';

export const AIRDROP_TRANSACTION_TYPES: readonly string[] = [
  'conversion',
  'simple_order',
  'simple_order_with_deposit',
  'custom_simple_order',
  'custom_simple_order_with_deposit',
  'recurring_simple_order',
  'recurring_simple_order_with_deposit',
];

interface Leg {
  total?: { asset?: string; amount?: string } | null;
  quoted_total?: { amount?: string } | null;
}

export interface AirdropTransaction {
  type: string;
  /** ISO 8601 */
  time?: string;
  receive?: Leg | null;
  spend?: Leg | null;
}

type DateTime = Date | string;

/** Not a number for a missing time, which is then neither before nor after anything. */
const toTime = (dateTime: DateTime | undefined) => new Date(dateTime ?? Number.NaN).getTime();

const legIn = (asset: string, { receive, spend }: AirdropTransaction) =>
  [receive, spend].find((leg) => leg?.total?.asset === asset);

const sum = (amounts: (Decimal | undefined)[]): number =>
  amounts.reduce<Decimal>((total, amount) => total.plus(amount ?? 0), new Decimal(0)).toNumber();

interface TradeWindow {
  transactions: readonly AirdropTransaction[];
  asset: string;
  startDatetime?: DateTime;
  endDatetime: DateTime;
}

/** What each trade of the asset was worth in the quote currency; both ends of the window count. */
function listTradeValues({ transactions, asset, startDatetime, endDatetime }: TradeWindow) {
  const isOutside = (time: number) => time < toTime(startDatetime) || time > toTime(endDatetime);
  return transactions
    .filter(
      ({ type, time }) => AIRDROP_TRANSACTION_TYPES.includes(type) && !isOutside(toTime(time)),
    )
    .flatMap((trade) => legIn(asset, trade) ?? [])
    .map(({ quoted_total }) => parseDecimal(quoted_total?.amount)?.abs());
}

/** What was bought and sold of an asset, in the quote currency. */
export const foldTransactionsToTradeVolume = (window: TradeWindow): number =>
  sum(listTradeValues(window));

/** Where the backend doesn't tell what a trade was worth, the volume is only the least it can be. */
export const isTradeVolumeKnown = (window: TradeWindow): boolean =>
  !listTradeValues(window).includes(undefined);

/** How much of an asset was held just before a moment. */
export const foldTransactionsToHoldValueByDatetime = (
  transactions: readonly AirdropTransaction[] | undefined,
  asset: string,
  datetime: DateTime,
): number =>
  sum(
    (transactions ?? [])
      .filter(({ type, time }) => toTime(time) < toTime(datetime) && !type.includes('failed'))
      .map((transaction) => parseDecimal(legIn(asset, transaction)?.total?.amount)),
  );
