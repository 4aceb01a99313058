import { CommonActions, NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import type { AppParamList, ParamsArgument, RouteName } from './routes';
import { useRootNavigation } from './useRootNavigation';
import { useRootState } from './useRootState';

interface Navigator {
  getState(): { routeNames: readonly string[] } | undefined;
  getParent(): Navigator | undefined;
}

const holds = (navigator: Navigator | undefined, name: string): boolean =>
  navigator !== undefined &&
  (navigator.getState()?.routeNames.includes(name) || holds(navigator.getParent(), name));

function useOpen<Name extends RouteName>(name: Name) {
  const navigation = useRootNavigation();
  return useCallback(
    (...[params]: ParamsArgument<Name>) =>
      navigation.dispatch(CommonActions.navigate(name, params)),
    [navigation, name],
  );
}

/**
 * The way to a route, or nothing while it can't be reached from here: it is for customers, or is
 * switched off. A control that asks appears by itself once the route is there.
 */
export function useOptionalRoute<Name extends RouteName>(name: Name) {
  const open = useOpen(name);
  // Missing beside the navigators, where prompts stand.
  const navigator = useContext(NavigationContext);
  const isOnRoot = useRootState(({ routeNames }) => routeNames.includes(name));
  return isOnRoot || holds(navigator, name) ? open : undefined;
}

export const useNavigateToInfoPopoverPanel = (): ((
  params: AppParamList['InfoPopoverPanel'],
) => void) => useOpen('InfoPopoverPanel');
