import { selectionAsync } from '@frontend/design-system-ui-kit-mobile';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import * as icons from './icons';
import { useTabLabels } from './TabLabel';

export type TabsProps = Pick<BottomTabBarProps, 'state' | 'navigation'>;

type TabIcon = ComponentType<icons.TabIconProps>;

/** By route. A bar shows those that the tab navigator holds, in the navigator's order. */
const LOOKS: Record<string, { name: string; outline: TabIcon; filled: TabIcon }> = {
  Home: { name: 'home', outline: icons.HomeOutline, filled: icons.HomeFilled },
  Explore: { name: 'explore', outline: icons.CompassOutline, filled: icons.CompassFilled },
  Portfolio: { name: 'balances', outline: icons.WalletOutline, filled: icons.WalletFilled },
  Earn: {
    name: 'earn',
    outline: icons.CircleArrowDownOutline,
    filled: icons.CircleArrowDownFilled,
  },
  More: { name: 'more', outline: icons.MoreLines, filled: icons.MoreLines },
};

/** Gives the function from a tab's route to its label. */
export function useTabTitles() {
  const getLabel = useTabLabels();
  return (route: string) => getLabel(LOOKS[route]?.name ?? route);
}

export interface Tab {
  key: string;
  name: string;
  label: string;
  Icon: TabIcon;
  isFocused: boolean;
  onPress: () => void;
}

/** What both bars show and do. */
export function useTabs({ state, navigation }: TabsProps): Tab[] {
  const getLabel = useTabLabels();
  return state.routes.flatMap(({ key, name }, index) => {
    const look = LOOKS[name];
    if (!look) return [];
    const isFocused = index === state.index;
    function onPress() {
      void selectionAsync();
      // A press on the open tab tells its list to scroll to the top.
      const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
      if (!isFocused && !event.defaultPrevented) navigation.navigate(name);
    }
    const Icon = isFocused ? look.filled : look.outline;
    return { key, name: look.name, label: getLabel(look.name), Icon, isFocused, onPress };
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
