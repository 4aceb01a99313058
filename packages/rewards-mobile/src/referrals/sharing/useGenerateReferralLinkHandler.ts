/*
 * Makes invite links whose campaign and web address depend on the app variant. Copying and sharing
 * call createReferralLink directly, while the hook wraps it in a callback that stays the same
 * until the code, plan or channel changes.
 */
import { isPro } from '@frontend/design-system-core';
import { Copy } from '@frontend/design-system-icons';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import {
  buildUrlWithParams,
  createInviteLink,
  INVITE_LINK_DOMAIN,
  PUBLIC_WEB_HOST,
} from '@frontend/linking';
import { useCallback } from 'react';
import { t } from './texts';

export interface ReferralLinkDetails {
  code: string;
  planName: string;
  /** Where the link is offered, as campaigns count it. */
  channel?: string;
}

const [appName, webApp] = isPro ? ['proapp', 'pro'] : ['consumerapp', 'consumer'];

/**
 * In the pro app the suffix "copy" gives the campaign RAF_proapp_copy. The code is encoded so that
 * a slash in it can't split the deep link path: "A/B" becomes "A%2FB".
 */
export async function createReferralLink(
  { code, planName, channel = 'user_invite' }: ReferralLinkDetails,
  campaignSuffix: string,
): Promise<string> {
  try {
    // The await is needed for a rejection to reach the catch below.
    return await createInviteLink({
      brandDomain: INVITE_LINK_DOMAIN,
      campaign: `RAF_${appName}_${campaignSuffix}`,
      channel,
      userParams: {
        af_web_dp: buildUrlWithParams(`${PUBLIC_WEB_HOST}/referrals-web`, { app: webApp }),
        deep_link_value: `referral/${encodeURIComponent(code)}`,
        incentiveCode: planName,
        pid: channel,
      },
    });
  } catch {
    ToastService.show({
      direction: 'inline',
      icon: Copy,
      text: t('generateReferralLink.error'),
      tone: 'negative',
    });
    // Rejecting stops callers before they copy or share anything.
    return Promise.reject();
  }
}

/** Gives the function that makes an invite link for a campaign. */
export const useGenerateReferralLinkHandler = ({ code, planName, channel }: ReferralLinkDetails) =>
  useCallback(
    (campaignSuffix: string) => createReferralLink({ code, planName, channel }, campaignSuffix),
    [code, planName, channel],
  );
