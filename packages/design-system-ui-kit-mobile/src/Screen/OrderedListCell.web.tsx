import { type RefObject, useEffect } from 'react';
import { View, type ViewProps } from 'react-native';

/** Moving elements is dear, and nobody reads a list while it scrolls. */
const REST_MS = 150;

const indexes = new WeakMap<Element, number>();
const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();

function putInOrder(list: Element): void {
  const cells = [...list.children].sort(
    (one, other) => (indexes.get(one) ?? 0) - (indexes.get(other) ?? 0),
  );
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

/**
 * The `CellRendererComponent` of a recycling list. Such a list holds its rows in any order, while
 * the Tab key and screen readers follow the document: this cell makes the two agree.
 */
export function OrderedListCell({
  index,
  ref,
  ...props
}: ViewProps & { index: number; ref: RefObject<View | null> }) {
  useEffect(() => {
    const cell = ref.current as unknown as Element | null;
    const list = cell?.parentElement;
    if (!cell || !list) return;
    indexes.set(cell, index);
    clearTimeout(timers.get(list));
    const timer = setTimeout(() => list.isConnected && putInOrder(list), REST_MS);
    timers.set(list, timer);
  }, [index, ref]);
  return <View {...props} ref={ref} />;
}
