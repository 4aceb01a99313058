import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect } from 'react';
import { holdPresses } from './pressHold';

/** Holds presses when a screen or a sheet appears, and when the customer comes back to it. */
export function useArrival(): void {
  const navigation = use(NavigationContext);
  useLayoutEffect(() => {
    // A change of tabs leaves the same bar under the finger: there, only the way back to them counts.
    if (navigation?.getState()?.type === 'tab') {
      return navigation.getParent()?.addListener('focus', holdPresses);
    }
    if (navigation?.isFocused() !== false) holdPresses();
    return navigation?.addListener('focus', holdPresses);
  }, [navigation]);
}

/** Holds presses as something joins or leaves a row, which moves its neighbours under the finger. */
export function useHoldOnMove(names: readonly (string | null)[]): void {
  const navigation = use(NavigationContext);
  const row = names.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is the change that counts
  useLayoutEffect(() => {
    if (navigation?.isFocused() !== false) holdPresses();
  }, [navigation, row]);
}
