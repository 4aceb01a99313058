/*
 * Answers the API's loan requests and gives the portfolio its loan summary. Reads of loans, terms
 * and ledger first pass through loansFor, which sets up the margin call situation and starts the
 * watch. Borrowing requests are remembered by customer and request id, so that asking twice pays
 * out once, and one that was looked for in vain can no longer pay out.
 */
import * as api from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { isUnkind } from '../../core/unkind';
import { worldState } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import { requireAsset } from '../market/prices';
import { addEntry } from '../portfolio/ledger';
import { roundDown } from '../trade/pricing';
import { type Borrower, loansOf, toBorvikLoan } from './book';
import { historyOf } from './history';
import { marginsOf } from './margins';
import { lend, offers, simulateLoan, termsOf } from './offers';
import { closeLoan, watch } from './repayment';
import { isIn } from './situations';

const PAGE_SIZE = 50;

/** What each request has led to. One that was looked for in vain is nobody's any more. */
const requestsState = worldState(() => new Map<string, string | undefined>());

const requestKey = ({ customer }: Borrower, id: unknown) => `${customer.accountId} ${id}`;

/** Every way to the loans leads through here, so that they are watched from then on. */
function loansFor(borrower: Borrower) {
  const { world, customer } = borrower;
  // Closed loans count here too, so a customer whose loan of 20,000 was repaid is not given
  // another. The rate fits the term as in offers.ts: 7.5 + 90 × 0.02 = 9.3 percent.
  if (isIn(borrower, 'marginCall') && loansOf(borrower).length === 0) {
    addEntry(world, customer, {
      type: 'borvik_loan',
      status: 'successful',
      receive: { asset: requireAsset('USDG'), amount: new Decimal(20_000) },
      loan: { rate: '0.093', termDays: 90 },
    });
  }
  const loans = loansOf(borrower);
  if (loans.length > 0) watch(borrower);
  return loans;
}

export const hasOpenLoan = (borrower: Borrower) =>
  loansFor(borrower).some(({ repayment }) => !repayment);

/** What the portfolio's summary says of the customer's loans. */
export function loanSummaryOf(borrower: Borrower, quote: Asset) {
  // Called for its effects alone: the loan of a margin call must be in the ledger before marginsOf
  // reads it.
  loansFor(borrower);
  const { equity, available, level, borrowed } = marginsOf(borrower, quote);
  const write = (amount: Decimal) => amount.toDecimalPlaces(quote.decimals).toFixed();
  return {
    margin_summary: {
      discounted_equity: write(equity),
      // All of it may leave.
      available_margin: roundDown(available, quote).toFixed(),
      margin_level: level?.toFixed(2),
    },
    borvik_loan_balance: write(borrowed.neg()),
  };
}

export const loanAnswers = [
  answer(api.getBorvikV1Catalogue, () => ({ offers: offers() })),
  answer(api.getBorvikV1Terms, (call) => {
    loansFor(call);
    return termsOf(call, call.query.asset);
  }),
  answer(api.getBorvikV1Simulation, (call) => simulateLoan(call, call.query)),
  answer(api.getBorvikV1Loans, (call) => {
    const { status, limit } = call.query;
    const loans = loansFor(call)
      .map((loan) => toBorvikLoan(loan, call.world.now()))
      .filter((loan) => !status || loan.status === status);
    return { loans: limit ? loans.slice(0, Number(limit)) : loans };
  }),
  answer(api.getBorvikV1LoanDetail, (call) => {
    // Only the customer's own loans are searched, so another customer's loan id ends in the same
    // 404 as an unknown one.
    const loan = loansFor(call).find(({ id }) => id === call.path.loanId);
    if (!loan) throw new Refusal('Unknown loan', { status: 404 });
    return { loan: toBorvikLoan(loan, call.world.now()) };
  }),
  answer(api.createBorvikV1Loan, (call) => {
    const requests = requestsState(call.world);
    const key = requestKey(call, call.query.request_id);
    // Asks has and not get, because a key without a value is a withdrawn request and must not
    // lend. If lend throws, nothing is stored, and the same id can be tried again.
    if (!requests.has(key)) requests.set(key, lend(call, asRecord(call.body)).id);
    const loan_id = requests.get(key);
    if (!loan_id) throw new Refusal('Request withdrawn');
    // This answer does not go through loansFor, so the watch has to be started here.
    watch(call);
    return { loan_id };
  }),
  answer(api.getBorvikV1LoanRequest, (call) => {
    if (isUnkind(call.world)) throw new Refusal('Not found', { status: 404 });
    const requests = requestsState(call.world);
    const key = requestKey(call, call.path.requestId);
    const loan_id = requests.get(key);
    // A missing id is stored as undefined, which withdraws the request; a known one is just stored
    // again.
    requests.set(key, loan_id);
    return { loan_id };
  }),
  answer(api.closeBorvikV1Loan, (call) => {
    const loan = closeLoan(call, call.path.loanId, asRecord(call.body).preferred_asset_name);
    return { loan: toBorvikLoan(loan, call.world.now()) };
  }),
  answer(api.getBorvikV1Ledger, (call) => {
    const { start, end, cursor, limit } = call.query;
    loansFor(call);
    // Entry times are in seconds, and both ends of the range are included.
    const found = historyOf(call).filter(
      ({ time }) =>
        Number(time) >= Number(start ?? 0) &&
        Number(time) <= Number(end ?? Number.POSITIVE_INFINITY),
    );
    // The page begins after the cursor's entry; a cursor not among the filtered entries gives -1 +
    // 1 = 0 and is refused. With 64 entries and no limit, the first page holds indexes 0 to 49 and
    // entry 49 is the next cursor.
    const first = cursor ? found.findIndex(({ id }) => id === cursor) + 1 : 0;
    if (cursor && first === 0) throw new Refusal('Invalid cursor', { field: 'cursor' });
    const last = first + (Number(limit) || PAGE_SIZE);
    return {
      entries: found.slice(first, last),
      next_cursor: last < found.length ? found[last - 1]?.id : undefined,
    };
  }),
];
