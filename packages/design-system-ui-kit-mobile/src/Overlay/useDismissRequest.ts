import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Called when the customer asks to leave what is open: the phone's back button, or Escape. */
export function useDismissRequest(onDismiss: () => void) {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    // The phone asks the latest subscriber first, and no other once one answers true.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      dismiss();
      return true;
    });
    return () => subscription.remove();
  }, []);
}
