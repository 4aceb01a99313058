import { onBackPress } from '@frontend/hooks';
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

const openOverlays: (() => void)[] = [];

/** As Escape does, which reaches the uppermost alone. */
export const dismissUppermost = () => openOverlays.at(-1)?.();

/** Called when the customer asks to leave what is open: the phone's or the browser's back, or Escape. */
export function useDismissRequest(onDismiss: () => void) {
  const navigation = use(NavigationContext);
  // The browser's back leaves a sheet that is a route as it leaves any other.
  const isRoute = navigation !== undefined;
  const dismiss = useEffectEvent(() => {
    // A sheet that is a route may have others above it.
    if (navigation?.isFocused() !== false) onDismiss();
  });
  useEffect(() => {
    const request = () => dismiss();
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Escape' && openOverlays.at(-1) === request) {
        event.stopImmediatePropagation();
        request();
      }
    };
    const takeBack = () => {
      request();
      return true;
    };
    openOverlays.push(request);
    document.addEventListener('keydown', onKeyDown);
    const ignoreBack = isRoute ? undefined : onBackPress(takeBack);
    return () => {
      openOverlays.splice(openOverlays.indexOf(request), 1);
      document.removeEventListener('keydown', onKeyDown);
      ignoreBack?.();
    };
  }, [isRoute]);
}
