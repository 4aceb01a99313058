/*
 * Remembers in persistent storage, separately for each id, that a feedback panel has been seen.
 * Reader and writer share one key builder, so they can't drift apart.
 */
import { persistentStorage } from '@frontend/storage';

export const STORAGE_KEY_ONBOARDING_FEEDBACK_PANEL_SEEN = 'onboardingFeedbackPanelSeen';

/**
 * The id "abc" is stored under "onboardingFeedbackPanelSeen-abc". Changing the prefix or the
 * separator would make panels already marked count as unseen.
 */
const keyOf = (id: string) => `${STORAGE_KEY_ONBOARDING_FEEDBACK_PANEL_SEEN}-${id}`;

/**
 * An id with no stored value counts as not seen.
 */
export const hasFeedbackPanelBeenSeen = (id: string): boolean =>
  persistentStorage.getBoolean(keyOf(id)) ?? false;

/**
 * Marking the same id again just writes true once more.
 */
export const markFeedbackPanelAsSeen = (id: string): void => persistentStorage.set(keyOf(id), true);
