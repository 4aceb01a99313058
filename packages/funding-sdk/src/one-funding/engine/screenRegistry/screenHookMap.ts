import type { ScreenHookMap } from './asyncScreenHookMap';
import { SCREEN_ROWS } from './screenDefinitions';

export const SCREEN_HOOK_MAP: ScreenHookMap = Object.fromEntries(
  SCREEN_ROWS.map(([name, { hook }]) => [name, { resolver: hook }]),
);
