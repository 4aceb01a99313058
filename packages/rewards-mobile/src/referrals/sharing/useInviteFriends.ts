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

async function share(plan: InvitingPlan, shareSource: string): Promise<void> {
  const { code, name, description } = plan;
  try {
    const { message, referralLink } = await createInviteMessage(plan, 'share');
    void trackingPlan.referrerCodeShared({
      planDescription: description,
      planName: name,
      planURL: referralLink,
      shareSource,
      code,
    });
    const { action, activityType } = await shareText(message);
    void trackingPlan.shareSheetDisplayed({
      displayedIn: 'referrals',
      action,
      ...(activityType && { activityType }),
    });
  } catch (error) {
    logger.error(`Error generating referral link for ${code} and ${name} in share`, { error });
  }
}

/** Gives the function that shares the plan. It resolves once that is over, however it went. */
export function useInviteFriends({ trackingShareSource, referrerPlan }: Invitation) {
  const { onInvite } = useReferralsFeedbackTracker();
  return useLatestCallback(async (): Promise<void> => {
    if (!referrerPlan) return;
    onInvite();
    await share(referrerPlan, trackingShareSource);
  });
}
