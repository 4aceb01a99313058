/*
 * Defines the keypad's accessibility labels in English and the hook that reads them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'amountInput.decimalSeparator': 'Decimal separator',
  'amountInput.delete': 'Delete',
});
