/*
 * Holds the texts for copying and sharing invites; t comes without a hook, so plain async
 * functions can call it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t } = defineTexts({
  'generateReferralLink.error': 'We couldn’t make your invite link. Please try again.',
  'referrals.inviteMessage': 'Join me on {{APP_TITLE}} with my code {{code}}: {{referralLink}}',
  'referrals.copied.code': 'Code copied',
  'referrals.copied.link': 'Link copied',
});
