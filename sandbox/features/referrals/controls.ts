/*
 * Creates new customers on demand and enrols them under a customer's first plan. It only adds
 * ledger entries and pays no reward itself: the jobs of the feature find the entries and do that.
 */
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import { requireCustomer } from '../../seeds/customers';
import { requireAsset } from '../market/prices';
import { addEntry } from '../portfolio/ledger';
import { addCustomer } from '../signUp/signUps';
import { enrol, enrolments, findInvitation } from './enrolments';
import { codeOf, planNamesOf } from './plans';

/** Friends join with the customer's code, and deposit and trade unless told otherwise. */
export function addFriends(
  world: World,
  { email, count = 1, trades = true }: { email: string; count?: number; trades?: boolean },
): void {
  const referrer = requireCustomer(world, email);
  const [plan] = planNamesOf(world, referrer);
  // Where no plan is offered to the customer, no friends are added and no error is raised.
  if (!plan) return;
  for (let number = 1; number <= count; number += 1) {
    // Read again on each turn: enrol has made the list longer, which gives the next friend another
    // address.
    const place = enrolments(world).length;
    const friend = addCustomer(world, { email: `friend${place}@example.test` });
    Object.assign(friend, { country: 'US', province: 'Wyoming', needsVerification: !trades });
    enrol(world, friend, findInvitation(world, codeOf(referrer, plan)));
    if (!trades) continue;
    const dollars = { asset: requireAsset('USD'), amount: new Decimal(500) };
    addEntry(world, friend, { type: 'deposit', status: 'successful', receive: dollars });
    // The fee is what a revenue share is taken from: at '0.2', these 5 dollars bring the referrer
    // 1.
    addEntry(world, friend, {
      type: 'simple_order',
      status: 'successful',
      spend: { ...dollars, fee: new Decimal(5) },
      receive: { asset: requireAsset('BTC'), amount: new Decimal('0.005') },
    });
  }
}
