/*
 * Draws the redesigned row of tabs as a rounded surface with the trade button in its middle. Tabs
 * come from useTabs and are placed by TabRow, as in the older bar, but here the open tab is marked
 * by movement: its icon rises and its label appears below. The whole row springs into place when
 * it mounts.
 */
import { Foundation, useTextColor } from '@frontend/design-system-core';
import { Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useRootNavigation } from '../../../base/navigation';
import {
  CONTAINER_TOP_RADIUS,
  NAV_ICON_RENDER_SIZE,
  NAV_TAB_SIZE,
} from '../../../components/TabBar';

import { useTranslation } from '../../../components/texts';
import { PlusIcon } from '../icons';
import { TabRow } from '../TabRow';
import { type Tab, type TabsProps, tabProps, useTabs } from '../useTabs';
import { useContainerAnimation, useNavTabAnimation } from './navTabAnimations';
import { useSurfaceStyle } from './useSurfaceStyle';

/**
 * The icon is drawn at its render size and brought to its visible size by the scale in iconStyle,
 * so that style can't be left out. The label stays mounted while it is transparent, and its
 * absolute position keeps it from pushing the icon off centre.
 */
function NavTab({ tab }: { tab: Tab }) {
  const { iconStyle, labelStyle } = useNavTabAnimation(tab.isFocused);
  const color = useTextColor({ tone: tab.isFocused ? 'primary' : 'neutral' });
  return (
    <Touchable {...tabProps(tab)} style={styles.tab}>
      <Animated.View style={iconStyle}>
        <tab.Icon color={color} size={NAV_ICON_RENDER_SIZE} />
      </Animated.View>
      <Animated.View style={[styles.label, labelStyle]}>
        <Text numberOfLines={1} type="caption1">
          {tab.label}
        </Text>
      </Animated.View>
    </Touchable>
  );
}

/**
 * TabRow lays this over a gap as wide as a tab. With four tabs, it starts at 2 * 20% = 40% and is
 * 20% wide.
 */
function TradeButton() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const color = useTextColor({ tone: 'brand' });
  return (
    <Touchable
      accessibilityLabel={t('TAB_BAR.TRADE')}
      style={styles.tab}
      onPress={() => navigation.navigate('ActionPanel')}
    >
      <PlusIcon color={color} />
    </Touchable>
  );
}

export function NavTabBar(props: TabsProps) {
  const tabs = useTabs(props).map((tab) => <NavTab key={tab.key} tab={tab} />);
  // Gives the colours alone. The border's width and the corners are in the row's style below.
  const surface = useSurfaceStyle();
  return (
    <Animated.View style={[styles.row, surface, useContainerAnimation()]}>
      <TabRow button={<TradeButton />} tabs={tabs} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { borderRadius: CONTAINER_TOP_RADIUS, borderWidth: StyleSheet.hairlineWidth },
  tab: { flex: 1, height: NAV_TAB_SIZE, alignItems: 'center', justifyContent: 'center' },
  label: { position: 'absolute', bottom: Foundation.spacing[2] },
});
