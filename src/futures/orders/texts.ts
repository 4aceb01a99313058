import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const orderTexts = defineTexts({
  'FUTURES.PAYMENT.WALLET.apple': 'Apple Pay',
  'FUTURES.PAYMENT.WALLET.google': 'Google Pay',
});

export const { t, useTranslation, Trans } = orderTexts;
