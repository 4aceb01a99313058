import { Decimal } from 'decimal.js';
import { type Asset, collateralShareOf } from '../../seeds/assets';
import { dollarPrice } from '../market/prices';
import { positionsOf } from '../portfolio/positions';
import { accruedInterest, type Borrower, openLoansOf } from './book';
import { isIn } from './situations';

/** In percent: at the first the customer is warned, at the second their assets are sold. */
export const CALLED_AT = 80;
export const SOLD_AT = 40;
const SITUATION_LEVEL = 72;

const sum = (values: Decimal[]) => Decimal.sum(0, ...values);

/**
 * What secures the loans, and how well. Each loan takes up as much of the equity as it lends, and
 * the money that it brought counts towards the equity for as long as it stays here.
 */
export function marginsOf(borrower: Borrower, quote: Asset) {
  const { world, customer } = borrower;
  const inQuote = (asset: Asset, amount: Decimal.Value) =>
    dollarPrice(world, asset).mul(amount).div(dollarPrice(world, quote));
  const loans = openLoansOf(borrower);
  const borrowed = sum(loans.map(({ asset, principal }) => inQuote(asset, principal)));
  const interest = sum(
    loans.map((loan) => inQuote(loan.asset, accruedInterest(loan, world.now()))),
  );
  const positions = positionsOf(world, customer);
  const gross = sum(positions.map(({ asset, balance }) => inQuote(asset, balance)));
  const collateral = sum(
    positions.map(({ asset, balance }) => inQuote(asset, balance.mul(collateralShareOf(asset)))),
  );
  const debt = borrowed.plus(interest);
  const free = collateral.minus(debt);
  const equity = isIn(borrower, 'marginCall')
    ? Decimal.min(free, borrowed.mul(SITUATION_LEVEL).div(100))
    : free;
  return {
    /** Of all that the customer has, before and after what is owed. */
    worth: { gross, net: gross.minus(debt) },
    borrowed,
    equity,
    available: Decimal.max(0, equity.minus(borrowed)),
    /** In percent; a customer without loans has none. */
    level: borrowed.gt(0) ? equity.div(borrowed).mul(100) : undefined,
  };
}
