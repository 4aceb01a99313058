import type { NavigationContainerRef } from '@react-navigation/native';
import { createRef } from 'react';
import { Subject } from 'rxjs';
import { getActiveViewFromNavigationState } from './focusedRoute';
import type { RootParamList } from './routes';

/**
 * The app's navigation for code outside screens; empty until the first screens stand.
 * Screens use `useRootNavigation`.
 */
export const navigationRef = createRef<NavigationContainerRef<RootParamList>>();

/** Tells of each change of the navigation's state, for as long as the app runs. */
export const navigationChanges$ = new Subject<void>();

const getFocusedRoute = () => {
  const navigation = navigationRef.current;
  return getActiveViewFromNavigationState(
    navigation?.isReady() ? navigation.getRootState() : undefined,
  );
};

/** The name of the screen that the customer sees. */
export const getCurrentRoute = (): string | undefined => getFocusedRoute()?.name;

/** Screens name their asset in the parameter `asset`, by its code or by a reference. */
export function getCurrentAssetName(): string | undefined {
  const readAsset = (value: unknown): string | undefined => {
    if (typeof value !== 'object' || value === null || !('asset' in value)) return undefined;
    return typeof value.asset === 'string' ? value.asset : readAsset(value.asset);
  };
  return readAsset(getFocusedRoute()?.params);
}
