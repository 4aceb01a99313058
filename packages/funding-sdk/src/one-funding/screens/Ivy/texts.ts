/*
 * Holds the wording of the Ivy deposit: the disclaimer and the reasons for which it can end
 * unapproved.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The lowercase keys match the ENDINGS of the confirmation screen, which builds two of them from
 * the error.
 */
export const { useTranslation } = defineTexts({
  'OneFunding.Ivy.ConfirmDisclaimer':
    'Ivy takes you to your bank to approve this transfer. Use an account in your own name.',
  'OneFunding.Ivy.blocked': 'We couldn’t open your bank. Allow pop-ups, and try again.',
  'OneFunding.Ivy.left':
    'You left before approving. If you did approve the transfer, it will still show up in your history.',
  'OneFunding.Ivy.refused':
    'Your bank didn’t approve the transfer. Try again, or choose another method.',
});
