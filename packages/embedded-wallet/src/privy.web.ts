import type { CreateWalletService } from './types';

/** The service's library is for phones only. */
export const createPrivyService: CreateWalletService | undefined = undefined;
