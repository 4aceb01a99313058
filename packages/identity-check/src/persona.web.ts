import type { IdentityService } from './types';

/** The service's library is for phones only. */
export const persona: IdentityService | undefined = undefined;
