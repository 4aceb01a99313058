import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import type { ComponentType } from 'react';
import { ScreenQueries } from '../../base/router';

const Tabs = createBottomTabNavigator();

interface TabBarProps<Id extends string> {
  currentRouteName: string;
  tabsToRoutesMap: Readonly<Record<Id, string>>;
}

/** By tab: the route’s name and what it shows, in the order of the bar. */
export type RouteTabTable<Id extends string> = Readonly<
  Record<Id, readonly [routeName: string, component: ComponentType]>
>;

interface RouteTabsProps<Id extends string> {
  tabs: RouteTabTable<Id>;
  /** Those that the customer has; all of them unless given. */
  offered?: readonly Id[];
  Bar: ComponentType<TabBarProps<Id>>;
}

/** The tabs of a rewards dashboard, below the bar that the rewards package draws for them. */
export function RouteTabs<Id extends string>({ tabs, offered, Bar }: RouteTabsProps<Id>) {
  const entries = Object.entries<RouteTabTable<Id>[Id]>(tabs);
  const tabsToRoutesMap = Object.fromEntries(
    entries.map(([id, [routeName]]) => [id, routeName]),
  ) as Record<Id, string>;

  // The bar leads to its tabs by the navigator that it is asked for, which outside a tab is another.
  const renderBar = ({ state, navigation }: BottomTabBarProps) => (
    <NavigationContext value={navigation as unknown as NavigationProp<ParamListBase>}>
      <Bar
        currentRouteName={state.routes[state.index]?.name ?? ''}
        tabsToRoutesMap={tabsToRoutesMap}
      />
    </NavigationContext>
  );
  return (
    <Tabs.Navigator
      backBehavior="none"
      screenLayout={({ children }) => <ScreenQueries>{children}</ScreenQueries>}
      screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
      tabBar={renderBar}
    >
      {entries.map(
        ([id, [routeName, component]]) =>
          (!offered || offered.includes(id as Id)) && (
            <Tabs.Screen component={component} key={id} name={routeName} />
          ),
      )}
    </Tabs.Navigator>
  );
}
