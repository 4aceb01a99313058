/*
 * Defines the wording of the selection screens and gives out the useTranslation hook they share.
 * Several keys are completed at run time: the funding mode ends the asset title and the network
 * hint, and the chosen kind ends the segment labels. A new mode or kind therefore needs its own
 * entry here.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { fundingSDKTexts } from '../../../core/texts';

/**
 * The shared texts come in as the second argument, and the screens rely on them: the Close button
 * asks this hook for Common.General.Close, which the first object does not contain.
 */
export const { useTranslation } = defineTexts(
  {
    'Common.General.Clear': 'Clear',
    'Common.General.Deposit': 'Deposit',
    'OneFunding.AssetSelection.Title.deposit': 'Deposit',
    'OneFunding.AssetSelection.Title.withdraw': 'Withdraw',
    'OneFunding.AssetSelection.Search': 'Search assets',
    'OneFunding.AssetSelection.Kind.allAssets': 'All',
    'OneFunding.AssetSelection.Kind.cryptoAssets': 'Crypto',
    'OneFunding.AssetSelection.Kind.fiatAssets': 'Cash',
    'OneFunding.AssetSelection.Kind.tokenizedAssets': 'Stocks',
    'OneFunding.AssetSelection.NoAssetsSearchResults': 'No assets found',
    'OneFunding.AssetSelection.NoAssetsAvailableWithdrawal': 'Nothing to withdraw yet',
    'OneFunding.AssetSelection.NoAssetsAvailableWithdrawalInstructions':
      'What you deposit or buy can be withdrawn from here.',
    'OneFunding.NetworkSelection.Title': 'Choose a network',
    'OneFunding.NetworkSelection.Hint.deposit':
      'Choose the network you’re sending {{asset}} on. Coins sent on another network may be lost.',
    'OneFunding.NetworkSelection.Hint.withdraw':
      'Choose a network that the receiving wallet supports. {{asset}} sent on another may be lost.',
    'OneFunding.NetworkSelection.Delays': 'Delays',
    'OneFunding.MethodSelection.Title': 'Choose a method',
    'OneFunding.MethodSelection.Limits': 'See your limits',
    'OneFunding.AutoEarnDisclaimer.Title': 'Your {{asset}} will earn rewards',
    'OneFunding.AutoEarnDisclaimer.Text':
      'Auto Earn is on, so what you deposit starts earning by itself. You can still trade or withdraw it at any time.',
    'OneFunding.AutoEarnDisclaimer.Continue': 'Continue',
  },
  fundingSDKTexts,
);
