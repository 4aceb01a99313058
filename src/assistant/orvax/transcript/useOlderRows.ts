import { type RefObject, useRef, useState } from 'react';
import type { NativeScrollEvent, ScrollView } from 'react-native';
import { keepsPlaceByItself } from './keepsPlace';

/** How many rows are drawn at first, and how many more each time the customer nears the top. */
const PAGE = 40;
const NEAR_TOP = 1200;

/** Draws only the end of a long conversation, until the customer scrolls up in it. */
export function useOlderRows(count: number, scroller: RefObject<ScrollView | null>) {
  const [from, setFrom] = useState(() => Math.max(0, count - PAGE));
  const before = useRef<{ offset: number; height: number }>(undefined);

  function showOlder({ contentOffset, contentSize }: NativeScrollEvent) {
    if (from === 0 || contentOffset.y > NEAR_TOP) return;
    // At the very top, browsers would show the new rows instead of those in view.
    const offset = Math.max(1, contentOffset.y);
    if (offset !== contentOffset.y) scroller.current?.scrollTo({ y: offset, animated: false });
    before.current = { offset, height: contentSize.height };
    setFrom(Math.max(0, from - PAGE));
  }

  function keepPlace(height: number) {
    const last = before.current;
    before.current = undefined;
    if (!last || keepsPlaceByItself) return;
    scroller.current?.scrollTo({ y: last.offset + height - last.height, animated: false });
  }

  return { from, showOlder, keepPlace };
}
