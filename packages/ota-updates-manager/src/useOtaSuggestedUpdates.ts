import { useOtaUpdatesManager } from './useOtaUpdatesManager';

export type SuggestedUpdate =
  { isAvailable: false } | { isAvailable: true; isApplyingUpdate: boolean; install: () => void };

/** Offers an update that has been downloaded, and that the customer may put off. */
export function useOtaSuggestedUpdates(): SuggestedUpdate {
  const { state, installUpdate } = useOtaUpdatesManager();
  if (state.status === 'pending' && state.type === 'suggested') {
    return { isAvailable: true, isApplyingUpdate: false, install: () => void installUpdate() };
  }
  return state.status === 'restarting'
    ? { isAvailable: true, isApplyingUpdate: true, install: () => undefined }
    : { isAvailable: false };
}
