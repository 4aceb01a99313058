/*
 * Turns the backend's commission summary into tables of rows with totals, and works out how many
 * days are left until the next payout. Amounts arrive as text and pass through `toAmount`, so an
 * unreadable one counts as 0 and can't spoil a total. The countdown reads an interval written in
 * one of several notations and gives undefined, not a guess, where it can't be understood.
 */
import { useNow } from '@frontend/hooks';
import type { CommissionSummary } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { PlanReward, RevShareFees } from '../incentives/planReward';

export const REVSHARE_DISPLAY_CURRENCY = 'USD';

const DAY_MS = 86_400_000;

/** The fee that each source of commissions stands for, in the order in which they are shown. */
export const commissionSourceToRevShareFeeKey = {
  spot: 'spotTrading',
  instantBuy: 'ptlTrading',
  holdex: 'tokenizedEquitySpotTrading',
  holdexSpot: 'tokenizedEquitySpotTrading',
  holdexInstantBuy: 'tokenizedEquityPtlTrading',
  margin: 'marginTrading',
  futures: 'futuresOrderFill',
} as const satisfies Record<string, keyof RevShareFees>;

export type CommissionSource = keyof typeof commissionSourceToRevShareFeeKey;

export interface CommissionRow {
  source: CommissionSource;
  /** In `REVSHARE_DISPLAY_CURRENCY`. */
  amount: number;
}

interface CommissionTable {
  rows: CommissionRow[];
  total: number;
}

export interface RevShareCommissions {
  earned: CommissionTable;
  /** To be paid next. */
  upcoming: CommissionTable;
}

type Amounts = NonNullable<CommissionSummary['earned']>;

/**
 * The leading 0 lets an empty table add up to 0, and decimals avoid results such as
 * 0.30000000000000004 for 0.1 + 0.2.
 */
const sum = (...amounts: number[]) => Decimal.sum(0, ...amounts).toNumber();

export const toAmount = (text = '0'): number => {
  const amount = Number(text);
  return Number.isFinite(amount) ? amount : 0;
};

function toRows(amounts: Amounts, isSplit: boolean): CommissionRow[] {
  const holdexSpot = toAmount(amounts.tokenized_equity_spot_trading);
  const holdexInstantBuy = toAmount(amounts.tokenized_equity_ptl_trading);
  // Either two rows or their sum under one source, never both, or the total would count the same
  // money twice.
  const holdex: CommissionRow[] = isSplit
    ? [
        { source: 'holdexSpot', amount: holdexSpot },
        { source: 'holdexInstantBuy', amount: holdexInstantBuy },
      ]
    : [{ source: 'holdex', amount: sum(holdexSpot, holdexInstantBuy) }];
  return [
    { source: 'spot', amount: toAmount(amounts.spot_trading) },
    { source: 'instantBuy', amount: toAmount(amounts.ptl_trading) },
    ...holdex,
    { source: 'margin', amount: toAmount(amounts.margin_trading) },
    { source: 'futures', amount: toAmount(amounts.futures_order_fill) },
  ];
}

/** `isSplit` tells the tokenized stocks of the market from those of instant trades. */
export function mapRevShareCommissions(
  summary: CommissionSummary | undefined,
  isSplit: boolean,
  isWanted: (row: CommissionRow) => boolean,
): RevShareCommissions | undefined {
  // No summary gives undefined, whereas a summary that lacks one part gives an empty table for
  // that part.
  if (!summary) return undefined;
  const toTable = (amounts: Amounts | undefined): CommissionTable => {
    const rows = amounts ? toRows(amounts, isSplit).filter(isWanted) : [];
    return { rows, total: sum(...rows.map(({ amount }) => amount)) };
  };
  return { earned: toTable(summary.earned), upcoming: toTable(summary.upcoming) };
}

/** The React Compiler keeps the result until one of the three has changed. */
export const useMapRevShareCommissions = mapRevShareCommissions;

/**
 * `m` can mean a minute here only because `parseInterval` turns months away before it looks a unit
 * up.
 */
const UNITS_MS: Readonly<Record<string, number>> = {
  ms: 1,
  milli: 1,
  s: 1000,
  m: 60_000,
  h: 3_600_000,
  d: DAY_MS,
  w: 7 * DAY_MS,
};

/** "7 days", "1 week", "604800s", "168h0m0s" or "P7D". */
function parseInterval(text: string): number {
  const isISO = /^P/i.test(text.trim());
  // For ISO text the part before the T is the date: "P7D" gives "7D" and no time, "PT36H" no date
  // and "36H". Other notations count as time as a whole.
  const [date = '', time = ''] = isISO ? text.trim().slice(1).split(/T/i) : ['', text.trim()];
  const whole = `${date}${time}`;
  // The whole text must consist of numbers with units. Blank text, "soon" or a bare number ends
  // here.
  if (!/^(\s*\d+(\.\d+)?\s*[a-z]+)+$/i.test(whole)) return Number.NaN;
  // Months differ in length. "P1M" is one, "PT1M" a minute.
  if (/m/i.test(date) || /\dmo|\smo/i.test(time)) return Number.NaN;
  // `ms` and `milli` come before the single letter, or "ms" would be read as minutes. Of longer
  // words the first letter decides: "7 days" is read as 7 d. A letter without an entry in
  // `UNITS_MS` makes the sum NaN.
  const parts = [...whole.matchAll(/(\d+(?:\.\d+)?)\s*(ms|milli|[a-z])/gi)];
  return parts.reduce(
    (total, [, count, unit = '']) =>
      total + Number(count) * (UNITS_MS[unit.toLowerCase()] ?? Number.NaN),
    0,
  );
}

/** Whole days until the interval ends next: on its very end, all of the next one. */
export function getNextPayoutDays(
  intervalStart: string | Date,
  interval: string,
  now: Date | number = Date.now(),
): number | undefined {
  const intervalMs = parseInterval(interval);
  const elapsed = Number(now) - new Date(intervalStart).getTime();
  // `!(intervalMs > 0)` catches NaN as well as zero, which the remainder below couldn't divide by.
  // An unreadable start or `now` shows up as a NaN `elapsed`.
  if (!(intervalMs > 0) || Number.isNaN(elapsed)) return undefined;
  // Before the start, the time until the start itself counts. Later, 13.5 days into a weekly
  // interval leave 7 - 6.5 = 0.5 days, rounded up to 1.
  const left = elapsed < 0 ? -elapsed : intervalMs - (elapsed % intervalMs);
  return Math.ceil(left / DAY_MS);
}

export function useRevShareDaysUntilNextPayout(reward: PlanReward | undefined) {
  const now = useNow();
  // Rewards of other types have no payout rhythm; the empty object leaves both fields undefined,
  // and so the result.
  const { intervalStart, interval } = reward?.type === 'revShare' ? reward.payout : {};
  return intervalStart && interval ? getNextPayoutDays(intervalStart, interval, now) : undefined;
}
