import { announceBalances, untilBalancesChange } from '../../core/announcements';
import { type World, worldState } from '../../core/world';
import { ACCOUNT_EVENTS } from '../../seeds/accountEvents';
import { accountIdsOf, type Customer } from '../../seeds/customers';
import type { Entry } from './entries';
import { toLegs } from './seededLegs';

const DAY_MS = 86_400_000;

const ledgersState = worldState(() => new Map<string, Entry[]>());

const createId = ({ username }: Customer, count: number) =>
  `T${String(count + 1).padStart(5, '0')}-${username.toUpperCase()}`;

const createLedger = (world: World, customer: Customer): Entry[] =>
  (ACCOUNT_EVENTS[customer.username] ?? [])
    .toSorted((one, other) => other.daysAgo - one.daysAgo)
    .map(({ daysAgo, spend, receive, swept, status = 'successful', ...facts }, index) => {
      const time = world.startedAt - Math.round(daysAgo * DAY_MS);
      const legs = toLegs(world, { spend, receive, swept, ...facts }, time);
      return { id: createId(customer, index), status, time, ...facts, ...legs };
    });

/** Stands for the customer in one of their accounts: the pay app's has a ledger of its own. */
export function walletOf(customer: Customer, accountId: unknown): Customer {
  const [, pay] = accountIdsOf(customer);
  if (!pay || accountId !== pay) return customer;
  // What a situation says of the customer, it says of the account here.
  return { ...customer, accountId: pay, email: pay, username: `${customer.username}-pay` };
}

/** The customer's ledger, oldest first. */
export function entriesOf(world: World, customer: Customer): readonly Entry[] {
  const ledgers = ledgersState(world);
  const entries = ledgers.get(customer.accountId) ?? createLedger(world, customer);
  ledgers.set(customer.accountId, entries);
  return entries;
}

export const entriesUnderWay = untilBalancesChange((world, customer: Customer) =>
  entriesOf(world, customer).filter(({ status }) => status === 'in_progress'),
);

/** Of now, unless its time says otherwise: what fell due while the clock was moved. */
export type NewEntry = Omit<Entry, 'id' | 'time'> & Partial<Pick<Entry, 'time'>>;

/** For what the backend books by itself. What a customer spends takes `spend` of `wayOut.ts`. */
export function addEntry(world: World, customer: Customer, details: NewEntry) {
  const entries = entriesOf(world, customer);
  const entry: Entry = { id: createId(customer, entries.length), time: world.now(), ...details };
  const place = entries.findLastIndex(({ time }) => time <= entry.time) + 1;
  ledgersState(world).set(customer.accountId, entries.toSpliced(place, 0, entry));
  announceBalances(world, customer.accountId);
  return entry;
}

/** For what was under way, and has come to an end. */
export function endEntry(
  world: World,
  customer: Customer,
  id: string,
  end: Pick<Entry, 'status' | 'state' | 'core' | 'extended'>,
) {
  const entries = entriesOf(world, customer).map((entry) =>
    entry.id === id ? { ...entry, ...end } : entry,
  );
  ledgersState(world).set(customer.accountId, entries);
  announceBalances(world, customer.accountId);
}
