import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'OneFunding.CryptoDeposit.Title': 'Deposit {{asset}}',
  'OneFunding.CryptoDeposit.OnlyThisNetwork':
    'Send only {{asset}} on {{network}} to this address. Anything else may be lost.',
  'OneFunding.CryptoDeposit.NoAddress': 'You have no address on this network yet.',
  'OneFunding.CryptoDeposit.MemoNeeded': '{{label}} (required): {{value}}',
});
