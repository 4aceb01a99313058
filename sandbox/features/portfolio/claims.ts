import { Decimal } from 'decimal.js';
import type { Claim } from '../../core/feature';
import type { World } from '../../core/world';
import { accountIdsOf, type Customer } from '../../seeds/customers';
import { dollarPrice } from '../market/prices';
import { entriesUnderWay, walletOf } from './ledger';
import { positionsOf } from './positions';

/** What lies in the account and in the pay app's, and what is on its way into or out of them. */
export function balanceClaims({ world, customer }: { world: World; customer: Customer }): Claim[] {
  return accountIdsOf(customer).flatMap((id): Claim[] => {
    const wallet = walletOf(customer, id);
    const held = positionsOf(world, wallet).filter(({ balance }) => !balance.isZero());
    const worth = held.map(({ asset, balance }) => balance.abs().mul(dollarPrice(world, asset)));
    return [
      {
        type: wallet === customer ? 'balance' : 'pay',
        count: held.length,
        dollars: Decimal.sum(0, ...worth),
      },
      { type: 'earn', count: held.filter(({ locked }) => locked.gt(0)).length },
      { type: 'pending', count: entriesUnderWay(world, wallet).length },
    ];
  });
}
