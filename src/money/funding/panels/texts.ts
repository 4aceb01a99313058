/*
 * Holds the texts of the address sheet. A suffix such as _ofAsset or _onNetwork marks the variant
 * that is used when that context is passed.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'DEPOSITS.FULL_ADDRESS.TITLE': 'Full address',
  'DEPOSITS.FULL_ADDRESS.TITLE_ofAsset': 'Full {{asset}} address',
  'DEPOSITS.FULL_ADDRESS.SUBTITLE': 'On the {{network}} network',
  'DEPOSITS.CRYPTO.V2.WARNING': 'Send only {{asset}} to this address. Anything else may be lost.',
  'DEPOSITS.CRYPTO.V2.WARNING_onNetwork':
    'Send only {{asset}} on the {{network}} network to this address. Anything else may be lost.',
  'FUNDING.COPY_ADDRESS': 'Copy address',
});
