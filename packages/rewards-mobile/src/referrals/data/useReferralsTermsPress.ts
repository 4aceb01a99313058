/*
 * Opens the terms of a referral plan in the in-app browser, falling back to the general page if
 * the plan has no address or its page fails to open.
 */
import { openInAppBrowser, openInAppBrowserWithCustomLink } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import type { ReferralUserType } from './useReferralPlansData';

const logger = getLogger('useReferralsTermsPress');

interface Terms {
  plan: { name: string; termsPageUrl?: string } | undefined;
  userType: ReferralUserType;
}

/** The plan’s own page, or else the one for all plans. */
async function openReferralTerms({ plan, userType }: Terms): Promise<void> {
  const query = { incentiveCode: plan?.name ?? '', user_type: userType };
  const address = plan?.termsPageUrl;
  if (address) {
    try {
      await openInAppBrowserWithCustomLink(address);
      return;
    } catch (error) {
      logger.error(`Error opening referrals terms page: ${address}`, { extra: { error } });
    }
  }
  // Only this general page gets the plan's name and the user type. A failure here reaches the
  // caller of onTermsPress.
  await openInAppBrowser('referrals', query);
}

export const useReferralsTermsPress = (terms: Terms) => ({
  onTermsPress: () => openReferralTerms(terms),
});
