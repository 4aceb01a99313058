import { defineStoredValue } from '@frontend/storage';

/**
 * Whether the last session ended without the customer's doing. They hear of it until somebody signs
 * in: the app may notice while they are away, and be closed before they look.
 */
export const hasLostSession = defineStoredValue('hasLostSession', {
  default: false,
  owner: 'device',
});
