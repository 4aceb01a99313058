import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import type { RootParamList } from './routes';
import { isOnHomeTabs } from './useRootState';

let latestPrompt = '';

/** What has opened by itself is nothing that the customer has begun. */
export const isPrompt = (name: string): boolean => name === latestPrompt;

/**
 * Opens a prompt unless something covers the tabs, and says whether it did. Of several that fall
 * due in the same moment one opens, and the others can ask again when the tabs are back.
 */
export function openOverTabs<Name extends keyof RootParamList>(
  name: Name,
  params: RootParamList[Name],
): boolean {
  const state = navigationRef.current?.getRootState();
  if (!state?.routeNames.includes(name) || !isOnHomeTabs(state)) return false;
  latestPrompt = name;
  navigationRef.current?.dispatch(CommonActions.navigate(name, params));
  return true;
}
