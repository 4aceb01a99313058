import type { LinkService } from './types';

/** The service's library is for phones only. */
export const plaidSdk: LinkService | undefined = undefined;
