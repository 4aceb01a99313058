/*
 * Creates a referral link for a referrer's plan, shares it in a message and reports both steps to
 * tracking. The link has to come first, because the first event and the message both contain it. A
 * failure in these steps is logged and not thrown on, so callers cannot tell it from success.
 */
import { shareText } from '@frontend/design-system-ui-kit-mobile';
import { getLogger } from '@frontend/logger';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { ReferrerPlan } from '@frontend/rewards-core';
import { createReferralLink } from '@frontend/rewards-mobile';
import { t } from './texts';

const logger = getLogger('useInviteFriends');

export interface Invitation {
  trackingShareSource: string;
  referrerPlan: ReferrerPlan;
}

export async function invite({ trackingShareSource, referrerPlan }: Invitation): Promise<void> {
  const { code, name, description } = referrerPlan;
  try {
    const referralLink = await createReferralLink({ code, planName: name }, 'share');
    // Sent before the share sheet opens, so it also counts invitations that the customer then
    // abandons.
    trackingPlan.referrerCodeShared({
      planDescription: description,
      planName: name,
      planURL: referralLink,
      shareSource: trackingShareSource,
      code,
    });
    const { action, activityType } = await shareText(
      t('REFERRALS.INVITE_MESSAGE', { code, referralLink }),
    );
    // Needs the result of the sheet, and includes activityType only if there is one.
    trackingPlan.shareSheetDisplayed({
      displayedIn: 'referrals',
      action,
      ...(activityType && { activityType }),
    });
  } catch {
    logger.error(`Error generating referral link for ${code} and ${name} in share`);
  }
}

/** Resolves when the sharing is over, however it went. */
export const useInviteFriends = (invitation: Invitation) => () => invite(invitation);
