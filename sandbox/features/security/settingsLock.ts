import type { CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { defineSituations } from '../../core/situations';
import type { Holder } from './secondFactors';
import { requireStepUp, SETTINGS_SCOPE } from './stepUp';

const { situations, isIn } = defineSituations({
  settingsLocked: 'Has the global settings lock: no security setting can be changed.',
});
export const lockSituations = situations;

export const areSettingsLocked = (holder: Holder) => isIn(holder, 'settingsLocked');

export function requireUnlockedSettings(holder: Holder): void {
  if (areSettingsLocked(holder)) throw new Refusal('Settings locked', { status: 403 });
}

/** What stands before a change of the security settings. Gives the function that spends the token. */
export function guardSettings(call: CustomerCall<{ step_up?: string }>): () => void {
  requireUnlockedSettings(call);
  return requireStepUp(call, SETTINGS_SCOPE, call.body.step_up);
}
