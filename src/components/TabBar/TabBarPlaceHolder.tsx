import { Foundation } from '@frontend/design-system-core';
import { View } from 'react-native';
import { useAgenticUIRedesignEnabled } from '../../base/betaTesting';
import { useTabBarWithButtonsHeight } from './legacyMeasures';
import {
  REVAMPED_TAB_BAR_HEIGHT,
  REVAMPED_VISITOR_TAB_BAR_HEIGHT,
  useBottomPadding,
} from './revampedMeasures';

export function useTabBarHeight(revampedHeight = REVAMPED_TAB_BAR_HEIGHT): number {
  const bottomPadding = useBottomPadding();
  const legacyHeight = useTabBarWithButtonsHeight();
  return useAgenticUIRedesignEnabled() ? revampedHeight + bottomPadding : legacyHeight;
}

function PlaceHolder({ revampedHeight }: { revampedHeight?: number }) {
  const height = useTabBarHeight(revampedHeight);
  return <View style={{ height, marginTop: Foundation.spacing[5] }} testID="TabBarPlaceHolder" />;
}

/** Either bar lies over the screen; at the end of a tab's content, this keeps the last row clear of it. */
export const TabBarPlaceHolder = () => <PlaceHolder />;

/** For what stands above the bar of a visitor, who isn't offered the redesign's field for the assistant. */
export const VisitorTabBarPlaceHolder = () => (
  <PlaceHolder revampedHeight={REVAMPED_VISITOR_TAB_BAR_HEIGHT} />
);
