import { deferComponent } from '@frontend/app-core';
import { Foundation } from '@frontend/design-system-core';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useAgenticUIRedesignEnabled } from '../../betaTesting';
import { LegacyTabBar } from './legacy/LegacyTabBar';
import { useTabBarWithButtonsHeight } from './legacy/measures';
import { ORVAX_INPUT_HEIGHT, REVAMPED_TAB_BAR_HEIGHT, useBottomPadding } from './revamped/measures';

// It brings the library that moves its tabs, which the start does without.
const RevampedTabBar = deferComponent(
  () => import('./revamped/RevampedTabBar'),
  (module) => module.RevampedTabBar,
);

export const TabBar = (props: BottomTabBarProps) =>
  useAgenticUIRedesignEnabled() ? <RevampedTabBar {...props} /> : <LegacyTabBar {...props} />;

/** Either bar lies over the screen; at the end of a tab's content, this keeps the last row clear of it. */
export function TabBarPlaceHolder() {
  const revampedHeight = REVAMPED_TAB_BAR_HEIGHT + useBottomPadding();
  const legacyHeight = useTabBarWithButtonsHeight();
  const height = useAgenticUIRedesignEnabled() ? revampedHeight : legacyHeight;
  return <View style={{ height, marginTop: Foundation.spacing[5] }} testID="TabBarPlaceHolder" />;
}

/** For what stands above the bar of a visitor, who isn't offered the redesign's field for the assistant. */
export const VisitorTabBarPlaceHolder = () => (
  <View style={useAgenticUIRedesignEnabled() && styles.withoutField}>
    <TabBarPlaceHolder />
  </View>
);

const styles = StyleSheet.create({
  withoutField: { marginBottom: -ORVAX_INPUT_HEIGHT - Foundation.spacing[2] },
});
