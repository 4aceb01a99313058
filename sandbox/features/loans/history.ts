/*
 * Works out the ledger of a customer's loans afresh on each call. rowsOf lists one loan's rows
 * from the oldest on, and historyOf numbers them by position, turns milliseconds into seconds and
 * sorts. Its reversal before the stable sort puts the later of two rows of the same moment first,
 * so a repayment precedes its early fee.
 */
import type { RawLoanLedgerEntry } from '@frontend/zweb-internal-handlers';
import {
  type Borrower,
  countCharges,
  INTEREST_EVERY_MS,
  interestOf,
  type Loan,
  loansOf,
} from './book';

type Row = Omit<RawLoanLedgerEntry, 'id' | 'ref_id' | 'asset' | 'time'> & { at: number };

/**
 * The position of a row becomes part of its id, which clients send back as a cursor, so new rows
 * must not push earlier ones along.
 */
function rowsOf(loan: Loan, now: number): Row[] {
  const { principal, originationFee, startedAt, repayment } = loan;
  const charge = interestOf(loan).toFixed();
  // The first charge comes one full interval after the start, and a repayment ends the count: ten
  // days make 60 charges.
  const charges = Array.from({ length: countCharges(loan, now) }, (_unused, index) => ({
    at: startedAt + (index + 1) * INTEREST_EVERY_MS,
    type: 'borvikinterest',
    amount: '0',
    fee: charge,
  }));
  const start = {
    at: startedAt,
    type: 'borviktransfer',
    subtype: 'borviktransferborrower',
    amount: principal.toFixed(),
    fee: originationFee.toFixed(),
  };
  // An open loan ends here; the check for repays also narrows the type for earlyFee.
  if (!repayment?.loan || !('repays' in repayment.loan)) return [start, ...charges];
  const { earlyFee } = repayment.loan;
  const at = repayment.time;
  return [
    start,
    ...charges,
    ...(Number(earlyFee) > 0
      ? [
          {
            at,
            type: 'borvikinterest',
            subtype: 'borvikinterestearlyterminationfee',
            amount: '0',
            fee: earlyFee,
          },
        ]
      : []),
    {
      at,
      type: 'borviktransfer',
      subtype: 'borviktransferlender',
      amount: principal.neg().toFixed(),
    },
  ];
}

/** All that a customer's loans have brought and cost, the latest first. */
export const historyOf = (borrower: Borrower): RawLoanLedgerEntry[] =>
  loansOf(borrower)
    .flatMap((loan) =>
      rowsOf(loan, borrower.world.now()).map(({ at, ...row }, index) => ({
        ...row,
        id: `${loan.id}-${index}`,
        ref_id: loan.id,
        asset: loan.asset.asset,
        time: at / 1000,
      })),
    )
    .reverse()
    .toSorted((one, other) => other.time - one.time);
