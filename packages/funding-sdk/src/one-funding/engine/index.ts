export type { ScreenHook } from './flowTable/types';
export * from './frame/FundingSDKProvider';
export * from './frame/resolveOneFundingDeps';
export * from './routing/entrypointRoute';
export * from './routing/getSyncRouteUtils';
export { runOnUnmountOfAllScreens } from './routing/routingDriver';
export { isOpenStateValue } from './rules/stateValues';
export * from './screenRegistry/asyncScreenHookMap';
export type { AsyncScreenHookDef, ScreenHookMap } from './screenRegistry/screenHookMap';
