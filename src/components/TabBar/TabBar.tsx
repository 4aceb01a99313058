import { deferComponent } from '@frontend/app-core';
import { Foundation } from '@frontend/design-system-core';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { useAgenticUIRedesignEnabled } from '../../base/betaTesting';
import { LegacyTabBar } from './legacy/LegacyTabBar';
import { useTabBarWithButtonsHeight } from './legacy/measures';
import {
  REVAMPED_TAB_BAR_HEIGHT,
  REVAMPED_VISITOR_TAB_BAR_HEIGHT,
  useBottomPadding,
} from './revamped/measures';

// It brings the library that moves its tabs, which the start does without.
const RevampedTabBar = deferComponent(
  () => import('./revamped/RevampedTabBar'),
  (module) => module.RevampedTabBar,
);

export const TabBar = (props: BottomTabBarProps) =>
  useAgenticUIRedesignEnabled() ? <RevampedTabBar {...props} /> : <LegacyTabBar {...props} />;

function PlaceHolder({ revampedHeight }: { revampedHeight: number }) {
  const bottomPadding = useBottomPadding();
  const legacyHeight = useTabBarWithButtonsHeight();
  const height = useAgenticUIRedesignEnabled() ? revampedHeight + bottomPadding : legacyHeight;
  return <View style={{ height, marginTop: Foundation.spacing[5] }} testID="TabBarPlaceHolder" />;
}

/** Either bar lies over the screen; at the end of a tab's content, this keeps the last row clear of it. */
export const TabBarPlaceHolder = () => <PlaceHolder revampedHeight={REVAMPED_TAB_BAR_HEIGHT} />;

/** For what stands above the bar of a visitor, who isn't offered the redesign's field for the assistant. */
export const VisitorTabBarPlaceHolder = () => (
  <PlaceHolder revampedHeight={REVAMPED_VISITOR_TAB_BAR_HEIGHT} />
);
