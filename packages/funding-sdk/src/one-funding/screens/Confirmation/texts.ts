/*
 * Texts for reviewing and confirming a transfer, for waiting on its outcome and for explaining why
 * it stopped. `Title` and `Button` come in a pair for deposits and withdrawals, `Problem` has one
 * text for each named obstacle, and `Ended` one for each outcome.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Several texts state that nothing has been sent or paid, so they fit only where that is certain.
 * When the outcome can't be known, `Ended.unknown` must be used instead, as it claims neither
 * success nor failure and points to the history. Many `Problem` texts also name the way out, such
 * as going back to change the amount, so they have to match what the customer can do on the screen
 * that shows them.
 */
export const { useTranslation } = defineTexts({
  'OneFunding.Confirmation.Title.deposit': 'Review deposit',
  'OneFunding.Confirmation.Title.withdraw': 'Review withdrawal',
  'OneFunding.Confirmation.Button.deposit': 'Confirm deposit',
  'OneFunding.Confirmation.Button.withdraw': 'Confirm withdrawal',
  'OneFunding.Confirmation.Checking': 'Checking whether it went through…',
  'OneFunding.Confirmation.FeeNotLoaded': 'We couldn’t load the fee. Nothing has been sent.',
  'OneFunding.Confirmation.NotAsked':
    'We couldn’t check your security settings. Nothing has been sent: try again.',
  'OneFunding.Confirmation.Problem.bankBalance':
    'Your bank account doesn’t hold this much. Go back to change the amount.',
  'OneFunding.Confirmation.Problem.cardCheckLeft':
    'You left before your bank could approve the payment. Nothing has been paid.',
  'OneFunding.Confirmation.Problem.cardRefused':
    'Your bank didn’t approve the payment. Try again, or go back to use another card.',
  'OneFunding.Confirmation.Problem.declinesExceeded':
    'Your cards were declined too often. Try again tomorrow, or use another method.',
  'OneFunding.Confirmation.Problem.walletRefused':
    'This card in your wallet can’t be used here. Try again with another one.',
  'OneFunding.Confirmation.Problem.codeRefused':
    'Your bank didn’t accept this code. Go back to enter a new one.',
  'OneFunding.Confirmation.Problem.linkLapsed':
    'Your bank asks you to sign in again. Go back to reconnect it.',
  'OneFunding.Confirmation.Problem.nameMismatch':
    'This bank account isn’t in your name. Go back to choose another.',
  'OneFunding.Confirmation.Problem.outOfBounds':
    'This amount is outside what you can deposit now. Go back to change it.',
  'OneFunding.Confirmation.Problem.rateExpired':
    'The exchange rate has changed, so nothing was sent. Check it and confirm again.',
  'OneFunding.Confirmation.Ended.succeeded': 'Your transfer has been submitted',
  'OneFunding.Confirmation.Ended.failed': 'Your transfer didn’t go through',
  'OneFunding.Confirmation.Ended.unknown':
    'We can’t tell yet whether your transfer went through. Check your history.',
});
