import { useEffect, useEffectEvent } from 'react';

const openOverlays: (() => void)[] = [];

/** Called when the customer asks to leave what is open: the phone's back button, or Escape. */
export function useDismissRequest(onDismiss: () => void) {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    const request = () => dismiss();
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Escape' && openOverlays.at(-1) === request) {
        event.stopImmediatePropagation();
        request();
      }
    };
    openOverlays.push(request);
    document.addEventListener('keydown', onKeyDown);
    return () => {
      openOverlays.splice(openOverlays.indexOf(request), 1);
      document.removeEventListener('keydown', onKeyDown);
    };
  }, []);
}
