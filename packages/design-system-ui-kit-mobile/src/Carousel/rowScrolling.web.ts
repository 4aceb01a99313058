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

/** Browsers scroll under a finger but not under a mouse. */
export function useMouseDrag(
  row: RefObject<ScrollView | null>,
  onRelease: (travel: number) => void,
): void {
  const release = useEffectEvent(onRelease);

  useEffect(() => {
    const element: HTMLElement | undefined = row.current?.getScrollableNode();
    if (!element) return;
    const { style } = element;
    const mounted = new AbortController();
    const { signal } = mounted;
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

    element.addEventListener('pointerdown', onDown, { signal });
    element.addEventListener('scrollend', onScrollEnd, { signal });
    element.addEventListener('click', onClick, { signal, capture: true });
    element.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
    window.addEventListener('pointermove', onMove, { signal });
    window.addEventListener('pointerup', onUp, { signal });
    return () => mounted.abort();
  }, [row]);
}
