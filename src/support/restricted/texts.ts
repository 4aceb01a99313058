/*
 * Defines the texts of the restricted-account banner and screen and hands out the hook that reads
 * them. Both components repeat the keys as literals, so a renamed key has to change there too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'INAPP_SUPPORT_CENTER.COMMON.LEARN_MORE': 'Learn more',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BANNER.BODY':
    'We have limited it to protect you from a possible scam.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BANNER.TITLE': 'Your account is restricted',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BODY':
    'We saw signs that somebody may be trying to scam you, and have limited your account to protect your money. Stop talking to anybody who tells you to move it. We will never ask for your password or a code.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CONTACT': 'Contact support',
});
