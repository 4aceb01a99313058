export { type CallbackParam, callbackOf, toCallbackParam } from './callbackParam';
export { getActiveViewFromNavigationState } from './focusedRoute';
export {
  getCurrentAssetName,
  getCurrentRoute,
  navigationChanges$,
  navigationRef,
} from './navigationRef';
export { openOrderHistory } from './openOrderHistory';
export { isPrompt, openOverTabs } from './openOverTabs';
export { canOpenRoute, type OpenableRoute, openRoute } from './openRoute';
export { closeFlow, replaceFlow } from './replaceFlow';
export type {
  AppParamList,
  DeclaredParams,
  KeysOf,
  NavigatorName,
  RootParamList,
  RouteName,
  StackParamList,
  ValuesAt,
} from './routes';
export type { SignInParams, SignInTfaParams } from './signInParams';
export { useCloseThen } from './useCloseThen';
export { useIsSettledOnHomeTabs } from './useIsSettledOnHomeTabs';
export { useOncePerCustomer } from './useOncePerCustomer';
export { useNavigateToInfoPopoverPanel, useOptionalRoute } from './useOptionalRoute';
export {
  useRootNavigation,
  useRootNestedStackNavigation,
  useStackNavigation,
} from './useRootNavigation';
export { useIsOnHomeTabs, useRootState } from './useRootState';
export { useRouteParams } from './useRouteParams';
export { useStartSignInFlow } from './useStartSignInFlow';
