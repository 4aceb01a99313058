import type { RawLoanLedgerEntry } from '@frontend/zweb-internal-handlers';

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

/** Interest moves no amount: what it costs stands in its fee. */
export const getShownAmount = ({ type, amount, fee }: LoanLedgerEntry) =>
  type === INTEREST ? -Math.abs(fee) : amount;
