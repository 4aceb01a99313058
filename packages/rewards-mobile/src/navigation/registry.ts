import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { rewardsNavigationFallbacks } from './fallbacks';
import type { RegisteredNavigation, RewardsNavigation, RewardsNavigator } from './functions';

type Overrides = {
  [Group in keyof RegisteredNavigation]?: Partial<RegisteredNavigation[Group]>;
};

let registry: RegisteredNavigation = rewardsNavigationFallbacks;

const mapGroups = (map: (functions: object, group: string) => object) =>
  Object.fromEntries(Object.entries(registry).map(([name, group]) => [name, map(group, name)]));

/**
 * Lets the app open its own routes where the fallbacks name others. Records that are bound already
 * keep the earlier functions, so the app calls this before the first rewards screen.
 */
export function setRewardsNavigation(overrides: Overrides): void {
  const changes: Record<string, object | undefined> = overrides;
  registry = mapGroups((functions, name) => ({
    ...functions,
    ...changes[name],
  })) as RegisteredNavigation;
}

type Registered = (navigator: RewardsNavigator, ...args: unknown[]) => void;

export const getRewardsNavigation = (navigator: RewardsNavigator): RewardsNavigation =>
  mapGroups((functions) =>
    Object.fromEntries(
      Object.entries(functions).map(([name, open]: [string, Registered]) => [
        name,
        (...args: unknown[]) => open(navigator, ...args),
      ]),
    ),
  ) as unknown as RewardsNavigation;

/** How rewards screens lead anywhere: they know none of the app's routes. */
export function useRewardsNavigation() {
  const navigator = useNavigation<RewardsNavigator>();
  return useMemo(() => {
    const { dispatch, goBack, canGoBack, isFocused, addListener, setOptions } = navigator;
    return {
      ...getRewardsNavigation(navigator),
      ...{ dispatch, goBack, canGoBack, isFocused, addListener, setOptions },
    };
  }, [navigator]);
}
