/*
 * Copies an invite code or link and reports success as a boolean instead of throwing. A link is
 * made first, then copied, and the share is tracked only once the clipboard has accepted it.
 */
import { useCopyToClipboard } from '@frontend/design-system-ui-kit-mobile';
import { useLatestCallback } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useReferralsFeedbackTracker } from '../feedback/useReferralsFeedbackTracker';
import { t } from './texts';
import { createReferralLink } from './useGenerateReferralLinkHandler';
import type { InvitingPlan } from './useInviteMessage';

const logger = getLogger('useCopyReferralLink');

interface CopiedPlan {
  referrerPlan: InvitingPlan;
  trackingCopySource: string;
  copyType: 'code' | 'link';
}

/** Copies the invite link, or the code alone. */
export function useCopyReferralLink({ referrerPlan, trackingCopySource, copyType }: CopiedPlan) {
  const { copyToClipboard, isCopied } = useCopyToClipboard({ displayTime: 2000 });
  const { onInvite } = useReferralsFeedbackTracker();
  const copy = useLatestCallback(async (): Promise<boolean> => {
    const { code, name, description } = referrerPlan;
    // Runs before the copy, so a failed attempt is noted too.
    onInvite();
    try {
      // For a code no link is requested, and the fallback in the copy call below picks the code.
      const link =
        copyType === 'link' ? await createReferralLink({ code, planName: name }, 'copy') : '';
      const isDone = await copyToClipboard(link || code, t(`referrals.copied.${copyType}`));
      if (!isDone) return false;
      void trackingPlan.referrerCodeShared({
        planDescription: description,
        planName: name,
        planURL: link,
        shareSource: trackingCopySource,
        code,
      });
      return true;
    } catch (error) {
      // When making the link failed, createReferralLink has already shown a toast and rejected
      // without a value, so error is undefined here.
      logger.error(`Error copying the referral ${copyType} of ${name}`, { error });
      return false;
    }
  });
  return { copy, isCopied };
}
