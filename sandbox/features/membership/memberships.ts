import { Decimal } from 'decimal.js';
import type { CustomerCall } from '../../core/answer';
import { worldState } from '../../core/world';
import { rateOf, requireAsset } from '../market/prices';
import { isIn } from './situations';

export type Member = Pick<CustomerCall, 'world' | 'customer'>;

const DAY_MS = 86_400_000;
const FREE_MONTH_MS = 30 * DAY_MS;

/** Prices are in dollars. */
export const PLANS = {
  vorlan_plus_monthly: { price: '4.99', days: 30 },
  vorlan_plus_annual: { price: '49.99', days: 365 },
};
export type Plan = keyof typeof PLANS;

/** In percent a year, by asset. */
export const MEMBER_YIELDS: Record<string, number> = { USDG: 4.25, USDC: 3.75 };

/** A sum in dollars as the customer's currency has it: the same figure, or a round one. */
export function localSum({ world, customer }: Member, dollars: number | string): Decimal {
  const currency = requireAsset(customer.currency);
  const rate = rateOf(world, requireAsset('USD'), currency, world.startedAt);
  return rate.lt(3) ? new Decimal(dollars) : rate.mul(dollars).toSignificantDigits(2);
}

export interface Membership {
  plan: Plan;
  /** Which bills it: "google_play", "app_store". */
  store: string;
  startedAt: number;
  /** The first month was free: what is paid for begins after it. */
  hasFreeMonth?: boolean;
  /** It still runs until the period that was paid for is over. */
  cancelledAt?: number;
}

/** What customers did in the store, by account. */
const boughtState = worldState(() => new Map<string, Membership>());

function seededMembership(member: Member): Membership | undefined {
  const { world } = member;
  const plan = 'vorlan_plus_monthly';
  const store = 'google_play';
  const daysAgo = (days: number) => world.startedAt - days * DAY_MS;
  if (isIn(member, 'formerMember')) {
    return { plan, startedAt: daysAgo(120), cancelledAt: daysAgo(70), store };
  }
  if (isIn(member, 'memberElsewhere')) return { plan, startedAt: daysAgo(10), store: 'app_store' };
  return isIn(member, 'member') ? { plan, startedAt: daysAgo(10), store } : undefined;
}

/** The latest one, which may be over. */
export const membershipOf = (member: Member): Membership | undefined =>
  boughtState(member.world).get(member.customer.accountId) ?? seededMembership(member);

export function periodEnd({ plan, startedAt, hasFreeMonth }: Membership, time: number): number {
  const length = PLANS[plan].days * DAY_MS;
  const paidFrom = startedAt + (hasFreeMonth ? FREE_MONTH_MS : 0);
  return time < paidFrom
    ? paidFrom
    : paidFrom + Math.floor((time - paidFrom) / length + 1) * length;
}

export const endOf = (membership: Membership) =>
  membership.cancelledAt && periodEnd(membership, membership.cancelledAt);

export function isMember(member: Member, time = member.world.now()): boolean {
  const membership = membershipOf(member);
  const end = membership && endOf(membership);
  return membership !== undefined && time >= membership.startedAt && (!end || time < end);
}

/** Somebody who already has one keeps it: nobody pays twice. */
export function join(member: Member, plan: Plan, store: string): void {
  if (isMember(member)) return;
  const { world, customer } = member;
  const hasFreeMonth = membershipOf(member) === undefined;
  const startedAt = world.now();
  boughtState(world).set(customer.accountId, { plan, store, startedAt, hasFreeMonth });
}

/** Cancels it, or takes that back. */
export function setRenewal(member: Member, renews: boolean): void {
  const membership = membershipOf(member);
  if (!membership || !isMember(member)) return;
  const { world, customer } = member;
  const cancelledAt = renews ? undefined : (membership.cancelledAt ?? world.now());
  boughtState(world).set(customer.accountId, { ...membership, cancelledAt });
}
