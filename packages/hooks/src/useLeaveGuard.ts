import { type EventArg, type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatestCallback } from './useLatestCallback';

type Removal = EventArg<'beforeRemove', true, { action: NavigationAction }>;

export const isStepBack = ({ type }: NavigationAction): boolean =>
  type === 'GO_BACK' || type === 'POP';

/**
 * Whether somebody leaves this very screen, by the system's back, the browser's, a swipe or a link.
 * What the app does by itself names its source, as a screen's `navigation` and `closeFlow` do. So does a
 * swipe, which is a step back in the screen's own stack.
 */
export const isAimedHere = (
  action: NavigationAction,
  stack: { getState: () => { key: string } | undefined },
): boolean =>
  action.source === undefined || (isStepBack(action) && action.target === stack.getState()?.key);

interface Guard {
  /** Money is under way, and this screen is what tells how it ends: nobody leaves. */
  isBusy?: boolean;
  /** What a way back does in place of leaving. */
  onBack?: () => void;
}

/** The screen's own buttons still leave it, so they are not offered while it is busy. */
export function useLeaveGuard({ isBusy = false, onBack }: Guard): void {
  const navigation = useNavigation();
  const guard = useLatestCallback((event: Removal) => {
    const { action } = event.data;
    if (!isAimedHere(action, navigation)) return;
    const goBack = isStepBack(action) ? onBack : undefined;
    if (isBusy || goBack) event.preventDefault();
    goBack?.();
  });
  useEffect(() => navigation.addListener('beforeRemove', guard), [navigation, guard]);
  const isHeld = isBusy || onBack !== undefined;
  // A swipe takes the screen away before anything is asked.
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isHeld });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation, isHeld]);
}
