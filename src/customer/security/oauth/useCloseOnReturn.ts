import type { RedirectResult } from '@frontend/security-mobile';
import { useEffect, useRef } from 'react';
import { AppState, type NativeEventSubscription } from 'react-native';

/** After a redirect that went through, closes the screen once the customer is back in the app. */
export function useCloseOnReturn(close: () => void) {
  const subscription = useRef<NativeEventSubscription>(undefined);
  useEffect(() => () => subscription.current?.remove(), []);

  return ({ type }: RedirectResult): Promise<void> | undefined => {
    if (type !== 'success') return undefined;
    subscription.current?.remove();
    return new Promise((resolve) => {
      subscription.current = AppState.addEventListener('change', (state) => {
        if (state !== 'active') return;
        subscription.current?.remove();
        close();
        resolve();
      });
    });
  };
}
