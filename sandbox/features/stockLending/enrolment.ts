import { worldState } from '../../core/world';
import { isIn } from '../account/situations';
import type { Resident } from '../verification/defineFlow';

type LendingStatus = 'enabled' | 'disabled' | 'paused';

const DAY_MS = 86_400_000;

/** What customers have chosen, and when, by account; the others stand as their situation says. */
const choicesState = worldState(() => new Map<string, { status: LendingStatus; at: number }>());

const choiceOf = ({ world, customer }: Resident) => choicesState(world).get(customer.accountId);

export const lendingStatusOf = (resident: Resident): LendingStatus =>
  choiceOf(resident)?.status ?? (isIn(resident, 'stockLending') ? 'enabled' : 'disabled');

/** Whole days; whoever lends by their situation has always done so. */
export const daysLentBy = (resident: Resident): number => {
  const { at = Number.NEGATIVE_INFINITY } = choiceOf(resident) ?? {};
  return Math.floor((resident.world.now() - at) / DAY_MS);
};

/** Whoever has lent before is paused, and not new to it. */
export function setLending(resident: Resident, isEnabled: boolean): void {
  const wasEnabled = lendingStatusOf(resident) !== 'disabled';
  const off = wasEnabled ? 'paused' : 'disabled';
  const status = isEnabled ? 'enabled' : off;
  if (status === lendingStatusOf(resident)) return;
  const { world, customer } = resident;
  choicesState(world).set(customer.accountId, { status, at: world.now() });
}
