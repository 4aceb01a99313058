import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'OneFunding.AssetSelection.Title.deposit': 'Deposit',
  'OneFunding.AssetSelection.Title.withdraw': 'Withdraw',
  'OneFunding.NetworkSelection.Title': 'Choose a network',
  'OneFunding.MethodSelection.Title': 'Choose a method',
});
