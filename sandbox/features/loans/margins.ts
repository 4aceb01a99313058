import { getBundleLoanCollateralStatus } from '@frontend/consumer-loans/collateral';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import { type Asset, collateralShareOf } from '../../seeds/assets';
import { bundleFor } from '../bundles/offer';
import { dollarPrice, requireAsset } from '../market/prices';
import {
  type Entry,
  type Leg,
  movesWithinBalance,
  receivedLegsOf,
  spendsBalance,
  spentLegsOf,
} from '../portfolio/entries';
import { entriesUnderWay } from '../portfolio/ledger';
import { positionsOf } from '../portfolio/positions';
import { accruedInterest, type Borrower, openLoansOf } from './book';
import { isIn } from './situations';

/** In percent: at the first the customer is warned, at the second their assets are sold. */
export const CALLED_AT = 80;
export const SOLD_AT = 40;
/** No order brings it lower, so that the interest of the longest loan leads to no sale either. */
const LOWEST_BY_ORDERS = 50;
const SITUATION_LEVEL = 72;

type Draft = Omit<Entry, 'id' | 'status' | 'time'>;

const sum = (values: Decimal[]) => Decimal.sum(0, ...values);

/** In US dollars, as far as it secures loans. */
const securityOf = (world: World, legs: readonly Leg[]) =>
  sum(
    legs.map(({ asset, amount }) =>
      amount.mul(collateralShareOf(asset)).mul(dollarPrice(world, asset)),
    ),
  );

/** What an entry takes from the loans' security. It adds nothing before it is through. */
function securityLostBy(world: World, entry: Draft): Decimal {
  if (!spendsBalance(entry) || movesWithinBalance(entry)) return new Decimal(0);
  const [spent, received] = [spentLegsOf(entry), receivedLegsOf(entry)];
  return Decimal.max(0, securityOf(world, spent).minus(securityOf(world, received)));
}

/**
 * What secures the loans, and how well: only what stays, so what is on its way out counts no more.
 * Each loan takes up as much of the equity as it lends, and the money that it brought counts
 * towards the equity for as long as it stays here.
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
  const leaving = entriesUnderWay(world, customer).map((entry) => securityLostBy(world, entry));
  const staying = positions.map(({ asset, balance }) => ({ asset, amount: balance }));
  const collateral = securityOf(world, staying).minus(sum(leaving)).div(dollarPrice(world, quote));
  const debt = borrowed.plus(interest);
  const free = collateral.minus(debt);
  const equity =
    borrowed.gt(0) && isIn(borrower, 'marginCall')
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

/** The most of an asset that can leave, or become what secures nothing, without harm to a loan. */
export function freeOfLoans(borrower: Borrower, asset: Asset): Decimal {
  const share = collateralShareOf(asset);
  if (share === 0 || openLoansOf(borrower).length === 0) return new Decimal(Infinity);
  return marginsOf(borrower, asset).available.div(share);
}

/** A bundle is judged as a whole, by the rule that its amount screen goes by. */
function securesNothing(borrower: Borrower, draft: Draft): boolean {
  const { core, bought } = draft;
  if (core?.bundle && bought) {
    const { allocations } = bundleFor(borrower, core.bundle.id);
    return (
      getBundleLoanCollateralStatus({
        allocations,
        getCollateralValue: (code, { asset_class }) =>
          collateralShareOf(requireAsset(code, asset_class)),
      }) === 'non_collateral'
    );
  }
  return receivedLegsOf(draft).every(({ asset }) => collateralShareOf(asset) === 0);
}

/** Of what it takes and what it brings, each counts with a share; a fee makes nothing weaker. */
const weakensSecurity = (draft: Draft) => {
  const sharesOf = (legs: readonly Leg[]) => legs.map(({ asset }) => collateralShareOf(asset));
  return Math.min(...sharesOf(receivedLegsOf(draft))) < Math.max(...sharesOf(spentLegsOf(draft)));
};

/**
 * Buying coins that secure loans is what loans are for, also weaker ones, as long as their sale by
 * force is far. Anything else needs free equity.
 */
export function checkSecurity(borrower: Borrower, drafts: readonly Draft[]): void {
  if (openLoansOf(borrower).length === 0) return;
  const lostBy = (some: readonly Draft[]) =>
    sum(some.map((draft) => securityLostBy(borrower.world, draft)));
  const { equity, borrowed, available } = marginsOf(borrower, requireAsset('USD'));
  const leaving = drafts.filter((draft) => securesNothing(borrower, draft));
  const weaker = lostBy(drafts.filter(weakensSecurity));
  const isTooWeak =
    weaker.gt(0) && equity.minus(weaker).lt(borrowed.mul(LOWEST_BY_ORDERS).div(100));
  if (isTooWeak || lostBy(leaving).gt(available)) throw new Refusal('Insufficient margin');
}
