/*
 * Draws the older bar, which is fixed to the lower edge of the screen: a row of labelled tabs,
 * with a way to trade either above it or in its middle. The tabs come from useTabs, which also
 * decides what a press does, and TabRow lays them out around the middle button. The selling and
 * buying buttons load later, so the row can appear without them.
 */
import { deferComponent } from '@frontend/app-core';
import { Foundation, useIsNarrow } from '@frontend/design-system-core';
import { Transfer } from '@frontend/design-system-icons';
import {
  CircleIcon,
  Touchable,
  useContainerBackgroundColor,
  useDividerStyle,
  useTakesBottom,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRootNavigation } from '../../../base/navigation';
import { waitForIdle } from '../../../base/platform';
import { TAB_BAR_HEIGHT, useHasCTAButtons } from '../../../components/TabBar';

import { useTranslation } from '../../../components/texts';
import { TabIcon } from '../TabIcon';
import { TabLabel } from '../TabLabel';
import { TabRow } from '../TabRow';
import { type Tab, type TabsProps, tabProps, useTabs } from '../useTabs';

// They bring the checks of a trade with them, which must not hold up the first screen.
const TabBarCTAButtons = deferComponent(
  () => waitForIdle().then(() => import('./TabBarCTAButtons')),
  (module) => module.TabBarCTAButtons,
);

/**
 * The role, label, selected state and press handler come from tabProps, so both bars behave alike
 * for screen readers.
 */
const LegacyTab = ({ tab }: { tab: Tab }) => (
  <Touchable {...tabProps(tab)} style={[styles.tab, useIsNarrow() && styles.narrow]}>
    <TabIcon focused={tab.isFocused} icon={tab.Icon} />
    <TabLabel focused={tab.isFocused} name={tab.name} />
  </Touchable>
);

/**
 * It shows an icon without text, so the accessibility label is its sole name.
 */
function TradeButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Touchable accessibilityLabel={t('TAB_BAR.TRADE')} onPress={onPress} style={styles.tab}>
      <CircleIcon emphasis="high" icon={Transfer} size="lg" tone="brand" />
    </Touchable>
  );
}

export function LegacyTabBar({ state, navigation }: TabsProps) {
  // The key does more than serve React: TabRow reads it from the elements and hands it to its
  // RowShield.
  const tabs = useTabs({ state, navigation }).map((tab) => <LegacyTab key={tab.key} tab={tab} />);
  const root = useRootNavigation();
  // Decides between the two ways to trade. With the buttons above, the row gets no middle button
  // and its tabs close the gap.
  const hasCTAButtons = useHasCTAButtons();
  // The inset is padding, so the background still reaches the screen's edge while the tabs stay
  // above the system's own area.
  const surface = {
    backgroundColor: useContainerBackgroundColor(),
    borderColor: useDividerStyle().backgroundColor,
    paddingBottom: useSafeAreaInsets().bottom,
  };
  // The layout is measured on the outermost view, so it includes the buttons above the row once
  // they are there.
  return (
    <View onLayout={useTakesBottom()} style={styles.bar} testID="LegacyTabBar">
      {hasCTAButtons && <TabBarCTAButtons state={state} />}
      <View style={[styles.surface, surface]}>
        <TabRow
          button={!hasCTAButtons && <TradeButton onPress={() => root.navigate('ActionPanel')} />}
          tabs={tabs}
        />
      </View>
    </View>
  );
}

/**
 * In a tab, flex 1 starts from a width of zero and makes all equal. The narrow style starts from
 * the content's width instead, down to 44 points. TabRow still sizes its two halves by their
 * number of tabs, so the middle button keeps its place.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  surface: { borderTopWidth: StyleSheet.hairlineWidth },
  tab: {
    flex: 1,
    height: TAB_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Foundation.spacing[1],
  },
  // A long label takes room from a short one.
  narrow: { flexBasis: 'auto', minWidth: 44 },
});
