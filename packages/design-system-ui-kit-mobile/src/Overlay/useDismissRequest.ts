import { onBackPress } from '@frontend/hooks';
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** For a press beside the app, which only a browser's page has room for. */
export const dismissUppermost = (): void => undefined;

/** Called when the customer asks to leave what is open: the phone's back button, or Escape. */
export function useDismissRequest(onDismiss: () => void) {
  const navigation = use(NavigationContext);
  const dismiss = useEffectEvent(() => {
    // A sheet that is a route may have others above it.
    if (navigation?.isFocused() === false) return false;
    onDismiss();
    return true;
  });
  useEffect(() => onBackPress(() => dismiss()), []);
}
