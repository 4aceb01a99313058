import { isRightToLeft } from '@frontend/design-system-core';
import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ScrollView } from 'react-native';

/** Browsers count from the start of a right-to-left row, downwards. */
export function mirrorOffset(offset: number): number {
  'worklet';
  return -offset;
}

export const snapStyles = (padding: number) => ({
  row: { scrollSnapType: 'x mandatory', scrollPaddingInline: padding, outlineOffset: -2 },
  page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' },
});

const SLOP = 8;

/**
 * Browsers scroll under a finger but not under a mouse, and let a row snap back from what the keyboard
 * has reached in it.
 */
export function useMouseDrag(
  row: RefObject<ScrollView | null>,
  onRelease: (travel: number) => void,
): void {
  const release = useEffectEvent(onRelease);

  useEffect(() => {
    const element: HTMLElement | undefined = row.current?.getScrollableNode();
    if (!element) return;
    const { style } = element;
    let press: { x: number; scrollLeft: number } | undefined;
    let hasDragged = false;

    const onDown = ({ pointerType, button, clientX }: PointerEvent) => {
      hasDragged = false;
      if (pointerType === 'mouse' && button === 0) {
        press = { x: clientX, scrollLeft: element.scrollLeft };
      }
    };
    const onMove = ({ clientX }: PointerEvent) => {
      if (!press || (!hasDragged && Math.abs(clientX - press.x) < SLOP)) return;
      hasDragged = true;
      style.scrollSnapType = 'none';
      getSelection()?.removeAllRanges();
      element.scrollLeft = press.scrollLeft + press.x - clientX;
    };
    const onUp = ({ clientX }: PointerEvent) => {
      if (press && hasDragged) release((press.x - clientX) * (isRightToLeft() ? -1 : 1));
      press = undefined;
    };
    // Snapping returns only once the row has glided into place, or it would jump there.
    const onScrollEnd = () => {
      if (!press) style.scrollSnapType = 'x mandatory';
    };
    // The end of a drag is no press on the page under the mouse. A click by key has no count.
    const onClick = (event: MouseEvent) => {
      if (hasDragged && event.detail > 0) event.stopPropagation();
    };

    const onFocusIn = ({ target }: FocusEvent) => {
      if (!(target instanceof HTMLElement) || !target.matches(':focus-visible')) return;
      const [inner, outer] = [target.getBoundingClientRect(), element.getBoundingClientRect()];
      const isInSight = inner.left >= outer.left && inner.right <= outer.right;
      if (!isInSight) target.scrollIntoView({ block: 'nearest', inline: 'center' });
    };

    const removers = [
      listen(element, 'focusin', onFocusIn),
      listen(element, 'pointerdown', onDown),
      listen(element, 'scrollend', onScrollEnd),
      listen(element, 'click', onClick, true),
      listen(element, 'dragstart', (event) => event.preventDefault()),
      listen(window, 'pointermove', onMove),
      listen(window, 'pointerup', onUp),
    ];
    return () => {
      for (const remove of removers) remove();
    };
  }, [row]);
}

/** Not by an abort signal: under Jest that is Node's, which the document refuses. */
function listen<Type extends keyof HTMLElementEventMap>(
  target: EventTarget,
  type: Type,
  listener: (event: HTMLElementEventMap[Type]) => void,
  capture = false,
) {
  target.addEventListener(type, listener as EventListener, capture);
  return () => target.removeEventListener(type, listener as EventListener, capture);
}
