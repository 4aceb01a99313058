/*
 * Turns a friend's raw progress into one status and a count of steps for the list. A final status
 * from the server wins; otherwise the first condition not yet completed decides.
 */
import type { ReferrerPlan } from '@frontend/rewards-core';
import type { ReferralParticipant } from '@frontend/zweb-internal-handlers';

export type FriendStatus =
  'completed' | 'expired' | 'sharing' | 'verifyAccount' | 'deposit' | 'trade' | 'other';

export interface FriendProgress {
  status: FriendStatus;
  done: number;
  all: number;
}

/** Where a friend stands: for one who is under way, by the first step that they still have to do. */
export function describeFriend(
  { conditions, type }: Pick<ReferrerPlan, 'conditions' | 'type'>,
  { status, condition_progress }: Pick<ReferralParticipant, 'status' | 'condition_progress'>,
): FriendProgress {
  // The total comes from the plan and not from the friend's progress, which may have fewer
  // entries.
  const steps = {
    all: conditions.length,
    done: condition_progress.filter((step) => step.completed).length,
  };
  if (status === 'completed' || status === 'expired') return { ...steps, status };
  // Conditions and progress are matched by position, so both must keep the same order. With two
  // conditions and one completed entry, the second is next.
  const next = conditions.find((_condition, place) => !condition_progress[place]?.completed)?.type;
  // With nothing left to do, a revshare plan goes on as 'sharing' instead of ending.
  if (!next) return { ...steps, status: type === 'revshare' ? 'sharing' : 'completed' };
  if (next === 'verifyAccount' || next === 'deposit') return { ...steps, status: next };
  // Matches any condition type with "trade" in it, in upper or lower case.
  return { ...steps, status: /trade/i.test(next) ? 'trade' : 'other' };
}
