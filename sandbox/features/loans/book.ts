import type { OwedLoan } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import type { Customer } from '../../seeds/customers';
import { requireAsset } from '../market/prices';
import type { Entry } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import { roundUp } from '../trade/pricing';

export const DAY_MS = 86_400_000;
export const INTEREST_EVERY_MS = DAY_MS / 6;
const PERIODS_A_YEAR = 6 * 365;
/** A loan that ends early costs the interest of the days left, of these at most. */
const EARLY_FEE_DAYS = 7;

export interface Borrower {
  world: World;
  customer: Customer;
}

/** A loan is its payout in the ledger, and closed once a repayment there names it. */
export interface Loan {
  id: string;
  asset: Asset;
  principal: Decimal;
  originationFee: Decimal;
  /** Yearly, as a fraction. */
  rate: string;
  termDays: number;
  requestId?: string;
  startedAt: number;
  dueAt: number;
  repayment?: Entry;
}

function toLoan({ id, time, receive, loan }: Entry, entries: readonly Entry[]): Loan[] {
  if (!receive || !loan || 'repays' in loan) return [];
  const { asset, amount, fee = new Decimal(0) } = receive;
  return [
    {
      ...loan,
      id,
      asset,
      principal: amount.plus(fee),
      originationFee: fee,
      startedAt: time,
      dueAt: time + loan.termDays * DAY_MS,
      repayment: entries.find(
        (entry) =>
          entry.loan && 'repays' in entry.loan && [id, loan.requestId].includes(entry.loan.repays),
      ),
    },
  ];
}

/** The oldest first. */
export function loansOf({ world, customer }: Borrower): Loan[] {
  const entries = entriesOf(world, customer);
  return entries.flatMap((entry) => toLoan(entry, entries));
}

export const openLoansOf = (borrower: Borrower) =>
  loansOf(borrower).filter(({ repayment }) => !repayment);

/** Money that is worth the same as the coin that was lent. */
const TWINS: Record<string, string> = { USDG: 'USD', EURC: 'EUR' };

export const moneyOf = (lent: Asset): Asset => requireAsset(TWINS[lent.asset]);

/** A loan can be repaid in money, so all that is charged for it comes to whole cents. */
export const chargeFor = (lent: Asset, amount: Decimal) => roundUp(amount, moneyOf(lent));

/** What falls due every four hours. It is paid with the loan. */
export const interestOf = ({ principal, rate, asset }: Loan) =>
  roundUp(principal.mul(rate).div(PERIODS_A_YEAR), asset);

export const countCharges = ({ startedAt, repayment }: Loan, now: number) =>
  Math.floor(((repayment?.time ?? now) - startedAt) / INTEREST_EVERY_MS);

export const accruedInterest = (loan: Loan, now: number) =>
  chargeFor(loan.asset, interestOf(loan).mul(countCharges(loan, now)));

export function earlyFeeOf({ principal, rate, asset, dueAt }: Loan, now: number): Decimal {
  const daysLeft = Math.min(EARLY_FEE_DAYS, Math.max(0, Math.ceil((dueAt - now) / DAY_MS)));
  return chargeFor(asset, principal.mul(rate).mul(daysLeft).div(365));
}

export const toBorvikLoan = (loan: Loan, now: number): OwedLoan => ({
  loan_id: loan.id,
  quantity: { asset: { name: loan.asset.asset }, amount: { value: loan.principal.toFixed() } },
  rate: { value: loan.rate },
  start_ts: new Date(loan.startedAt).toISOString(),
  end_ts: new Date(loan.dueAt).toISOString(),
  period_days: loan.termDays,
  status: loan.repayment ? 'closed' : 'active',
  accrued_interest: accruedInterest(loan, now).toFixed(),
  early_termination_fee: loan.repayment ? '0' : earlyFeeOf(loan, now).toFixed(),
});
