import { Decimal } from 'decimal.js';
import { type World, worldState } from '../../core/world';
import { ACCOUNT_EVENTS, type SeedEvent } from '../../seeds/accountEvents';
import type { Customer } from '../../seeds/customers';
import { requireAsset } from '../market/prices';
import { priceTrade } from '../trade/pricing';
import type { Entry, Leg } from './entries';

const DAY_MS = 86_400_000;

const ledgersState = worldState(() => new Map<string, Entry[]>());

const createId = ({ username }: Customer, count: number) =>
  `T${String(count + 1).padStart(5, '0')}-${username.toUpperCase()}`;

function toLegs(world: World, { spend, receive }: SeedEvent, time: number) {
  const read = (leg: SeedEvent['spend']): Leg | undefined =>
    leg && { asset: requireAsset(leg.asset), amount: new Decimal(leg.amount ?? 0) };
  const legs = { spend: read(spend), receive: read(receive) };
  if (!legs.spend || !legs.receive) return legs;
  const order = { spend: legs.spend.asset, receive: legs.receive.asset, amount: legs.spend.amount };
  const terms = priceTrade(world, { ...order, amountSide: 'spend' }, time);
  return { spend: terms.spend, receive: terms.receive };
}

const createLedger = (world: World, customer: Customer): Entry[] =>
  (ACCOUNT_EVENTS[customer.username] ?? [])
    .toSorted((one, other) => other.daysAgo - one.daysAgo)
    .map((event, index) => {
      const time = world.startedAt - Math.round(event.daysAgo * DAY_MS);
      const { type, status = 'successful' } = event;
      return { id: createId(customer, index), type, status, time, ...toLegs(world, event, time) };
    });

/** The customer's ledger, oldest first. */
export function entriesOf(world: World, customer: Customer): readonly Entry[] {
  const ledgers = ledgersState(world);
  const entries = ledgers.get(customer.accountId) ?? createLedger(world, customer);
  ledgers.set(customer.accountId, entries);
  return entries;
}

export function addEntry(world: World, customer: Customer, details: Omit<Entry, 'id' | 'time'>) {
  const entries = entriesOf(world, customer);
  const entry: Entry = { id: createId(customer, entries.length), time: world.now(), ...details };
  ledgersState(world).set(customer.accountId, [...entries, entry]);
  return entry;
}
