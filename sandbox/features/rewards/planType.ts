import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import type { World } from '../../core/world';
import type { Trader } from '../trade/payment';

export interface PlanType {
  /** As this customer has them now: with `instance` once enrolled. The texts go by the names. */
  plansOf(trader: Trader): IncentivePlan[];
  /** Pays what has fallen due, for all customers. */
  settle?(world: World): void;
}
