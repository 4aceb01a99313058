import { initiatedThrough } from './session/startSessionWithPow';

export const INITIATOR = '@frontend/security-mobile';

/** Goes with every request of this package. */
export const requestOptions = initiatedThrough(INITIATOR);
