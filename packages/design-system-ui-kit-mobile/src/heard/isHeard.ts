import { createContext, use } from 'react';
import type { AccessibilityProps } from 'react-native';

type LiveProps = Pick<
  AccessibilityProps,
  'accessibilityLiveRegion' | 'accessibilityRole' | 'aria-live' | 'role'
>;

/** Whether a screen reader reads an element out by itself, as it appears and as it changes. */
export function isHeard(props: LiveProps): boolean {
  const live = props['aria-live'] ?? props.accessibilityLiveRegion;
  if (live) return live !== 'off' && live !== 'none';
  return props.accessibilityRole === 'alert' || props.role === 'alert';
}

/** Looks again at what the element around a text says. Only iOS has to be told that it changed. */
export const HeardAround = createContext<(() => void) | undefined>(undefined);

export const useIsTextHeard = (props: LiveProps): boolean =>
  use(HeardAround) !== undefined || isHeard(props);
