import { worldState } from '../../core/world';
import { isIn } from '../account/situations';
import type { Resident } from '../verification/defineFlow';

type LendingStatus = 'enabled' | 'disabled' | 'paused';

/** What customers have chosen, by their account; the others stand as their situation says. */
const choicesState = worldState(() => new Map<string, LendingStatus>());

export const lendingStatusOf = (resident: Resident): LendingStatus =>
  choicesState(resident.world).get(resident.customer.accountId) ??
  (isIn(resident, 'stockLending') ? 'enabled' : 'disabled');

/** Whoever has lent before is paused, and not new to it. */
export function setLending(resident: Resident, isEnabled: boolean): void {
  const wasEnabled = lendingStatusOf(resident) !== 'disabled';
  const off = wasEnabled ? 'paused' : 'disabled';
  choicesState(resident.world).set(resident.customer.accountId, isEnabled ? 'enabled' : off);
}
