import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'FIAT_FUNDING_LINKED_ACCOUNTS.TITLE': 'Linked accounts',
  'FIAT_FUNDING_LINKED_ACCOUNTS.EMPTY': 'Accounts that you link for deposits will show here.',
  'FIAT_FUNDING_LINKED_ACCOUNTS.DEPOSIT': 'Deposit',
  'FIAT_FUNDING_LINKED_ACCOUNTS.RECONNECT': 'Reconnect',
  'FIAT_FUNDING_LINKED_ACCOUNTS.ERROR.MESSAGE': 'We couldn’t load your linked accounts.',
  'FIAT_FUNDING_LINKED_ACCOUNTS.ERROR.BUTTON': 'Try again',
});
