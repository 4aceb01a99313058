const canScroll = (element: Element): boolean =>
  element.scrollHeight > element.clientHeight + 1 &&
  /auto|scroll/.test(getComputedStyle(element).overflowY);

/** What the browser itself scrolls when the wheel is turned over this element. */
export function findScroller(over: Element | null): Element | undefined {
  for (let element = over; element; element = element.parentElement) {
    if (canScroll(element)) return element;
  }
  return undefined;
}

const LINES = Array.from({ length: 9 }, (_, place) => (place + 1) / 10);

/** The largest that can be seen: a sheet's, where one is open, and else the screen's. */
export function findMainScroller(column: Element): Element | undefined {
  const { left, width, height } = column.getBoundingClientRect();
  return LINES.flatMap(
    (line) => findScroller(document.elementFromPoint(left + width / 2, height * line)) ?? [],
  ).sort((one, other) => other.clientHeight - one.clientHeight)[0];
}
