/*
 * Plays haptics on Android through the platform's own feedback constants; presses, selections and
 * notifications all go through one step that absorbs a rejection. Callers pass an impact and a
 * feedback together, and only the feedback counts here.
 */
import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';
import type { HapticNotification, HapticPair } from './hapticPair';

export const canPlayHaptics = true;

const FEEDBACK: Record<HapticPair[1], AndroidHaptics> = {
  virtualKey: AndroidHaptics.Virtual_Key,
  gestureStart: AndroidHaptics.Gesture_Start,
  gestureEnd: AndroidHaptics.Gesture_End,
  confirm: AndroidHaptics.Confirm,
  longPress: AndroidHaptics.Long_Press,
  clockTick: AndroidHaptics.Clock_Tick,
};

// A device without haptics rejects, which changes nothing for the customer.
const perform = (feedback: AndroidHaptics) =>
  performAndroidHapticsAsync(feedback).catch(() => undefined);

export function playHaptic(_impact: HapticPair[0], feedback: HapticPair[1]): void {
  void perform(FEEDBACK[feedback]);
}

export const playSelection = (): Promise<void> => perform(AndroidHaptics.Segment_Tick);

/**
 * A warning and an error feel the same here: both play Reject.
 */
export const playNotification = (type: HapticNotification): Promise<void> =>
  perform(type === 'success' ? AndroidHaptics.Confirm : AndroidHaptics.Reject);
