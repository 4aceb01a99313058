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

export const announceBalances = (world: World, accountId: string) =>
  announcements(world).emit('balances', accountId);
