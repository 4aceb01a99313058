/*
 * Renders a fallback until the screen around it first gets the focus, then its content for as long
 * as it stays mounted. The wrapper function does the same for a whole component.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useCallback, useState } from 'react';

interface DelayRenderProps {
  children: ReactNode | (() => ReactNode);
  fallback?: ReactNode;
}

/** Spares a screen that is mounted out of sight the work, until somebody first looks at it. */
export function DelayRenderUntilFocused({ children, fallback = null }: DelayRenderProps) {
  const [isShown, setIsShown] = useState(false);
  // The callback must stay the same between renders, or the effect would run again after each.
  // Nothing resets the state on blur.
  useFocusEffect(useCallback(() => setIsShown(true), []));
  if (!isShown) return fallback;
  return typeof children === 'function' ? children() : children;
}

export const withDelayRenderUntilFocused =
  <Props extends object>(
    Component: ComponentType<Props>,
    { fallback }: Pick<DelayRenderProps, 'fallback'> = {},
  ) =>
  (props: Props) => (
    <DelayRenderUntilFocused fallback={fallback}>
      <Component {...props} />
    </DelayRenderUntilFocused>
  );
