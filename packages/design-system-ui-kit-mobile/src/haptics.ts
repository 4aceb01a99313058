import { playHaptic, playSelection } from './playHaptic';

/** The force of the impact, and what Android calls the same moment. */
export type HapticPair = readonly [
  impact: 'impactLight' | 'impactMedium' | 'impactHeavy',
  feedback: 'virtualKey' | 'gestureStart' | 'gestureEnd' | 'confirm' | 'longPress' | 'clockTick',
];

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
