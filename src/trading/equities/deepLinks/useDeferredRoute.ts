import { useVisibleEffect } from '@frontend/hooks';
import { useRef } from 'react';
import { useCloseThen } from '../../../base/navigation';

/** For a screen that a link lands on: it gives way to its target once, when that is known. */
export function useDeferredRoute(isLoading: boolean, openTarget: () => void): void {
  const closeThen = useCloseThen();
  const isDone = useRef(false);
  useVisibleEffect(() => {
    if (isLoading || isDone.current) return;
    isDone.current = true;
    closeThen(openTarget);
  }, [isLoading, openTarget]);
}
