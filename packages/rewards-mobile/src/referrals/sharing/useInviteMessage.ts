import type { ReferrerPlan } from '@frontend/rewards-core';
import { t } from './texts';
import { createReferralLink } from './useGenerateReferralLinkHandler';

export type InvitingPlan = Pick<ReferrerPlan, 'code' | 'name' | 'description'>;

/** The message ends with the link, which an app that shows it as a card then takes away. */
export async function createInviteMessage(
  { code, name }: InvitingPlan,
  campaignSuffix: string,
): Promise<{ message: string; referralLink: string }> {
  const referralLink = await createReferralLink({ code, planName: name }, campaignSuffix);
  return { message: t('referrals.inviteMessage', { code, referralLink }), referralLink };
}

export const useInviteMessage = ({ referrerPlan }: { referrerPlan: InvitingPlan }) => ({
  getMessage: (campaignSuffix: string) => createInviteMessage(referrerPlan, campaignSuffix),
});
