/*
 * Listens on the whole document for keys and pasted text, since a keypad has no field that could
 * hold the focus. Each event is first checked against its target and against what is in front, and
 * only then handed to the owner's callback.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

const isShown = (element: Element) => !element.closest('[aria-hidden="true"]');

/** Screens further down the stack stay mounted, with their sheets, and so does what a dialog covers. */
function isInFront(keypad: HTMLElement): boolean {
  // The last visible dialog in document order counts as the uppermost. Without one, being visible
  // is enough for the keypad.
  const dialog = [...document.querySelectorAll('[aria-modal="true"]')].findLast(isShown);
  return isShown(keypad) && (dialog?.contains(keypad) ?? true);
}

const isIn = ({ target }: Event, selector: string) =>
  target instanceof Element && target.matches(selector);

const FIELD = 'input, textarea';
/** Enter presses these by itself. */
const CONTROL = 'a, button, [tabindex="0"]';

export function useTypedKeys(
  keypad: RefObject<View | null>,
  onKey: (key: string) => boolean,
  onPaste?: (text: string) => void,
): void {
  // Calls the handler of the latest render, so the listeners need not be attached anew when it
  // changes.
  const takeKey = useEffectEvent(onKey);
  const takeText = useEffectEvent((text: string) => onPaste?.(text));
  useEffect(() => {
    const element: unknown = keypad.current;
    if (!(element instanceof HTMLElement)) return;
    const onKeyDown = (event: KeyboardEvent) => {
      const { altKey, ctrlKey, metaKey, defaultPrevented, key } = event;
      if (altKey || ctrlKey || metaKey || defaultPrevented || isIn(event, FIELD)) return;
      if (key === 'Enter' && isIn(event, CONTROL)) return;
      // The order matters: `takeKey` already acts on the key, so it must not run for a covered
      // keypad. If it returns false, the browser handles the key as usual.
      if (!isInFront(element) || !takeKey(key)) return;
      event.preventDefault();
      // Or the Enter that ends the typing would press whatever was clicked before it.
      if (event.target instanceof HTMLElement) event.target.blur();
    };
    const onPasted = (event: ClipboardEvent) => {
      if (isIn(event, FIELD) || !isInFront(element)) return;
      takeText(event.clipboardData?.getData('text') ?? '');
    };
    document.addEventListener('keydown', onKeyDown);
    document.addEventListener('paste', onPasted);
    return () => {
      document.removeEventListener('keydown', onKeyDown);
      document.removeEventListener('paste', onPasted);
    };
  }, [keypad]);
}
