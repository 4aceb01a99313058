import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

const STEPS_BACK = ['GO_BACK', 'POP'];

interface Step {
  /** Money is under way, and this screen is what tells how it ends. */
  isBusy?: boolean;
  /** To the step before, which shares the screen. Without it, back leaves the screen. */
  onBack?: () => void;
}

/** What the system's back, the browser's and a swipe do in a step of a flow that is one screen. */
export function useStepBack({ isBusy = false, onBack }: Step): void {
  const navigation = useNavigation();
  const holdsBack = useEffectEvent((type: string) => {
    if (!STEPS_BACK.includes(type) || !(isBusy || onBack)) return false;
    if (!isBusy) onBack?.();
    return true;
  });
  useEffect(
    () =>
      navigation.addListener(
        'beforeRemove',
        (event) => holdsBack(event.data.action.type) && event.preventDefault(),
      ),
    [navigation],
  );
  const isHeld = isBusy || onBack !== undefined;
  // A swipe takes the screen away before anything is asked.
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isHeld });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation, isHeld]);
}
