import type { RawLoanLedgerEntry } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

export interface LoanLedgerEntry {
  id: string;
  refId: string;
  time: Date;
  type: string;
  subtype: string;
  category: string;
  asset: string;
  amount: number;
  fee: number;
}

/** A sum stands for a whole day, and so has no time. */
export type LoanLedgerRow = LoanLedgerEntry & { isSum?: boolean };

export const formatLoanLedgerEntry = (raw: RawLoanLedgerEntry): LoanLedgerEntry => ({
  id: raw.id,
  refId: raw.ref_id,
  time: new Date(Number(raw.time) * 1000),
  type: raw.type,
  subtype: raw.subtype ?? '',
  category: raw.category ?? '',
  asset: raw.asset,
  amount: Number(raw.amount),
  fee: Number(raw.fee || 0),
});

const TRANSFER = 'borviktransfer';
const INTEREST = 'borvikinterest';
const PAYOUT = 'borviktransferborrower';
const REPAYMENT = 'borviktransferlender';
const EARLY_FEE = 'borvikinterestearlyterminationfee';

type Kind = Pick<LoanLedgerEntry, 'type' | 'subtype'>;

const isTransfer = (entry: Kind, subtype: string) =>
  entry.type === TRANSFER && entry.subtype === subtype;

const FILTERS = {
  all: () => true,
  loans: (entry: Kind) => isTransfer(entry, PAYOUT),
  repayments: (entry: Kind) => isTransfer(entry, REPAYMENT),
  interest: ({ type }: Kind) => type === INTEREST,
};

export type LoanHistoryTypeFilter = keyof typeof FILTERS;

export const TYPE_FILTERS = Object.keys(FILTERS) as LoanHistoryTypeFilter[];

export const matchesTypeFilter = (entry: Kind, filter: LoanHistoryTypeFilter): boolean =>
  FILTERS[filter](entry);

export function getLoanLedgerLabel(entry: Kind) {
  if (isTransfer(entry, PAYOUT)) return 'LOAN_HISTORY.TYPE.ORIGINATION';
  if (isTransfer(entry, REPAYMENT)) return 'LOAN_HISTORY.TYPE.REPAYMENT';
  return entry.type === INTEREST && entry.subtype === EARLY_FEE
    ? 'LOAN_HISTORY.TYPE.EARLY_TERMINATION_FEE'
    : 'LOAN_HISTORY.TYPE.INTEREST_FEE';
}

/** Interest is booked several times a day: the day's is one entry, which says what it cost. */
export function sumInterestOfDays(
  entries: readonly LoanLedgerEntry[],
  dayOf: (time: Date) => string,
): LoanLedgerRow[] {
  const rows = new Map<string, LoanLedgerRow>();
  for (const entry of entries) {
    // An entry of a kind that is newer than the app has the same label, and an amount of its own.
    const isInterest = entry.type === INTEREST && entry.subtype !== EARLY_FEE;
    const key = isInterest ? `${dayOf(entry.time)} ${entry.asset}` : entry.id;
    const row = rows.get(key);
    const fee = Decimal.add(row?.fee ?? 0, entry.fee).toNumber();
    rows.set(key, row ? { ...row, fee, isSum: true } : entry);
  }
  return [...rows.values()];
}

/** Interest moves no amount: what it costs stands in its fee. */
export const getShownAmount = ({ type, amount, fee }: LoanLedgerEntry) =>
  type === INTEREST ? -Math.abs(fee) : amount;
