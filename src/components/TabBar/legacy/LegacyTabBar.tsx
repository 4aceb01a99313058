/*
 * Draws the tab bar along the screen's lower edge, over the content. The navigator's state goes
 * through useTabs, which yields each tab's label, icon, focus and press handler; LegacyTab only
 * renders them. The trade buttons stand above the tabs, outside the tab list.
 */
import { Foundation, ICON_SIZE, useTextColor } from '@frontend/design-system-core';
import {
  Text,
  Touchable,
  useContainerBackgroundColor,
  useDividerStyle,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOptionalRoute } from '../../../navigation';
import { type Tab, type TabsProps, tabProps, useTabs } from '../useTabs';
import { TAB_BAR_HEIGHT } from './measures';
import { TabBarCTAButtons } from './TabBarCTAButtons';

/**
 * A component of its own because it calls a hook for its colour: called in the bar's loop, the
 * number of hooks would change with the number of tabs.
 */
function LegacyTab({ tab }: { tab: Tab }) {
  const tone = tab.isFocused ? 'primary' : 'neutral';
  return (
    <Touchable {...tabProps(tab)} style={styles.tab}>
      <tab.Icon color={useTextColor({ tone })} size={ICON_SIZE.md} />
      <Text numberOfLines={1} tone={tone} type="caption1">
        {tab.label}
      </Text>
    </Touchable>
  );
}

export function LegacyTabBar({ state, navigation }: TabsProps) {
  const tabs = useTabs({ state, navigation });
  // Without a way to open this route, the buttons are left out altogether.
  const openTrade = useOptionalRoute('Trade');
  // The inset is padding around tabs of a fixed height, so it makes the bar taller instead of
  // squeezing them.
  const surface = {
    backgroundColor: useContainerBackgroundColor(),
    borderColor: useDividerStyle().backgroundColor,
    paddingBottom: useSafeAreaInsets().bottom,
  };
  return (
    <View style={styles.bar} testID="LegacyTabBar">
      {openTrade && <TabBarCTAButtons state={state} onTrade={openTrade} />}
      <View role="tablist" style={[styles.tabs, surface]}>
        {tabs.map((tab) => (
          <LegacyTab key={tab.key} tab={tab} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  tabs: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  tab: {
    flex: 1,
    height: TAB_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Foundation.spacing[1],
  },
});
