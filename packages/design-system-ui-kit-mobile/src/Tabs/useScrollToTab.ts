/*
 * Collects the widths of the row and its content and the place of each tab from layout events, and
 * scrolls to the selected tab once enough is known. The measures live in refs, so a new one
 * renders nothing again.
 */
import { isRightToLeft } from '@frontend/design-system-core';
import { type RefObject, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';
import { mirrorOffset } from '../Carousel/rowScrolling';
import { clamp } from '../primitives';

/** Keeps the selected tab in the middle of a row that is wider than the screen. */
export function useScrollToTab(
  row: RefObject<ScrollView | null>,
  {
    selectedTabId,
    onLayout: shouldFollowLayout,
    onSelect: shouldFollowSelection,
  }: { selectedTabId: string | undefined; onLayout: boolean; onSelect: boolean },
) {
  const layouts = useRef(new Map<string, LayoutRectangle>());
  const rowWidth = useRef(0);
  const contentWidth = useRef(0);

  const scrollToSelected = (animated: boolean) => {
    const tab = selectedTabId === undefined ? undefined : layouts.current.get(selectedTabId);
    // Events come in no fixed order; an early call ends here and a later event tries again.
    if (!tab || rowWidth.current === 0) return;
    const maxOffset = Math.max(0, contentWidth.current - rowWidth.current);
    // With a row of 300, content of 500 and a tab of 80 at 220, this is 220 - 110 = 110. A tab at
    // 0 would give -110 and is held at 0.
    const fromLeft = clamp(tab.x - (rowWidth.current - tab.width) / 2, 0, maxOffset);
    const x = isRightToLeft() ? mirrorOffset(maxOffset - fromLeft, maxOffset) : fromLeft;
    row.current?.scrollTo({ x, animated });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new selection moves the row.
  useEffect(() => {
    // Animated, unlike the jumps that follow a layout.
    if (shouldFollowSelection) scrollToSelected(true);
  }, [selectedTabId]);

  return {
    onRowLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      rowWidth.current = nativeEvent.layout.width;
      if (shouldFollowLayout) scrollToSelected(false);
    },
    onContentSizeChange: (width: number) => {
      contentWidth.current = width;
      if (shouldFollowLayout) scrollToSelected(false);
    },
    onTabLayout: (id: string, { nativeEvent }: LayoutChangeEvent) => {
      layouts.current.set(id, nativeEvent.layout);
      if (shouldFollowLayout && id === selectedTabId) scrollToSelected(false);
    },
  };
}
