/*
 * Opens the share sheet with an invite message and resolves to whether it was shared. The hook
 * deals with a missing plan and notes the invite, then share builds the message, tracks it and
 * waits for the sheet; a failure on the way is logged and ends as false.
 */
import { shareText } from '@frontend/design-system-ui-kit-mobile';
import { useLatestCallback } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useReferralsFeedbackTracker } from '../feedback/useReferralsFeedbackTracker';
import { createInviteMessage, type InvitingPlan } from './useInviteMessage';

const logger = getLogger('useInviteFriends');

export interface Invitation {
  trackingShareSource: string;
  /** Nothing is shared while it is missing. */
  referrerPlan: InvitingPlan | undefined;
}

async function share(plan: InvitingPlan, shareSource: string): Promise<boolean> {
  const { code, name, description } = plan;
  try {
    const { message, referralLink } = await createInviteMessage(plan, 'share');
    // Sent once the link exists but before the sheet opens, so it is counted even if the user then
    // shares nothing.
    void trackingPlan.referrerCodeShared({
      planDescription: description,
      planName: name,
      planURL: referralLink,
      shareSource,
      code,
    });
    const { action, activityType } = await shareText(message);
    // Has to follow the sheet, because the action and activity type are known only from its
    // result.
    void trackingPlan.shareSheetDisplayed({
      displayedIn: 'referrals',
      action,
      ...(activityType && { activityType }),
    });
    // Any other action, such as closing the sheet, gives false.
    return action === 'sharedAction';
  } catch (error) {
    logger.error(`Error generating referral link for ${code} and ${name} in share`, { error });
    return false;
  }
}

/** Gives the function that shares the plan, and then tells whether anything was sent. */
export function useInviteFriends({ trackingShareSource, referrerPlan }: Invitation) {
  const { onInvite } = useReferralsFeedbackTracker();
  return useLatestCallback(async (): Promise<boolean> => {
    if (!referrerPlan) return false;
    onInvite();
    return share(referrerPlan, trackingShareSource);
  });
}
