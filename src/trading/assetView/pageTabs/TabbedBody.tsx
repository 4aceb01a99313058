/*
 * Draws a scrolling body whose tab bar seems to stay under the header. There are really two bars:
 * one scrolls with the content and fades, and the other is mounted in a fixed dock once the first
 * has an opacity of 0. A single derived value, worked out from the scroll offset and the measured
 * heights, drives both, and React state follows only when the bars change over.
 */
import {
  Divider,
  Layout,
  Screen,
  ScreenScrollableContext,
  Tabs,
  useNavBarHeight,
  useScreenBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, type RefObject, use, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '../texts';
import { getDocking } from './docking';
import type { TabId } from './TabFrame';
import type { TabContentHeight } from './useTabContentHeight';

interface AssetViewTabsProps {
  visibleTabs: readonly TabId[];
  selectedTab: TabId;
  onTabSelect: (tab: TabId) => void;
}

function AssetViewTabs({ visibleTabs, selectedTab, onTabSelect }: AssetViewTabsProps) {
  const { t } = useTranslation();
  return (
    <Layout spacingHorizontal={5} spacingVertical={2}>
      <Tabs
        scrollEnabled={false}
        selectedTabId={selectedTab}
        size="sm"
        tabs={visibleTabs.map((id) => ({ id, label: t(`ASSET_DETAIL.TABS.${id}`) }))}
        onChange={onTabSelect}
      />
    </Layout>
  );
}

interface TabbedBodyProps extends AssetViewTabsProps {
  /** What stands above the tab bar. */
  top: ReactNode;
  heights: TabContentHeight;
  listRef: RefObject<ScrollView | null>;
  children: ReactNode;
}

/** The scrolling body of a scrollable screen, with a tab bar that docks under the screen's header. */
export function TabbedBody({ top, heights, listRef, children, ...tabs }: TabbedBodyProps) {
  const scrollY = use(ScreenScrollableContext)?.scrollOffset;
  const backgroundColor = useScreenBackgroundColor({ tone: 'primary' });
  const headerHeight = useNavBarHeight();
  // A browser tells a view of its size only, so the bar's place is taken from what is above it.
  const [topHeight, setTopHeight] = useState(0);
  const [isDocked, setIsDocked] = useState(false);
  const { tabHeaderHeight } = heights;
  // With a single tab there is nothing to choose, so neither bar is drawn.
  const hasTabs = tabs.visibleTabs.length > 1;

  // With a header of 50, a top of 300 puts the bar at 350. A top of 30 would put it at 80, so the
  // lower limit of 2 × 50 + 1 = 101 is used. Without a scroll context the offset counts as 0.
  const docking = useDerivedValue(() => {
    // A bar near the top would dock before anything has been scrolled.
    const tabY = Math.max(headerHeight + topHeight, 2 * headerHeight + 1);
    return getDocking(scrollY?.get() ?? 0, { tabY, headerHeight, tabHeaderHeight });
  });
  // The reaction runs on the UI thread, so the setter has to be scheduled over to React's. Passing
  // on only changes spares a render for each frame of scrolling.
  useAnimatedReaction(
    () => docking.get().opacity === 0,
    (now, before) => now !== before && scheduleOnRN(setIsDocked, now),
  );
  const givingWay = useAnimatedStyle(() => ({ opacity: docking.get().opacity }));
  const dock = useAnimatedStyle(() => ({ height: docking.get().height }));
  const edge = useAnimatedStyle(() => ({ opacity: docking.get().hidesBackground ? 0 : 1 }));

  // The jump goes to the end of what stands above the bar, so a tab chosen far down the page opens
  // at its start and not at the old tab's offset. The bar in the content doesn't need this and
  // calls onTabSelect directly.
  function selectFromDock(tab: TabId) {
    tabs.onTabSelect(tab);
    listRef.current?.scrollTo({ y: topHeight, animated: false });
  }

  // While docked, the bar in the content is hidden from screen readers, which would otherwise meet
  // two. The minHeight keeps a short tab's body at least that tall, so the page can still scroll
  // that far. In the dock, onTabSelect must follow the spread to replace the one in tabs.
  return (
    <>
      <Screen.ScrollView ref={listRef}>
        <View
          onLayout={(event) => {
            heights.onHeaderLayout(event);
            setTopHeight(event.nativeEvent.layout.height);
          }}
        >
          {top}
        </View>
        {hasTabs && (
          <Animated.View
            aria-hidden={isDocked}
            style={givingWay}
            onLayout={heights.onTabHeaderLayout}
          >
            <AssetViewTabs {...tabs} />
          </Animated.View>
        )}
        <View style={{ minHeight: heights.tabHeight }}>{children}</View>
      </Screen.ScrollView>
      {hasTabs && (
        <Animated.View style={[styles.dock, { backgroundColor }, dock]}>
          {isDocked && <AssetViewTabs {...tabs} onTabSelect={selectFromDock} />}
          <Animated.View style={edge}>
            <Divider />
          </Animated.View>
        </Animated.View>
      )}
    </>
  );
}

/**
 * The contents sit at the dock's lower edge, so they move with its animated height while its top
 * stays put.
 */
const styles = StyleSheet.create({
  dock: { position: 'absolute', top: 0, left: 0, right: 0, justifyContent: 'flex-end' },
});
