/*
 * Moves the keyboard focus into a frame on mount, wraps Tab at its two ends, and on cleanup gives
 * the focus back to the element that had it before.
 */
import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])';

/** Keeps the keyboard inside an open dialog, and gives the focus back when it closes. */
export function useFocusTrap(frame: RefObject<View | null>) {
  useEffect(() => {
    const element = frame.current as unknown as HTMLElement | null;
    if (!element) return;
    const before = document.activeElement;
    // Focus that is already inside, such as on a field that took it on mount, stays where it is.
    if (!element.contains(before)) element.focus({ preventScroll: true });

    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      // Read anew at each Tab, since the content can change while the dialog is open.
      const inside = [...element.querySelectorAll<HTMLElement>(FOCUSABLE)];
      const [first, last] = [inside.at(0), inside.at(-1)];
      const { activeElement } = document;
      // The frame itself counts as the start: it may hold the focus right after opening, and
      // Shift+Tab from there would step outside.
      const isLeaving = event.shiftKey
        ? activeElement === first || activeElement === element
        : activeElement === last;
      if (!isLeaving) return;
      event.preventDefault();
      (event.shiftKey ? last : first)?.focus();
    };
    element.addEventListener('keydown', onKeyDown);
    return () => {
      element.removeEventListener('keydown', onKeyDown);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [frame]);
}
