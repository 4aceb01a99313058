import { Foundation } from '@frontend/design-system-core';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { useAgenticUIRedesignEnabled } from '../../betaTesting';
import { LegacyTabBar } from './legacy/LegacyTabBar';
import { useTabBarWithButtonsHeight } from './legacy/measures';
import { REVAMPED_TAB_BAR_HEIGHT, useBottomPadding } from './revamped/measures';
import { RevampedTabBar } from './revamped/RevampedTabBar';

export const TabBar = (props: BottomTabBarProps) =>
  useAgenticUIRedesignEnabled() ? <RevampedTabBar {...props} /> : <LegacyTabBar {...props} />;

/** Either bar lies over the screen; at the end of a tab's content, this keeps the last row clear of it. */
export function TabBarPlaceHolder() {
  const revampedHeight = REVAMPED_TAB_BAR_HEIGHT + useBottomPadding();
  const legacyHeight = useTabBarWithButtonsHeight();
  const height = useAgenticUIRedesignEnabled() ? revampedHeight : legacyHeight;
  return <View style={{ height, marginTop: Foundation.spacing[5] }} testID="TabBarPlaceHolder" />;
}
