/*
 * Texts of the Lightning withdrawal screen. The last part of each `Error` key equals a `type` of
 * `RequestProblem`, as the screen builds the key from it, so a new type needs a text here too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Only the two limit texts have a place for `{{amount}}`. It arrives formatted with its asset, so
 * the text must not add a unit.
 */
export const { useTranslation } = defineTexts({
  'Common.General.Amount': 'Amount',
  'Common.General.ExpiresIn': 'Expires in',
  'Common.General.Review': 'Review',
  'OneFunding.LightningWithdrawal.Title': 'Withdraw BTC',
  'OneFunding.LightningWithdrawal.Description':
    'Create a request in the wallet that should get the bitcoin, then paste or scan it.',
  'OneFunding.LightningWithdrawal.Request': 'Lightning request',
  'OneFunding.LightningWithdrawal.Paste': 'Paste',
  'OneFunding.LightningWithdrawal.Scan': 'Scan',
  'OneFunding.LightningWithdrawal.UseLast': 'Use your last request',
  'OneFunding.LightningWithdrawal.NotLoaded': 'We couldn’t load your limits.',
  'OneFunding.LightningWithdrawal.Error.invalid': 'This isn’t a Lightning request',
  'OneFunding.LightningWithdrawal.Error.expired': 'This request has expired. Create a new one.',
  'OneFunding.LightningWithdrawal.Error.noAmount':
    'This request has no amount. Create one with an amount.',
  'OneFunding.LightningWithdrawal.Error.belowMinimum': 'The minimum is {{amount}}',
  'OneFunding.LightningWithdrawal.Error.aboveMaximum':
    'The most you can withdraw now is {{amount}}',
});
