import { PanelGestureContext } from '@frontend/design-system-ui-kit-mobile';
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * In a stack within another one. Where its current screen can't be swiped away, an iPhone would
 * give the swipe to the outer stack, and that would take the whole flow away.
 */
export function HoldFlow({ isHeld }: { isHeld: boolean }) {
  const outer = use(NavigationContext);
  const isFlowFree = use(PanelGestureContext);
  const isFree = useEffectEvent(() => isFlowFree);
  useEffect(() => {
    if (!isHeld || !outer || !isFree()) return;
    outer.setOptions({ gestureEnabled: false });
    return () => outer.setOptions({ gestureEnabled: true });
  }, [isHeld, outer]);
  return null;
}
