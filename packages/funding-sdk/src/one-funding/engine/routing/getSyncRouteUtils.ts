/*
 * Loads the route utilities on demand and keeps them for synchronous readers, who get undefined
 * until the import is done.
 */
import type { StateValue } from 'xstate';
import { shareLoad } from '../shareLoad';
import type { syncRouteUtils } from './syncRouteUtilsModule';

let loaded: typeof syncRouteUtils | undefined;

export const getSyncRouteUtils = shareLoad(async () => {
  loaded = (await import('./syncRouteUtilsModule')).syncRouteUtils;
  return loaded;
});

export const getSyncRouteUtilsSync = () => loaded;

/**
 * No name means the flow has ended, hence `closed`. A screen with several states gives its first.
 */
export const guessStateValueByScreenName = (name: string | undefined): StateValue | undefined =>
  name ? loaded?.getScreenDefinition.ByScreenName(name).stateValue?.[0] : 'closed';
