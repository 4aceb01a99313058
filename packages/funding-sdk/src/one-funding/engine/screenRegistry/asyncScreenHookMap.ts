/*
 * Loads the screen hook map, and the hooks of single screens, when they are first asked for, and
 * keeps the results for later calls.
 */
import { getLogger } from '@frontend/logger';
import type { ScreenHook } from '../flowTable/types';
import { shareLoad } from '../shareLoad';
import type { AsyncScreenHookDef, ScreenHookMap } from './screenHookMap';

const logger = getLogger('AsyncScreenHookMap');

export const isAsyncScreenHookDef = (entry: unknown): entry is AsyncScreenHookDef =>
  typeof entry === 'object' && entry !== null && 'resolver' in entry;

export async function resolveScreenHook(definition: AsyncScreenHookDef): Promise<ScreenHook> {
  // The hook is kept on the definition itself. A resolver that rejects leaves the field empty, so
  // the next call tries again.
  definition._resolvedHook ??= await definition.resolver();
  return definition._resolvedHook;
}

const loadMap = shareLoad(async () => (await import('./screenHookMap')).SCREEN_HOOK_MAP);

export const asyncScreenHookMap = {
  resolvedMap: undefined as ScreenHookMap | undefined,

  async resolve(): Promise<ScreenHookMap> {
    asyncScreenHookMap.resolvedMap ??= await loadMap();
    logger.info('Screen hook map resolved');
    return asyncScreenHookMap.resolvedMap;
  },

  /** Installs a map, and loads all of its screens. */
  async _preResolveSync(map: ScreenHookMap): Promise<void> {
    asyncScreenHookMap.resolvedMap = map;
    // One screen that fails to load neither rejects this call nor stops the others.
    await Promise.allSettled(
      Object.values(map).filter(isAsyncScreenHookDef).map(resolveScreenHook),
    );
  },
};
