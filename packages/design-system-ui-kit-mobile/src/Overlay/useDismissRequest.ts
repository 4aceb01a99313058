import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Called when the customer asks to leave what is open: the phone's back button, or Escape. */
export function useDismissRequest(onDismiss: () => void) {
  const navigation = use(NavigationContext);
  const dismiss = useEffectEvent(() => {
    // A sheet that is a route may have others above it.
    if (navigation?.isFocused() === false) return false;
    onDismiss();
    return true;
  });
  useEffect(() => {
    // The phone asks the latest subscriber first, and no other once one answers true.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => dismiss());
    return () => subscription.remove();
  }, []);
}
