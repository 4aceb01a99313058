/*
 * Defines the default texts of the bitcoin vault notice and the hook that translates them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'BTC_VAULT_UPSELL.BODY':
    'The bitcoin vault pays rewards on what you put in. Rates vary, and your bitcoin is at risk.',
  'BTC_VAULT_UPSELL.LEARN_MORE': 'See how it works',
  'BTC_VAULT_UPSELL.TITLE': 'Earn on your bitcoin',
});
