import { selectionAsync } from '@frontend/design-system-ui-kit-mobile';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { type componentTexts, useTranslation } from '../texts';
import * as icons from './icons';

export type TabsProps = Pick<BottomTabBarProps, 'state' | 'navigation'>;

type TabIcon = ComponentType<icons.TabIconProps>;

/** By route. A bar shows those that the tab navigator holds, in the navigator's order. */
const LOOKS: Record<
  string,
  { label: TextKey<typeof componentTexts>; outline: TabIcon; filled: TabIcon }
> = {
  Home: { label: 'TAB_BAR.HOME', outline: icons.HomeOutline, filled: icons.HomeFilled },
  Explore: { label: 'TAB_BAR.EXPLORE', outline: icons.CompassOutline, filled: icons.CompassFilled },
  Portfolio: {
    label: 'TAB_BAR.PORTFOLIO',
    outline: icons.WalletOutline,
    filled: icons.WalletFilled,
  },
  Earn: {
    label: 'TAB_BAR.EARN',
    outline: icons.CircleArrowDownOutline,
    filled: icons.CircleArrowDownFilled,
  },
};

export interface Tab {
  key: string;
  label: string;
  Icon: TabIcon;
  isFocused: boolean;
  onPress: () => void;
}

/** What both bars show and do. */
export function useTabs({ state, navigation }: TabsProps): Tab[] {
  const { t } = useTranslation();
  return state.routes.flatMap(({ key, name, params }, index) => {
    const look = LOOKS[name];
    if (!look) return [];
    const isFocused = index === state.index;
    function onPress() {
      void selectionAsync();
      // A press on the open tab tells its list to scroll to the top.
      const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
      if (!isFocused && !event.defaultPrevented) navigation.navigate(name, params);
    }
    const Icon = isFocused ? look.filled : look.outline;
    return { key, label: t(look.label), Icon, isFocused, onPress };
  });
}

/** Makes a touchable the tab, for screen readers too. */
export const tabProps = ({ label, isFocused, onPress }: Tab) =>
  ({
    accessibilityLabel: label,
    accessibilityRole: 'tab',
    accessibilityState: { selected: isFocused },
    onPress,
  }) as const;
