/*
 * Holds the English texts of the success screen and hands out the translation hook that its
 * components share. Several keys are put together at run time: useFundingSuccessScreen inserts the
 * outcome between 'OneFunding.Success.' and '.Title' or '.Text', and getSuccessButtons builds some
 * of the button keys.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { selectionTexts } from '../../data/selection/texts';

/**
 * Searching for a whole key may find no use of it, so look at those two places before renaming or
 * removing one. Each outcome needs both a Title and a Text; 'deposit' and 'withdraw' among them
 * are the FundingMode values themselves. The {{amount}} is filled with an amount that is already
 * formatted with its asset.
 */
export const { useTranslation } = defineTexts(
  {
    'Common.General.Date': 'Date',
    'Common.General.ViewRequest': 'View request',
    'Common.General.ViewTransaction': 'View receipt',
    'Common.General.ViewTransactions': 'View history',
    'Common.MethodNamesAndDescription.MoneyGramCashPickup': 'MoneyGram cash pickup',
    'InfoItems.WithdrawalConfirmation.ReadyForPickup': 'Ready for pickup',
    'OneFunding.MoneyGram.Success.FindLocations': 'Find a location',
    'OneFunding.MoneyGram.Success.Reference': 'Reference number',
    'OneFunding.MoneyGram.Success.Receipt': 'View receipt or cancel',
    'OneFunding.MoneyGram.Success.Bring':
      'Show this number and a government ID in your own name at any MoneyGram location.',
    'OneFunding.Success.BuyBitcoin': 'Buy Bitcoin',
    'OneFunding.Success.BuyNow': 'Buy now',
    'OneFunding.Success.Convert': 'Convert',
    'OneFunding.Success.ExploreAllFeatures': 'Explore all features',
    'OneFunding.Success.ExploreMarkets': 'Explore markets',
    'OneFunding.Success.arrived.Title': 'Deposit received',
    'OneFunding.Success.arrived.Text': '{{amount}} is in your portfolio.',
    'OneFunding.Success.deposit.Title': 'Deposit on its way',
    'OneFunding.Success.deposit.Text': 'We’ll tell you when {{amount}} has arrived.',
    'OneFunding.Success.failed.Title': 'Your deposit didn’t go through',
    'OneFunding.Success.failed.Text':
      '{{amount}} wasn’t added to your balance. The receipt says why.',
    'OneFunding.Success.withdraw.Title': 'Withdrawal on its way',
    'OneFunding.Success.withdraw.Text': '{{amount}} has left your portfolio.',
    'OneFunding.Success.cashPickup.Title': 'Your cash is on its way',
    'OneFunding.Success.cashPickup.Text': 'You can collect {{amount}}.',
    'OneFunding.Success.approval.Title': 'Sent for approval',
    'OneFunding.Success.approval.Text': '{{amount}} moves once your request is approved.',
  },
  selectionTexts,
);
