/*
 * Collects heights from layout events and works out from them how tall the chosen tab has to be.
 * The page passes the handlers to its header, footer, tab bar and tabs; each report updates state
 * and so the result.
 */
import { useAppDimensions } from '@frontend/design-system-core';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { TabId } from './TabFrame';

export type TabContentHeight = ReturnType<typeof useTabContentHeight>;

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** A short tab fills what is visible, so that choosing it doesn't make the page jump. */
export function useTabContentHeight({ tab }: { tab: TabId }) {
  const { height: windowHeight } = useAppDimensions();
  const [topHeight, setTopHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const [tabHeaderHeight, setTabHeaderHeight] = useState(0);
  const [contentHeights, setContentHeights] = useState<Partial<Record<TabId, number>>>({});
  // With a window of 800, a top of 100, a footer of 80 and a tab bar of 50, 520 remain: a tab of
  // 300 is stretched to 520, one of 700 keeps its 700.
  const visible = windowHeight - topHeight - footerHeight - 2 * tabHeaderHeight;

  // The overview gets no fixed height. A tab that hasn't been measured counts as 0 and so gets the
  // visible height.
  return {
    tabHeaderHeight,
    tabHeight: tab === 'overview' ? undefined : Math.max(contentHeights[tab] ?? 0, visible),
    onHeaderLayout(event: LayoutChangeEvent) {
      const height = heightOf(event);
      // The first height other than 0 stays; later changes of the header don't move the result.
      setTopHeight((first) => first || height);
    },
    onFooterLayout: (event: LayoutChangeEvent) => setFooterHeight(heightOf(event)),
    onTabHeaderLayout: (event: LayoutChangeEvent) => setTabHeaderHeight(heightOf(event)),
    // Returning the same object for an unchanged height lets React skip the update, so repeated
    // layout events don't cause renders.
    onTabLayout: (height: number, id: TabId) =>
      setContentHeights((known) => (known[id] === height ? known : { ...known, [id]: height })),
  };
}
