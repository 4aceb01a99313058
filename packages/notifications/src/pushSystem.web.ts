/*
 * Fulfils the same contract in a browser with fixed answers and silent streams.
 */
import { NEVER } from 'rxjs';
import type { PushSystem } from './types';

/** No push notification reaches a browser. */
export const pushSystem: PushSystem = {
  // Below any count of refusals, so a prompt is never expected.
  getPromptLimit: () => 0,
  checkPermission: async () => 'unavailable',
  requestPermission: async () => 'unavailable',
  openSettings: async () => {},
  getDeviceToken: async () => undefined,
  newDeviceTokens$: NEVER,
  getLastTap: () => undefined,
  taps$: NEVER,
  dismissAll: async () => {},
  clearBadge: async () => {},
  showWhileOpen: () => {},
};
