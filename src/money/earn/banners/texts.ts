/*
 * Holds the English wording of the regulatory notice. The keys are spelled BANER, and
 * EarnBanners.tsx asks for them in that spelling, so both must change together.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'EARN.HOME.MICA_REGULATOR_BANER.BUTTONS.ACKNOWLEDGE': 'I understand',
  'EARN.HOME.MICA_REGULATOR_BANER.BUTTONS.LEARN_MORE': 'Read the terms',
  'EARN.HOME.MICA_REGULATOR_BANER.CONTENT':
    'European rules for crypto-assets don’t cover earning. What you allocate has no protection by a deposit guarantee or an investor compensation scheme.',
  'EARN.HOME.MICA_REGULATOR_BANER.TITLE': 'Earn isn’t a regulated service',
});
