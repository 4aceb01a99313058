/*
 * Holds the wording of the iDEAL payment, from waiting for the bank to each way it can end, behind
 * the useTranslation hook that both iDEAL screens share.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The connecting screen puts its stage into the key, so each stage needs both a Title and a Text
 * under exactly its name: the ending 'left' reads OneFunding.Ideal.left.Title.
 */
export const { useTranslation } = defineTexts({
  'OneFunding.Ideal.NotAsked': 'We couldn’t check your security settings. Try again.',
  'OneFunding.Ideal.waiting.Title': 'Approve the payment at your bank',
  'OneFunding.Ideal.waiting.Text':
    'Your bank opens in a window of its own. Come back here when you’re done.',
  'OneFunding.Ideal.checking.Title': 'Completing your deposit',
  'OneFunding.Ideal.checking.Text': 'This takes only a moment.',
  'OneFunding.Ideal.left.Title': 'You left before approving',
  'OneFunding.Ideal.left.Text':
    'If you did approve the payment at your bank, it will still show up in your history.',
  'OneFunding.Ideal.refused.Title': 'Your bank didn’t approve the payment',
  'OneFunding.Ideal.refused.Text': 'Try again, or choose another method.',
  'OneFunding.Ideal.unavailable.Title': 'iDEAL isn’t available here',
  'OneFunding.Ideal.unavailable.Text':
    'This version of the app can’t open it. Nothing has been paid: choose another method.',
  'OneFunding.Ideal.code.Title': 'That code wasn’t accepted',
  'OneFunding.Ideal.code.Text': 'Nothing has been paid. Try again with a new code.',
});
