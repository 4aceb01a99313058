import { useSyncExternalStore } from 'react';

/** A smaller difference is the browser's own bars. */
const SMALLEST_KEYBOARD = 120;

/** A phone's browser lays its keyboard over the page and says so only through the visual viewport. */
function readKeyboardHeight(): number {
  const viewport = window.visualViewport;
  const covered = viewport ? window.innerHeight - viewport.height * viewport.scale : 0;
  return covered > SMALLEST_KEYBOARD ? Math.round(covered) : 0;
}

function subscribe(listener: () => void) {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}

export const useKeyboardHeight = (): number =>
  useSyncExternalStore(subscribe, readKeyboardHeight, readKeyboardHeight);
