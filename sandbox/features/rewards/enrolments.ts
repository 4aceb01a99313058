/*
 * Keeps one list of enrolments per world, shared by the plan types, and starts it with those of
 * the demo customers. Joining adds to it, and settling raises the payments count on these same
 * objects, so they must not be copied on the way.
 */
import { type World, worldState } from '../../core/world';
import { customersState } from '../../seeds/customers';
import { DAY_MS, type Trader } from '../trade/payment';

export interface Enrolment {
  accountId: string;
  planName: string;
  joinedAt: number;
  /** How many of its payments were made. */
  payments: number;
}

/** How many days ago the demo customers joined. */
const JOINED: Readonly<Record<string, Readonly<Record<string, number>>>> = {
  demo: { bitcoin_boost: 8, spring_competition: 12 },
  collector: {
    'deposit-match-winter': 41,
    first_trade_bonus: 34,
    volume_levels: 16,
    starter_steps: 8,
    prize_draw: 5,
    stock_explorer: 15,
    altcoin_competition: 8,
    spring_competition: 20,
    winter_competition: 20,
  },
};

/**
 * Dates count back from the start of the world: 8 days ago is startedAt - 8 * DAY_MS. Payments
 * start at zero even for plans long over, which leaves settling to pay them.
 */
const enrolmentsState = worldState((world) =>
  customersState(world).flatMap(({ username, accountId }): Enrolment[] =>
    Object.entries(JOINED[username] ?? {}).map(([planName, daysAgo]) => ({
      accountId,
      planName,
      joinedAt: world.startedAt - daysAgo * DAY_MS,
      payments: 0,
    })),
  ),
);

export const enrolments = (world: World): readonly Enrolment[] => enrolmentsState(world);

export const findEnrolment = ({ world, customer }: Trader, planName: string) =>
  enrolmentsState(world).find(
    (each) => each.accountId === customer.accountId && each.planName === planName,
  );

/**
 * Joining again changes nothing, so the first joining time and the payments made are kept.
 */
export function join(trader: Trader, planName: string): void {
  if (findEnrolment(trader, planName)) return;
  const { world, customer } = trader;
  const { accountId } = customer;
  enrolmentsState(world).push({ accountId, planName, joinedAt: world.now(), payments: 0 });
}
