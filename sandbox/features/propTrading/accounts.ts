/*
 * Holds the prop trading book of each customer in a world: accounts, orders, purchases and
 * payouts. `bookOf` creates a book on first use, and the other functions for a single trader go
 * through it, so they share the same live objects.
 */
import type {
  PropOrder,
  PropPayout,
  PropPlan,
  PropPurchase,
} from '@frontend/zweb-internal-handlers';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { seedAccounts } from './seeds';
import { type Account, createAccount, payoutOf, type Trader } from './valuation';

interface PropBook {
  /** Oldest first. */
  accounts: Account[];
  /** By the names that the customer's device gave them. */
  orders: Map<string, PropOrder>;
  purchases: Map<string, PropPurchase>;
  payouts: Map<string, PropPayout>;
}

const booksState = worldState(() => new Map<string, PropBook>());

/**
 * Only customers whose book has been opened by `bookOf` appear here.
 */
export const propTraderIds = (world: World) => [...booksState(world).keys()];

export function bookOf(trader: Trader): PropBook {
  const books = booksState(trader.world);
  const { accountId } = trader.customer;
  const book = books.get(accountId) ?? {
    accounts: seedAccounts(trader),
    orders: new Map(),
    purchases: new Map(),
    payouts: new Map(),
  };
  // Stored at once, so that accounts are seeded a single time and later changes to the book last.
  books.set(accountId, book);
  return book;
}

/** Whose profit is the customer's too: what they can have paid out, and what is still open. */
export const countEarningAccounts = (trader: Trader) =>
  bookOf(trader).accounts.filter(
    (account) =>
      account.phase === 'funded' &&
      account.status === 'active' &&
      (account.positions.length > 0 || payoutOf(trader.world, account)),
  ).length;

export function openAccount(trader: Trader, plan: PropPlan, phase: Account['phase']): Account {
  const { accounts } = bookOf(trader);
  // The number is taken before the push and counts seeded accounts too: with two in the book, the
  // new one is third.
  const account = createAccount(trader, accounts.length + 1, plan, { phase });
  accounts.push(account);
  return account;
}

export function requireAccount(trader: Trader, id: unknown): Account {
  // Searches the trader's own book only, so another customer's account is as unknown as one that
  // doesn't exist.
  const account = bookOf(trader).accounts.find((each) => each.id === id);
  if (!account) throw new Refusal('unknown_account', { status: 404, errorClass: 'AscendoTrading' });
  return account;
}
