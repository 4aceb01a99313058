import type { SuggestedUpdate } from './useOtaSuggestedUpdates';

/** A browser gets the newest app with each visit. */
export const useOtaSuggestedUpdates = (): SuggestedUpdate => ({ isAvailable: false });
