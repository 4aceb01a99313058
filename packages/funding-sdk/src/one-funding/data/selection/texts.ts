/*
 * Declares the texts of the selection hooks together with the SDK's shared ones, and gives out the
 * useTranslation that is bound to them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { fundingSDKTexts } from '../../../core/texts';

/**
 * Some keys are put together at run time, so a search for the whole key won't find their use. The
 * Schema keys must end in the names used as keys of the SEPA config, and SecuresLoans_none is
 * reached by asking for SecuresLoans with the context "none".
 */
export const selectionTexts = defineTexts(
  {
    'InfoItems.WithdrawalConfirmation.Network': 'Network',
    'InfoItems.WithdrawalConfirmation.Method': 'Method',
    'Common.General.DepositMethod': 'Deposit method',
    'OneFunding.AssetSelection.New': 'New',
    'OneFunding.SelectedItem.Address': 'To',
    'OneFunding.SecuresLoans':
      'Part of this balance secures your loans. Withdrawing the rest brings a liquidation closer.',
    'OneFunding.SecuresLoans_none': 'This balance secures your loans.',
    'OneFunding.Plaid.YourBank': 'Your bank',
    'OneFunding.Plaid.Schema.SEPA': 'SEPA',
    'OneFunding.Plaid.Schema.InstantSEPA': 'SEPA Instant',
    'OneFunding.Plaid.Schema.FPS': 'Faster Payments',
    'OneFunding.Plaid.BankAuthorizationExpiredForXBank':
      'Your connection to {{bankName}} has expired.',
    'OneFunding.Plaid.Reauthorize': 'Reconnect',
    'OneFunding.Plaid.SomeAccountsInstantWithdrawalsNotAvailableForXBank':
      'Some of your accounts can’t receive instant withdrawals.',
    'OneFunding.Plaid.InstantWithdrawalNotSupportedByYourBank':
      'Your bank doesn’t take instant withdrawals.',
    'OneFunding.Plaid.UseACHTransfer': 'Use ACH',
  },
  fundingSDKTexts,
);
export const { useTranslation } = selectionTexts;
