import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

/** Screens further down the stack stay mounted, and so does what a dialog covers. */
function isInFront(keypad: HTMLElement): boolean {
  const dialog = [...document.querySelectorAll('[aria-modal="true"]')].at(-1);
  return !keypad.closest('[aria-hidden="true"]') && (dialog?.contains(keypad) ?? true);
}

export function useTypedKeys(
  keypad: RefObject<View | null>,
  onKey: (key: string) => boolean,
): void {
  const takeKey = useEffectEvent(onKey);
  useEffect(() => {
    const element: unknown = keypad.current;
    if (!(element instanceof HTMLElement)) return;
    const onKeyDown = (event: KeyboardEvent) => {
      const { altKey, ctrlKey, metaKey, defaultPrevented, target } = event;
      const isInField = target instanceof Element && target.matches('input, textarea');
      if (altKey || ctrlKey || metaKey || defaultPrevented || isInField) return;
      if (isInFront(element) && takeKey(event.key)) event.preventDefault();
    };
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [keypad]);
}
