/*
 * Plays haptics through the impact, selection and notification calls of expo-haptics, each of
 * which has its rejection absorbed. Callers pass an impact and a feedback together, and only the
 * impact counts here.
 */
import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';
import type { HapticNotification, HapticPair } from './hapticPair';

export const canPlayHaptics = true;

const IMPACTS: Record<HapticPair[0], ImpactFeedbackStyle> = {
  impactLight: ImpactFeedbackStyle.Light,
  impactMedium: ImpactFeedbackStyle.Medium,
  impactHeavy: ImpactFeedbackStyle.Heavy,
};

// A device without haptics rejects, which changes nothing for the customer.
const ignore = () => undefined;

/**
 * Returns at once without waiting for the haptic; the catch keeps a failure from surfacing as an
 * unhandled rejection.
 */
export function playHaptic(impact: HapticPair[0], _feedback: HapticPair[1]): void {
  impactAsync(IMPACTS[impact]).catch(ignore);
}

export const playSelection = (): Promise<void> => selectionAsync().catch(ignore);

const NOTIFICATIONS: Record<HapticNotification, NotificationFeedbackType> = {
  success: NotificationFeedbackType.Success,
  warning: NotificationFeedbackType.Warning,
  error: NotificationFeedbackType.Error,
};

export const playNotification = (type: HapticNotification): Promise<void> =>
  notificationAsync(NOTIFICATIONS[type]).catch(ignore);
