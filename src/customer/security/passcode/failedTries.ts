import { defineStoredValue } from '@frontend/storage';

export const MAX_PASSCODE_TRIES = 5;

/** Stored, so that a restart gives no new tries. */
export const failedTries = defineStoredValue('failedPasscodeTries', {
  default: 0,
  owner: 'device',
});
