/*
 * Keeps a record of how often referrals were viewed, whether anybody was invited and whether the
 * feedback screen was seen. The hook returns the callbacks that update it, and outside variant 'A'
 * they do nothing.
 */
import { useExperiment } from '@frontend/monorepo-feature-flags-legacy';
import { defineStoredValue } from '@frontend/storage';
import { z } from 'zod';

export const REFERRALS_FEEDBACK = 'REFERRALS_FEEDBACK';

const record = z.object({
  referralsViewedTimes: z.number().default(0),
  hasInvited: z.boolean().default(false),
  feedbackSeen: z.boolean().default(false),
});

/**
 * Parsing an empty object fills in the schema's defaults, so they are written down only once.
 */
export const referralsFeedback = defineStoredValue(REFERRALS_FEEDBACK, {
  default: record.parse({}),
  owner: 'device',
  schema: record,
});

const ignore = () => {};

/** Counts what tells whether a customer who looks at referrals ever invites anybody. */
export function useReferralsFeedbackTracker() {
  if (useExperiment('referralsFeedback') !== 'A') {
    return { onReferralsViewed: ignore, onFeedbackSeen: ignore, onInvite: ignore };
  }
  // Spreads the current record first, so that one callback keeps what the others stored.
  const change = (part: Partial<z.infer<typeof record>>) =>
    referralsFeedback.set((current) => ({ ...current, ...part }));
  return {
    // Two views take the count from 0 to 2, the first value that passes the feedback handler's
    // check for more than 1.
    onReferralsViewed: () =>
      change({ referralsViewedTimes: referralsFeedback.get().referralsViewedTimes + 1 }),
    onFeedbackSeen: () => change({ feedbackSeen: true }),
    onInvite: () => change({ hasInvited: true }),
  };
}
