/*
 * Measures how far a friend has come with the plan's conditions, from joining until the deadline.
 * Nothing is kept here: each call tracks the conditions again, for payouts as well as for
 * commissions.
 */
import type { World } from '../../core/world';
import { dueStepRewards, trackConditions } from '../rewards/conditions';
import type { Enrolment } from './enrolments';
import { DAY_MS, findTerms } from './plans';

export const deadlineOf = (world: World, { plan, joinedAt }: Enrolment): number =>
  joinedAt + findTerms(world, plan).days * DAY_MS;

export function progressOf(world: World, enrolment: Enrolment) {
  const { friend, plan, joinedAt } = enrolment;
  const deadline = deadlineOf(world, enrolment);
  const { reports, steps, completedAt } = trackConditions(
    { world, customer: friend },
    { from: joinedAt, until: deadline },
    findTerms(world, plan).conditions,
  );
  // A friend who completed in time is also over once the deadline has passed, so completion has to
  // be checked first.
  return { reports, steps, isCompleted: completedAt !== undefined, isOver: world.now() > deadline };
}

/** What the friend has brought about so far. */
export const dueRewardsOf = (world: World, enrolment: Enrolment) =>
  dueStepRewards(progressOf(world, enrolment).steps);
