/*
 * Defines the English texts of the migration panel and the useTranslation hook that reads them;
 * the lang files repeat the keys.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'PAY_APP_MIGRATION.BODY':
    'Send money, get paid and manage your card in Bixo. You sign in with this same account.',
  'PAY_APP_MIGRATION.GET': 'Get Bixo',
  'PAY_APP_MIGRATION.OPEN': 'Open Bixo',
  'PAY_APP_MIGRATION.TITLE': 'Payments are in Bixo',
});
