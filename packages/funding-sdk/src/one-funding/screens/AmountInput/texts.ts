/*
 * Defines the wordings of the amount screens and the translation hook that is bound to them.
 * Components look a text up by its key and fill the names in double braces from the values they
 * pass along. Some keys are put together at run time, so a search for the full key may miss a use:
 * LimitInfo appends Available or Limit to a common prefix.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The names in braces have to match what callers pass, such as asset and price for ExchangeRate.
 * Among the errors, tooPrecise takes decimals because its bound is a count of places, while the
 * others take an amount. An incomplete amount has no entry.
 */
export const { useTranslation } = defineTexts({
  'Common.General.Review': 'Review',
  'OneFunding.AmountInput.Title.deposit': 'Deposit {{asset}}',
  'OneFunding.AmountInput.Title.withdraw': 'Withdraw {{asset}}',
  'OneFunding.AmountInput.SubmitButton.PayAmigoPixDeposit': 'Get PIX code',
  'OneFunding.AmountInput.SubmitButton.PayAmigoSpeiDeposit': 'Get SPEI details',
  'OneFunding.AmountInput.Available': '{{amount}} available',
  'OneFunding.AmountInput.Limit': 'Up to {{amount}}',
  'OneFunding.AmountInput.FeeOnTop': 'A fee of {{fee}} is added',
  'OneFunding.AmountInput.FeeIncluded': 'A fee of {{fee}} is taken from the amount',
  'OneFunding.AmountInput.ExchangeRate': '1 {{asset}} ≈ {{price}}',
  'OneFunding.AmountInput.ChooseAddress': 'Choose an address',
  'OneFunding.AmountInput.ChooseCard': 'Choose a card',
  'OneFunding.AmountInput.ChooseAccount': 'Choose a bank account',
  'OneFunding.AmountInput.NotLoaded': 'We couldn’t load everything that this transfer needs.',
  'OneFunding.AmountInput.Error.tooPrecise': 'Use at most {{decimals}} decimal places',
  'OneFunding.AmountInput.Error.belowMinimum': 'The minimum is {{amount}}',
  'OneFunding.AmountInput.Error.aboveBalance': 'You have only {{amount}} available',
  'OneFunding.AmountInput.Error.aboveLimit': 'The most you can move now is {{amount}}',
  'OneFunding.AmountInput.Error.aboveUnverifiedLimit':
    'Verify your ID to withdraw more than {{amount}}',
  'OneFunding.AvailableBalance.Title': 'What you can withdraw',
  'OneFunding.AvailableBalance.FeeNote': 'These amounts leave room for the fee.',
  'OneFunding.TravelRule.AmountInput.Notification.Title': 'Verification under way',
  'OneFunding.TravelRule.AmountInput.Notification.Description':
    'We’re waiting for your test deposit from {{address}}.',
  'OneFunding.TravelRule.AmountInput.Notification.Button': 'View',
});
