import { Decimal } from 'decimal.js';
import type { Claim, Holding } from '../../core/feature';
import type { World } from '../../core/world';
import { accountIdsOf, type Customer } from '../../seeds/customers';
import { dollarPrice } from '../market/prices';
import { movesWithinBalance } from './entries';
import { entriesUnderWay, walletOf } from './ledger';
import { type Position, positionsOf } from './positions';

/** Those for which money is `held` already are under way for the ledger, and told only once. */
export const claimOrders = ({ held, others = 0 }: { held: number; others?: number }): Claim[] => [
  { type: 'orders', count: held + others },
  { type: 'pending', count: -held },
];

/** What lies in the account and in the pay app's, and what is on its way into or out of them. */
export function balanceClaims({ world, customer }: { world: World; customer: Customer }): Claim[] {
  return accountIdsOf(customer).flatMap((id): Claim[] => {
    const wallet = walletOf(customer, id);
    const positions = positionsOf(world, wallet);
    const underWay = entriesUnderWay(world, wallet);
    const claim = (type: Holding['type'], amountOf: (position: Position) => Decimal): Claim => {
      const worth = positions
        .map((position) => amountOf(position).abs().mul(dollarPrice(world, position.asset)))
        .filter((dollars) => !dollars.isZero());
      return { type, count: worth.length, dollars: Decimal.sum(0, ...worth) };
    };
    /** What was taken out stays locked until it is back, and is among what is under way. */
    const comingBack = ({ asset }: Position) =>
      Decimal.sum(
        0,
        ...underWay
          .filter((entry) => movesWithinBalance(entry) && entry.receive?.asset === asset)
          .map(({ receive }) => receive?.amount ?? 0),
      );
    return [
      claim(wallet === customer ? 'balance' : 'pay', ({ balance, locked }) => balance.sub(locked)),
      claim('earn', (position) => position.locked.sub(comingBack(position))),
      { type: 'pending', count: underWay.length },
    ];
  });
}
