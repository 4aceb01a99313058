/*
 * Keeps the list of who joined with which code, and finds the plan and referrer behind a code. The
 * list starts with the seeded friends, whose codes go through findInvitation like typed ones.
 * After that enrol changes it in place, so whoever holds the result of enrolments sees later
 * changes.
 */
import { referralCodes } from '../../content/seeds/referrals';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { type Customer, customersState } from '../../seeds/customers';
import { createFriends } from './friends';
import { codeOf, type PlanName, planNamesOf } from './plans';

export interface Enrolment {
  friend: Customer;
  /** Missing for a code of a campaign. */
  referrer?: Customer;
  code: string;
  plan: PlanName;
  joinedAt: number;
}

export interface Invitation extends Pick<Enrolment, 'referrer' | 'code' | 'plan'> {}

/** Whoever the code belongs to, however it is written. */
export function findInvitation(world: World, typed: unknown): Invitation {
  // Only the typed side is put in lower case, so campaign codes and usernames have to be in lower
  // case to be found.
  const code = String(typed).toLowerCase();
  // Campaign codes come first and would win over a customer's equal code.
  if (referralCodes.some(({ value }) => value === code)) return { code, plan: 'partner' };
  for (const referrer of customersState(world)) {
    // Codes aren't stored but made from the plans a customer has now, so the code of an event is
    // unknown once the event is over.
    const plan = planNamesOf(world, referrer).find((name) => codeOf(referrer, name) === code);
    if (plan && !referrer.isClosed) return { referrer, code, plan };
  }
  throw new Refusal('Unknown referral code', { status: 404 });
}

const enrolmentsState = worldState((world) =>
  createFriends(world).map(
    ({ code, friend, joinedAt }): Enrolment => ({
      ...findInvitation(world, code),
      friend,
      joinedAt,
    }),
  ),
);

export const enrolments = (world: World): readonly Enrolment[] => enrolmentsState(world);

export const enrolmentOf = (world: World, { accountId }: Customer): Enrolment | undefined =>
  enrolmentsState(world).find(({ friend }) => friend.accountId === accountId);

/** Until they are verified, a new customer may name another code, or move where none counts. */
export function enrol(world: World, friend: Customer, invitation: Invitation | undefined): void {
  const entries = enrolmentsState(world);
  const earlier = enrolmentOf(world, friend);
  // Naming the same code again keeps joinedAt, and with it the deadline. Two missing codes are
  // equal too, and change nothing.
  if (earlier?.code === invitation?.code) return;
  if (earlier) entries.splice(entries.indexOf(earlier), 1);
  // A new code starts the time for the conditions afresh.
  if (invitation) entries.push({ ...invitation, friend, joinedAt: world.now() });
}

/** By the code that they joined with. */
export const friendsOf = (world: World, code: string): Enrolment[] =>
  enrolmentsState(world).filter((enrolment) => enrolment.code === code);
