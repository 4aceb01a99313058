import { EventEmitter } from 'node:events';
import { type World, worldState } from './world';

interface Announcements {
  /** A customer's balances have changed. */
  balances: [accountId: string];
  /** The trading system's state has changed. */
  status: [];
}

/** Tells the open sockets what has happened. */
export const announcements = worldState(() => new EventEmitter<Announcements>().setMaxListeners(0));

/** By account, and then by what was asked. */
const resultsState = worldState(() => new Map<string, Map<object, unknown>>());

/** Worked out once until the account's balances change: a long ledger takes its time. */
export const untilBalancesChange =
  <Account extends { accountId: string }, Result>(
    read: (world: World, account: Account) => Result,
  ) =>
  (world: World, account: Account): Result => {
    const results = resultsState(world).get(account.accountId) ?? new Map<object, Result>();
    resultsState(world).set(account.accountId, results);
    const result = results.get(read) ?? read(world, account);
    results.set(read, result);
    return result as Result;
  };

export const forgetBalances = (world: World, accountId: string) =>
  resultsState(world).delete(accountId);

export function announceBalances(world: World, accountId: string): void {
  forgetBalances(world, accountId);
  announcements(world).emit('balances', accountId);
}
