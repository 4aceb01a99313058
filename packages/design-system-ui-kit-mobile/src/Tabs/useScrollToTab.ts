import { type RefObject, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';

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

  const scrollTo = (id: string | undefined, animated: boolean) => {
    const tab = id === undefined ? undefined : layouts.current.get(id);
    if (!tab || rowWidth.current === 0) return;
    row.current?.scrollTo({ x: Math.max(0, tab.x - (rowWidth.current - tab.width) / 2), animated });
  };
  const scrollToSelected = (animated: boolean) => scrollTo(selectedTabId, animated);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new selection moves the row.
  useEffect(() => {
    if (shouldFollowSelection) scrollToSelected(true);
  }, [selectedTabId]);

  return {
    onRowLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      rowWidth.current = nativeEvent.layout.width;
      if (shouldFollowLayout) scrollToSelected(false);
    },
    onTabLayout: (id: string, { nativeEvent }: LayoutChangeEvent) => {
      layouts.current.set(id, nativeEvent.layout);
      if (shouldFollowLayout && id === selectedTabId) scrollToSelected(false);
    },
  };
}
