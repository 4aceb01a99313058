/*
 * Gives each row of SCREEN_ROWS an entry under its screen name, with the row's hook as `resolver`.
 * Of two rows with one name, the later wins.
 */
import type { ScreenHook } from '../flowTable/types';

import { SCREEN_ROWS } from './screenDefinitions';

export const SCREEN_HOOK_MAP: ScreenHookMap = Object.fromEntries(
  SCREEN_ROWS.map(([name, { hook }]) => [name, { resolver: hook }]),
);

export interface AsyncScreenHookDef {
  resolver: () => Promise<ScreenHook>;
  _resolvedHook?: ScreenHook;
}

export type ScreenHookMap = Record<string, ScreenHook | AsyncScreenHookDef>;
