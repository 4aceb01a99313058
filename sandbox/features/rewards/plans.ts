/*
 * Gathers the plans of all types into one list for a customer and lets the customer join one by
 * name. Each reading settles every type first, because the plans show states that settling
 * changes. Joining goes through the same list, so a plan that a type doesn't show to a customer
 * can't be joined.
 */
import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import type { Trader } from '../trade/payment';
import { join } from './enrolments';
import type { PlanType } from './planType';
import { activation } from './planTypes/activation';
import { competition } from './planTypes/competition';
import { depositMatch } from './planTypes/depositMatch';
import { lossProtection } from './planTypes/lossProtection';

/** A new kind of plan is a file in `planTypes/` and a line here. */
const PLAN_TYPES: readonly PlanType[] = [depositMatch, activation, lossProtection, competition];

export function settlePlans(world: World): void {
  for (const type of PLAN_TYPES) type.settle?.(world);
}

export function plansOf(trader: Trader): IncentivePlan[] {
  settlePlans(trader.world);
  return PLAN_TYPES.flatMap((type) => type.plansOf(trader));
}

function findPlan(trader: Trader, name: string | undefined): IncentivePlan {
  const plan = plansOf(trader).find((each) => each.name === name);
  if (!plan) throw new Refusal('Unknown incentive plan', { status: 404 });
  return plan;
}

/** Whoever takes part already gets the plan as it is. */
export function enrol(trader: Trader, name: string | undefined): IncentivePlan {
  const plan = findPlan(trader, name);
  // Only a plan with an enrolment or its equivalent carries an `instance`.
  if (plan.instance) return plan;
  const end = plan.expiry?.fixed ?? plan.plan_expiry_date;
  // A plan without an end date can be joined at any time.
  if (end && trader.world.now() > Date.parse(end)) throw new Refusal('Incentive plan is over');
  join(trader, plan.name);
  // Read anew, as the plan found above was built before joining and lacks its `instance`.
  return findPlan(trader, name);
}
