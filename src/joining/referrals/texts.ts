/*
 * Holds the texts of the invitation screens by key, and gives out the translation hook made from
 * them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The line breaks in REFERRALS_DETAILS.BODY put each of its four sentences on a line of its own.
 */
export const { useTranslation } = defineTexts({
  'PTL.SUCCESS.CLOSE_ACTION': 'Close',
  'REFERRALS.DYNAMIC_PLAN_EARNED.TITLE': 'Your reward',
  'REFERRALS.ENGAGE_FLOW.TITLE': 'Getting started',
  'REFERRALS_DETAILS.BODY':
    'Create your account with your friend’s code.\nVerify who you are.\nTake the steps that your friend’s plan names, such as a first trade.\nYou’re both paid as soon as they’re done.',
  'REFERRALS_DETAILS.FOOTER_LINK': 'Read the terms',
  'REFERRALS_DETAILS.MAX_REWARD': 'Each new customer can get one welcome reward.',
  'REFERRALS_DETAILS.TITLE': 'How invitations work',
});
