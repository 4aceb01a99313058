/*
 * Sets the conditions of loans, previews them and pays them out. simulateLoan and lend both price
 * a request through priceLoan, so the fee shown beforehand is the fee taken, and the margins come
 * from marginsOf. Only lend writes: its one ledger entry is what loansOf in book.ts later reads
 * back as the loan.
 */
import type { BorvikOffer, LoanSimulation, LoanTerms } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import type { Asset } from '../../seeds/assets';
import { requireAsset } from '../market/prices';
import { addEntry } from '../portfolio/ledger';
import { readAmount } from '../trade/orders';
import { roundDown } from '../trade/pricing';
import { isVerified } from '../verification/standing';
import { type Borrower, chargeFor } from './book';
import { marginsOf } from './margins';
import { isIn } from './situations';

/**
 * Each of these needs its money in TWINS in book.ts, because chargeFor rounds by that money.
 */
const BORROW_ASSETS = ['USDG', 'EURC'];
const TERM_DAYS = { min: 7, max: 180 };
const MIN_AMOUNT = 100;
/** Of all loans of a customer together. */
const MAX_BORROWED = 100_000;
const ORIGINATION_FEE_RATE = 0.005;

/**
 * In percent, not as a fraction: 30 days give 7.5 + 0.6 = 8.1. It rises with the term, so the
 * shortest term has the lowest rate.
 */
const ratePercent = (termDays: number) => Decimal.mul(termDays, '0.02').plus('7.5');

export const offers = (): BorvikOffer[] =>
  BORROW_ASSETS.map((asset) => ({
    asset,
    min_rate: ratePercent(TERM_DAYS.min).toFixed(),
    max_rate: ratePercent(TERM_DAYS.max).toFixed(),
    min_term: String(TERM_DAYS.min),
    max_term: String(TERM_DAYS.max),
  }));

function requireBorrowAsset(name: unknown): Asset {
  if (BORROW_ASSETS.includes(String(name))) return requireAsset(name);
  throw new Refusal('Invalid arguments', { field: 'asset' });
}

/**
 * Text such as "30" is accepted too, as a query may bring it; what is no number becomes NaN and is
 * refused.
 */
function readTerm(days: unknown): number {
  const term = Number(days);
  if (Number.isInteger(term) && term >= TERM_DAYS.min && term <= TERM_DAYS.max) return term;
  throw new Refusal('Invalid arguments', { field: 'term_in_days' });
}

export const mayBorrow = (borrower: Borrower) =>
  isVerified(borrower) && !isIn(borrower, 'mayNotBorrow');

/**
 * Rounded down, so that no more is promised than there is, and 0 where the margin is already
 * overdrawn.
 */
const positive = (amount: Decimal, asset: Asset) => roundDown(Decimal.max(0, amount), asset);

export function termsOf(borrower: Borrower, name: unknown): LoanTerms {
  const asset = requireBorrowAsset(name);
  const { equity, available } = marginsOf(borrower, asset);
  // Both ends are included, which makes 174 days. The chart's points carry only a rate, so their
  // position tells the term, beginning at 7 days.
  const days = Array.from(
    { length: TERM_DAYS.max - TERM_DAYS.min + 1 },
    (_unused, index) => TERM_DAYS.min + index,
  );
  return {
    min_amount: String(MIN_AMOUNT),
    max_amount: positive(Decimal.min(MAX_BORROWED, equity), asset).toFixed(),
    max_withdrawal_amount: positive(available.div(2), asset).toFixed(),
    chart: days.map((day) => ({ data: { rate: ratePercent(day).toFixed() } })),
  };
}

interface Request {
  asset?: unknown;
  amount?: unknown;
  term_in_days?: unknown;
}

function priceLoan(request: Request) {
  const asset = requireBorrowAsset(request.asset);
  const amount = readAmount(request.amount, asset.decimals);
  const termDays = readTerm(request.term_in_days);
  const rate = ratePercent(termDays).div(100);
  const fee = chargeFor(asset, amount.mul(ORIGINATION_FEE_RATE));
  // For the whole term: 1000 over 30 days costs 1000 × 0.081 × 30 / 365 = 6.657, so 6.66.
  const interest = chargeFor(asset, amount.mul(rate).mul(termDays).div(365));
  return { asset, amount, termDays, rate, fee, interest };
}

export function simulateLoan(borrower: Borrower, request: Request): LoanSimulation {
  const { asset, amount, fee, interest } = priceLoan(request);
  const { worth, available } = marginsOf(borrower, asset);
  // Borrowing raises the gross worth but not the net: 50000 without debts stands at 1.0000, and at
  // 1.2000 after borrowing 10000. Without a positive net worth there is no ratio.
  const leverage = (assets: Decimal) =>
    worth.net.gt(0) ? assets.div(worth.net).toFixed(4) : undefined;
  return {
    origination_fee: fee.toFixed(),
    total_potential_cost: fee.plus(interest).toFixed(),
    required_margin: amount.plus(fee).toFixed(),
    portfolio_leverage: leverage(worth.gross),
    projected_leverage: leverage(worth.gross.plus(amount)),
    max_withdrawable_loan_amount: positive(
      Decimal.min(amount, available.minus(amount).minus(fee)),
      asset,
    ).toFixed(),
  };
}

export function lend(borrower: Borrower, request: Request, requestId?: string) {
  // Comes before the request is read, so who may not borrow gets a 403 whatever the details are.
  if (!mayBorrow(borrower)) throw new Refusal('Permission denied', { status: 403 });
  const { asset, amount, termDays, rate, fee } = priceLoan(request);
  const { borrowed, available } = marginsOf(borrower, asset);
  if (amount.lt(MIN_AMOUNT)) throw new Refusal('Invalid amount', { field: 'amount' });
  if (amount.plus(borrowed).gt(MAX_BORROWED)) throw new Refusal('Loan limit exceeded');
  if (amount.plus(fee).gt(available)) throw new Refusal('Insufficient margin');
  // The payout and its fee are stored apart, and toLoan adds them up again to the principal: 995 +
  // 5 = 1000.
  return addEntry(borrower.world, borrower.customer, {
    type: 'borvik_loan',
    status: 'successful',
    receive: { asset, amount: amount.minus(fee), fee },
    loan: { rate: rate.toFixed(), termDays, requestId },
  });
}
