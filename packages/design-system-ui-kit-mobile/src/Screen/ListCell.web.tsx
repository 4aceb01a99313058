import { useLatestCallback } from '@frontend/hooks';
import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { ignoreGoneRow } from './ignoreGoneRow';

/** Moving elements is dear, and nobody reads a list while it scrolls. */
const REST_MS = 150;

const indexes = new WeakMap<Element, number>();
const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();

function putInOrder(list: Element): void {
  const cells = [...list.children].sort(
    (one, other) => (indexes.get(one) ?? 0) - (indexes.get(other) ?? 0),
  );
  if (cells.length === 0) return;
  // An element that is moved loses the focus, so the others move around that one.
  const fixed = Math.max(
    cells.findIndex((cell) => cell.contains(document.activeElement)),
    0,
  );
  cells.slice(0, fixed + 1).reduceRight((next, cell) => {
    if (cell.nextElementSibling !== next) next.before(cell);
    return cell;
  });
  cells.slice(fixed).reduce((previous, cell) => {
    if (cell.previousElementSibling !== previous) previous.after(cell);
    return cell;
  });
}

const elementOf = (view: RefObject<View | null>) => view.current as unknown as HTMLElement | null;

/** All that the list reads of a cell. */
interface Measured {
  readonly clientWidth: number;
  readonly clientHeight: number;
}

/** Of a row that nobody has seen yet. At no height, all rows of a long list would fit in, and be drawn. */
const LIKELY_HEIGHT = 50;

/**
 * Behind another screen every cell measures nothing. The list would take that for its rows' usual
 * height, end up a trace below 0, and show none of the rows that it gets later.
 */
function measureWhileShown(findCell: () => HTMLElement | null): Measured {
  const last = { clientWidth: 0, clientHeight: LIKELY_HEIGHT };
  const read = (side: keyof Measured) => {
    const cell = findCell();
    if (cell?.clientWidth) last[side] = cell[side];
    return last[side];
  };
  return {
    get clientWidth() {
      return read('clientWidth');
    },
    get clientHeight() {
      return read('clientHeight');
    },
  };
}

/**
 * A view's own `onLayout` also finds its place on the page, which is dear where most rows that
 * scroll past change a cell's size.
 */
function useSizeReport(view: RefObject<View | null>, onLayout: ViewProps['onLayout']) {
  const report = useLatestCallback(ignoreGoneRow(onLayout));
  useEffect(() => {
    const cell = elementOf(view);
    if (!cell) return;
    const observer = new ResizeObserver(() => {
      const layout = { x: 0, y: 0, width: cell.clientWidth, height: cell.clientHeight };
      report({ nativeEvent: { layout } } as LayoutChangeEvent);
    });
    observer.observe(cell);
    return () => observer.disconnect();
  }, [view, report]);
}

/**
 * A row of a recycling list. Such a list holds its rows in any order, while the Tab key and screen
 * readers follow the document: this cell makes the two agree.
 */
export function ListCell({
  index,
  onLayout,
  ref,
  ...props
}: ViewProps & { index: number; ref: Ref<Measured> }) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => measureWhileShown(() => elementOf(view)), []);
  useSizeReport(view, onLayout);
  useEffect(() => {
    const cell = elementOf(view);
    const list = cell?.parentElement;
    if (!cell || !list) return;
    indexes.set(cell, index);
    clearTimeout(timers.get(list));
    const timer = setTimeout(() => list.isConnected && putInOrder(list), REST_MS);
    timers.set(list, timer);
  }, [index]);
  return <View {...props} ref={view} />;
}
