/*
 * Pays loans back, either on request through closeLoan or without the customer through
 * superviseLoans. Both routes end in pay, which spreads the debt over the assets that may settle
 * it and adds a ledger entry for each part taken. Supervision covers the borrowers that watch has
 * put into the state of the world, and remembers for each whether the warning has gone out.
 * Balances and margin levels are read afresh between steps, because every entry added may change
 * them.
 */
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import type { Customer } from '../../seeds/customers';
import { rateOf, requireAsset } from '../market/prices';
import { addNotification } from '../notifications/store';
import { addEntry } from '../portfolio/ledger';
import { availableBalance, availableOf, positionsOf } from '../portfolio/positions';
import { priceTrade, roundUp } from '../trade/pricing';
import {
  accruedInterest,
  type Borrower,
  earlyFeeOf,
  type Loan,
  loansOf,
  moneyOf,
  openLoansOf,
} from './book';
import { CALLED_AT, marginsOf, SOLD_AT } from './margins';

const moneyFor = ({ asset }: Loan): Asset[] => [asset, moneyOf(asset)];

/**
 * Takes as much as possible from the first asset in the order, then turns to the next for the
 * rest. With 100 owed, 30 available in the first and 90 in the second, the parts are 30 and 70.
 * Amounts in the different assets count one to one.
 */
function pay(borrower: Borrower, loan: Loan, earlyFee: Decimal, order: readonly Asset[]): void {
  const { world, customer } = borrower;
  let owed = loan.principal.plus(accruedInterest(loan, world.now())).plus(earlyFee);
  const parts = order.map((asset) => {
    // Clamped on both sides: a negative balance pays nothing, and once rounding up has pushed the
    // debt below zero, later assets are asked for nothing.
    const amount = Decimal.min(
      Decimal.max(0, availableBalance(world, customer, asset)),
      roundUp(Decimal.max(0, owed), asset),
    );
    owed = owed.minus(amount);
    return { asset, amount };
  });
  // Must come before the first entry, so that a refused repayment leaves the ledger untouched.
  if (owed.gt(0)) throw new Refusal('Insufficient funds', { field: loan.asset.asset });
  for (const spend of parts.filter(({ amount }) => amount.gt(0))) {
    addEntry(world, customer, {
      type: 'borvik_repayment',
      status: 'successful',
      spend,
      loan: { repays: loan.id, earlyFee: earlyFee.toFixed() },
    });
  }
}

export function closeLoan(borrower: Borrower, id: unknown, preferred: unknown): Loan {
  const loan = loansOf(borrower).find((each) => each.id === id);
  if (!loan) throw new Refusal('Unknown loan', { status: 404 });
  // Without this check a second call would charge the customer again for the same loan.
  if (loan.repayment) throw new Refusal('Loan is closed');
  const money = moneyFor(loan);
  // Only the loan's own asset or its counterpart from moneyOf may be preferred; another name is
  // refused. The preference sets the order and excludes nothing, since the other one still covers
  // a shortfall.
  const first = money.find(({ asset }) => asset === preferred);
  if (!first) throw new Refusal('Invalid arguments', { field: 'preferred_asset_name' });
  const others = money.filter((asset) => asset !== first);
  pay(borrower, loan, earlyFeeOf(loan, borrower.world.now()), [first, ...others]);
  // Looked up again because the object found above was read before the payment.
  return loansOf(borrower).find((each) => each.id === id) ?? loan;
}

/**
 * Repays without the customer, and sells for it what they have, the most valuable first. Somebody
 * who has too little goes on owing.
 */
function collect(borrower: Borrower, loan: Loan): boolean {
  const { world, customer } = borrower;
  const money = moneyFor(loan);
  const owed = loan.principal.plus(accruedInterest(loan, world.now()));
  // A function and not a value, since each sale below changes the balances it sums. Zero or less
  // means that the debt is covered.
  const missing = () =>
    owed.minus(Decimal.sum(...money.map((asset) => availableBalance(world, customer, asset))));
  // Only currencies are sold, and not those that can pay the debt directly. The order follows the
  // worth of the whole balance in the loan's asset, while the amount to sell is limited to what is
  // available.
  const coins = positionsOf(world, customer)
    .filter(({ asset }) => asset.assetClass === 'currency' && !money.includes(asset))
    .map((position) => ({
      spend: position.asset,
      amount: availableOf(world, customer, position),
      worth: position.balance.mul(rateOf(world, position.asset, loan.asset)),
    }))
    .toSorted((one, other) => other.worth.comparedTo(one.worth));
  for (const { spend, amount } of coins) {
    if (missing().lte(0)) break;
    if (amount.lte(0)) continue;
    const pair = { spend, receive: loan.asset };
    // Priced from the receiving side first, to sell no more than the gap needs. If that costs more
    // than is available, the whole available amount is sold and the loop goes on to the next coin.
    const wanted = priceTrade(world, { ...pair, amount: missing(), amountSide: 'receive' });
    const terms = wanted.spend.amount.lte(amount)
      ? wanted
      : priceTrade(world, { ...pair, amount, amountSide: 'spend' });
    addEntry(world, customer, {
      type: 'simple_order',
      status: 'successful',
      spend: terms.spend,
      receive: terms.receive,
    });
  }
  // Sales made so far stand even when they fall short; the loan then stays open and a later round
  // can try again.
  if (missing().gt(0)) return false;
  // A forced repayment carries no early fee, so the sum checked above leaves the fee out too.
  pay(borrower, loan, new Decimal(0), money);
  return true;
}

const tell = ({ world, customer }: Borrower, title: string, body: string) =>
  addNotification(world, customer.email, {
    scope: 'loans',
    title,
    body,
    data: { deeplink: 'vorlan://borrow' },
  });

/** Those who have had a loan in this world, and whether they know that theirs is in danger. */
const watchedState = worldState(() => new Map<string, { customer: Customer; isWarned: boolean }>());

export function watch({ world, customer }: Borrower): void {
  const watched = watchedState(world);
  // A customer already in the map keeps the old record. Replacing it would clear isWarned and send
  // the same warning twice.
  if (!watched.has(customer.accountId)) {
    watched.set(customer.accountId, { customer, isWarned: false });
  }
}

export function superviseLoans(world: World): void {
  const dollar = requireAsset('USD');
  for (const watched of watchedState(world).values()) {
    const borrower = { world, customer: watched.customer };
    // Worked out on each call, because collecting one loan can lift the level enough to spare the
    // next. Without a level there is no danger, hence infinity.
    const levelNow = () =>
      marginsOf(borrower, dollar).level?.toNumber() ?? Number.POSITIVE_INFINITY;
    for (const loan of openLoansOf(borrower)) {
      const isDue = loan.dueAt <= world.now();
      // A due loan is collected whatever the level; one that is not due only at SOLD_AT or below.
      if (!isDue && levelNow() > SOLD_AT) continue;
      if (!collect(borrower, loan)) continue;
      tell(
        borrower,
        isDue ? 'Your loan has ended' : 'We repaid your loan',
        isDue
          ? 'It was due, and we repaid it from your account.'
          : 'Your collateral fell too far, so we sold some of your assets to repay it.',
      );
    }
    // Read after the loop, so that a customer whose loans were just repaid is not warned about
    // them.
    const isCalled = levelNow() <= CALLED_AT;
    if (isCalled && !watched.isWarned) {
      tell(
        borrower,
        'Your loan needs attention',
        'Repay it or make a deposit to keep your assets.',
      );
    }
    // Also resets the flag once the level has recovered, so that a new fall brings a new warning.
    watched.isWarned = isCalled;
  }
}
