/*
 * Ties haptic feedback to the user's stored preference: one hook reads and changes it, the other
 * hands out a function that plays feedback or does nothing.
 */
import {
  type HapticNotification,
  notificationAsync,
  selectionAsync,
  setHapticFeedbackEnabled,
} from '@frontend/design-system-ui-kit-mobile';
import { useDispatch, useSelector } from 'react-redux';
import { hapticsEnabledSelector, setHapticsEnabled } from '../../base/preferences';

export type HapticKind = 'selection' | HapticNotification;

export function useHapticFeedback() {
  const dispatch = useDispatch();
  return {
    areHapticsEnabled: useSelector(hapticsEnabledSelector),
    toggleHapticsEnabled(isEnabled: boolean) {
      // The kit has a switch of its own beside the preference in the store, so both are set
      // together.
      setHapticFeedbackEnabled(isEnabled);
      dispatch(setHapticsEnabled(isEnabled));
    },
  };
}

const play = (kind: HapticKind): void =>
  void (kind === 'selection' ? selectionAsync() : notificationAsync(kind));
/**
 * Has the signature of `play`, so callers need not ask whether haptics are on.
 */
const keepStill: typeof play = () => undefined;

export const useTriggerHapticFeedback = () =>
  useSelector(hapticsEnabledSelector) ? play : keepStill;
