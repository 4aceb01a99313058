/*
 * Builds a native stack from the routes that `useOfferedRoutes` gives for a navigator's name, and
 * draws each through `FeatureScreen`. The router is wrapped to change how routes are opened, and
 * the layouts around the stack and its screens hand down the status bar style and whether a swipe
 * may close a screen. A stack nested in a screen reads that swipe setting through `HoldFlow`.
 */
import {
  getPanelLayout,
  PanelGestureContext,
  StatusBarStyleContext,
  useBottomSheetBackgroundColor,
  useStatusBarStyle,
} from '@frontend/design-system-ui-kit-mobile';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentProps, ComponentType } from 'react';
import type { NavigatorName, StackParamList } from '../navigation';
import type { Route } from '../registry';

import { getPlacement, openAboveSheets } from './aboveSheets';
import { FeatureScreen } from './FeatureScreen';
import { withFreshParams } from './freshParams';
import { HoldFlow } from './HoldFlow';
import { openSheetsInTurn } from './sheetsInTurn';
import { useOfferedRoutes } from './useOfferedRoutes';

const Stack = createNativeStackNavigator();

interface FeatureStackProps<Name extends NavigatorName> {
  name: Name;
  initialRouteName: keyof StackParamList<Name> & string;
  /** For the first route, unless the stack is opened at a route with parameters of its own. */
  initialParams?: object;
  /**
   * Laid over the stack's defaults and a route's placement, but under the options of the single
   * route.
   */
  screenOptions?: NativeStackNavigationOptions;
  /** Around the screens, with the stack's own state and navigation. */
  layout?: ComponentProps<typeof Stack.Navigator>['layout'];
  /** The root's one route that no feature brings. */
  homeTabs?: ComponentType;
}

/** A stack of all the routes that features declare under its name. */
export function FeatureStack<Name extends NavigatorName>({
  name,
  initialRouteName,
  initialParams,
  screenOptions,
  layout,
  homeTabs,
}: FeatureStackProps<Name>) {
  const routes = useOfferedRoutes(name);
  // Once one screen has set it, Android gives white texts to all that have not.
  const statusBarStyle = useStatusBarStyle();
  // Kinds missing here keep the native look. A route's own `options` are spread after these, so a
  // modal that names another `animation` gets that one.
  const presentations: Partial<Record<Route['kind'], NativeStackNavigationOptions>> = {
    modal: { animation: 'slide_from_bottom' },
    sheet: getPanelLayout({ backgroundColor: useBottomSheetBackgroundColor() }),
  };
  // The router is wrapped from the inside out: fresh params first, then `openAboveSheets`, and
  // `openSheetsInTurn` outermost. Spreading `router` first keeps the methods that
  // `withFreshParams` doesn't replace.
  return (
    <Stack.Navigator
      UNSTABLE_router={(router) =>
        openSheetsInTurn(name, openAboveSheets(name, { ...router, ...withFreshParams(router) }))
      }
      initialRouteName={initialRouteName}
      layout={(stack) => {
        const { descriptors, state } = stack;
        // Without a current route the empty key finds no descriptor, and `isHeld` is then false.
        const current = descriptors[state.routes[state.index]?.key ?? ''];
        // `HoldFlow` stands outside this stack's screens, so the navigation it finds is that of
        // the screen around the stack. In a stack with none around it, it does nothing. Only an
        // explicit `false` holds the flow: an unset `gestureEnabled` counts as free, here and in
        // `screenLayout`.
        return (
          <>
            <HoldFlow isHeld={current?.options.gestureEnabled === false} />
            {layout ? layout(stack) : stack.children}
          </>
        );
      }}
      screenLayout={({ options, children }) => (
        <StatusBarStyleContext value={statusBarStyle}>
          <PanelGestureContext value={options.gestureEnabled !== false}>
            {children}
          </PanelGestureContext>
        </StatusBarStyleContext>
      )}
      screenOptions={({ route }) => ({
        headerShown: false,
        statusBarStyle,
        ...getPlacement(route),
        ...screenOptions,
      })}
    >
      {homeTabs && <Stack.Screen name="HomeTabs" component={homeTabs} />}
      {routes.map((registered) => (
        <Stack.Screen
          key={registered.name}
          initialParams={registered.name === initialRouteName ? initialParams : undefined}
          name={registered.name}
          options={{ ...presentations[registered.kind], ...registered.options }}
        >
          {({ route }) => <FeatureScreen registered={registered} route={route} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
