/*
 * Supplies the wording of the support screens: the ways to get in touch, the account manager,
 * restricted accounts and the titles of the support levels. The table goes to defineTexts once,
 * and screens read it through the useTranslation hook that comes back. A text is found by its key,
 * so a renamed key has to be changed where it is used too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * {{time}} is a slot for the caller to fill: with "5 minutes" the chat text reads "Messages are
 * answered in about 5 minutes". The two WAIT keys differ in nothing but their ending, _chat or
 * _voice, whose lower case is part of the key.
 */
export const { useTranslation } = defineTexts({
  'INAPP_SUPPORT_CENTER.COMMON.CONTACT_US': 'Contact us',
  'INAPP_SUPPORT_CENTER.COMMON.LEARN_MORE': 'Learn more',
  'INAPP_SUPPORT_CENTER.CONTACT.CALL': 'Call us',
  'INAPP_SUPPORT_CENTER.CONTACT.CALL_DESCRIPTION': 'From the app, so that we know it is you',
  'INAPP_SUPPORT_CENTER.CONTACT.CONVERSATIONS': 'Your conversations',
  'INAPP_SUPPORT_CENTER.CONTACT.FORM': 'Write an e-mail',
  'INAPP_SUPPORT_CENTER.CONTACT.FORM_DESCRIPTION': 'We answer by e-mail',
  'INAPP_SUPPORT_CENTER.CONTACT.WAIT_chat': 'Messages are answered in about {{time}}',
  'INAPP_SUPPORT_CENTER.CONTACT.WAIT_voice': 'The wait is about {{time}}',
  'INAPP_SUPPORT_CENTER.MANAGER.BOOK': 'Book a meeting',
  'INAPP_SUPPORT_CENTER.MANAGER.BOOKED': 'Your meeting is booked',
  'INAPP_SUPPORT_CENTER.MANAGER.ROLE': 'Your account manager',
  'INAPP_SUPPORT_CENTER.MANAGER.WRITE': 'Write an e-mail',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BANNER.BODY':
    'We have limited it to protect you from a possible scam.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BANNER.TITLE': 'Your account is restricted',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BODY':
    'We saw signs that somebody may be trying to scam you, and have limited your account to protect your money. Stop talking to anybody who tells you to move it. We will never ask for your password or a code.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CONTACT': 'Contact support',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CRYPTO': 'What about my crypto?',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED_CRYPTO.BODY':
    'It is all there, and it is yours. You can’t send it to another address until we have talked, because a transfer on a blockchain can’t be taken back by anybody.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED_CRYPTO.TITLE': 'Your crypto is safe with us',
  'INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.PRIORITY_SUPPORT.TITLE': 'Priority support',
  'INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.VIP_SUPPORT.TITLE': 'VIP support',
  'INAPP_SUPPORT_CENTER.SUPPORT_TITLE': 'Support',
});
