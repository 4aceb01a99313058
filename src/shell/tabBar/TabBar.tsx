import { deferComponent } from '@frontend/app-core';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useAgenticUIRedesignEnabled } from '../../base/betaTesting';
import { LegacyTabBar } from './legacy/LegacyTabBar';

// It brings the library that moves its tabs, which the start does without.
const RevampedTabBar = deferComponent(
  () => import('./revamped/RevampedTabBar'),
  (module) => module.RevampedTabBar,
);

export const TabBar = (props: BottomTabBarProps) =>
  useAgenticUIRedesignEnabled() ? <RevampedTabBar {...props} /> : <LegacyTabBar {...props} />;
