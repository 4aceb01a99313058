import { type EventArg, type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatestCallback } from './useLatestCallback';

type Removal = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/**
 * Whether somebody leaves this very screen, by the system's back, the browser's, a swipe or a link.
 * A flow that closes whole names the stack around it, and a screen that leaves by itself is the source.
 */
export const isAimedHere = (
  { source, target }: NavigationAction,
  stack: { getState: () => { key: string } | undefined },
): boolean => (target === undefined ? source === undefined : target === stack.getState()?.key);

export const isStepBack = ({ type }: NavigationAction): boolean =>
  type === 'GO_BACK' || type === 'POP';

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
