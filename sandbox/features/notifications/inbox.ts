/*
 * Builds a customer's inbox when it is read. The first look stores the seeded news; each look then
 * walks the ledger and adds a message for entries that have ended since the last one. The map of
 * seen entries keeps a message from being added twice, so whatever reads or changes stored
 * notifications has to come through here first.
 */
import { type World, worldState } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { entriesOf } from '../portfolio/ledger';
import { describeEntry } from './ledgerMessages';
import { SEEDED_NEWS } from './seeds';
import { addNotification, type Message, notificationsOf, type StoredNotification } from './store';

const DAY_MS = 86_400_000;
const KEPT_FOR_MS = 200 * DAY_MS;
const READ_AFTER_MS = 3 * DAY_MS;

/** For each customer who has looked: the ledger's entries so far, and whether each had ended. */
const seenState = worldState(() => new Map<string, Map<string, boolean>>());

function tell(
  world: World,
  { email }: Customer,
  createdAt: number,
  describe: () => Message | undefined,
) {
  // Age counts back from the world's start, so anything created later has a negative age and
  // arrives unread.
  const age = world.startedAt - createdAt;
  const message = age > KEPT_FOR_MS ? undefined : describe();
  if (message) addNotification(world, email, message, { createdAt, isRead: age > READ_AFTER_MS });
}

function seed(world: World, customer: Customer): Map<string, boolean> {
  for (const { daysAgo, ...message } of SEEDED_NEWS[customer.username] ?? []) {
    tell(world, customer, world.startedAt - Math.round(daysAgo * DAY_MS), () => message);
  }
  const seen = new Map<string, boolean>();
  seenState(world).set(customer.email, seen);
  return seen;
}

/** Whatever feature moves money, its notification follows from the ledger, once. */
export function inboxOf(world: World, customer: Customer): StoredNotification[] {
  const seen = seenState(world).get(customer.email) ?? seed(world, customer);
  for (const entry of entriesOf(world, customer)) {
    if (seen.get(entry.id)) continue;
    const hasEnded = entry.status === 'successful' || entry.status === 'failed';
    if (hasEnded) {
      // An entry seen earlier while pending ended between two looks, so it is dated now.
      const createdAt = seen.has(entry.id) ? world.now() : entry.time;
      tell(world, customer, createdAt, () => describeEntry(entry));
    }
    seen.set(entry.id, hasEnded);
  }
  return notificationsOf(world, customer.email);
}
