/*
 * Defines the one text shown when the wallet can't be asked.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'OneFunding.WalletPay.NotAsked':
    'We couldn’t reach your wallet. Nothing has been paid: try again, or choose another method.',
});
