import type { HapticNotification, HapticPair } from './hapticPair';
import { playHaptic, playNotification, playSelection } from './playHaptic';

export { canPlayHaptics } from './playHaptic';
export type { HapticNotification, HapticPair };

let isEnabled = true;

/** Holds for all haptics of the design system until it is called again. */
export function setHapticFeedbackEnabled(enabled: boolean): void {
  isEnabled = enabled;
}

/** `strength` goes from 0, which plays nothing, to 1. From a worklet, call it by `scheduleOnRN`. */
export function triggerHaptic([impact, feedback]: HapticPair, strength = 1): void {
  if (isEnabled && strength > 0) playHaptic(impact, feedback);
}

/** The light tick of a choice, as when something is copied. */
export async function selectionAsync(): Promise<void> {
  if (isEnabled) await playSelection();
}

/** Tells how something has ended. */
export async function notificationAsync(type: HapticNotification): Promise<void> {
  if (isEnabled) await playNotification(type);
}
