/*
 * Sells challenges, opens the funded account of a passed one and pays out profit. Requests can be
 * repeated: purchases and payouts are kept in the trader's book under the id that the caller
 * chose, and a passed account remembers its funded one. Checks come first, then the money moves
 * through the customer's portfolio, and the result is recorded last.
 */
import type {
  PropAccount,
  PropPayout,
  PropPurchase,
  PropPurchaseBody,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import { requireAsset } from '../market/prices';
import { addEntry } from '../portfolio/ledger';
import { spend } from '../portfolio/wayOut';
import { isVerified } from '../verification/standing';
import { bookOf, openAccount, requireAccount } from './accounts';
import { PLANS } from './plans';
import { payoutOf, type Trader, toPropAccount } from './valuation';

/** Several challenges may run at once, but nobody pays twice for one purchase. */
export function purchase(trader: Trader, { plan_id, purchase_id }: PropPurchaseBody): PropPurchase {
  const { purchases } = bookOf(trader);
  const plan = PLANS.find((each) => each.plan_id === plan_id);
  if (!plan) throw new Refusal('Invalid arguments', { field: 'plan_id' });
  if (!purchase_id) throw new Refusal('Invalid arguments', { field: 'purchase_id' });
  // The id alone decides: a repeat with another valid plan still gives the first purchase.
  const known = purchases.get(purchase_id);
  if (known) return known;
  // Paying comes before opening, so if `spend` throws there is no account and the id stays free
  // for another try.
  spend(trader, {
    type: 'prop_challenge',
    status: 'successful',
    spend: { asset: requireAsset('USD'), amount: new Decimal(plan.price) },
  });
  const account = openAccount(trader, plan, 'evaluation');
  const bought: PropPurchase = { purchase_id, status: 'completed', account_id: account.id };
  purchases.set(purchase_id, bought);
  return bought;
}

/** Asked for again, it gives the account that there is. */
export function activate(trader: Trader, accountId: unknown): PropAccount {
  const passed = requireAccount(trader, accountId);
  // The status stays `passed` after activation, so a repeated call gets through here and finds
  // `fundedId`.
  if (passed.status !== 'passed') throw new Refusal('challenge_not_passed', { status: 409 });
  if (!isVerified(trader)) throw new Refusal('verification_required', { status: 403 });
  const funded = passed.fundedId
    ? requireAccount(trader, passed.fundedId)
    : openAccount(trader, passed.plan, 'funded');
  passed.fundedId = funded.id;
  return toPropAccount(trader.world, funded);
}

export function payOut(trader: Trader, accountId: unknown, payout_id: string): PropPayout {
  const { world, customer } = trader;
  const { payouts } = bookOf(trader);
  if (!payout_id) throw new Refusal('Invalid arguments', { field: 'payout_id' });
  // Looked up before the profit is worked out, as a repeat would otherwise be refused once nothing
  // is left.
  const known = payouts.get(payout_id);
  if (known) return known;
  const account = requireAccount(trader, accountId);
  const due = payoutOf(world, account);
  if (!due) throw new Refusal('nothing_to_pay_out', { status: 409 });
  // The full profit leaves the account, while the customer receives only `due.amount`: of 1,000
  // dollars, 800. `due` has to be worked out before this line, which uses that profit up.
  account.payouts.push({ time: world.now(), profit: due.profit });
  addEntry(world, customer, {
    type: 'prop_challenge',
    status: 'successful',
    receive: { asset: requireAsset('USD'), amount: due.amount },
  });
  const paid: PropPayout = { payout_id, status: 'completed', amount: due.amount.toFixed(2) };
  payouts.set(payout_id, paid);
  return paid;
}
