/*
 * Defines the wording of the price target editor and exports the hook that components read it
 * with. The LEAD keys end in the four variants of PriceTargetViewParams, so a new variant needs a
 * text here as well.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The names in double braces are filled in by the caller, so they must match the values passed.
 */
export const { useTranslation } = defineTexts({
  'PRICE_TARGET.TITLE': 'Target price',
  'PRICE_TARGET.LEAD.buy': 'Buy when {{asset}} reaches',
  'PRICE_TARGET.LEAD.sell': 'Sell when {{asset}} reaches',
  'PRICE_TARGET.LEAD.convert': 'Convert when 1 {{asset}} is worth',
  'PRICE_TARGET.LEAD.alert': 'Tell me when {{asset}} reaches',
  'PRICE_TARGET.CONFIRM': 'Set target price',
  'PRICE_TARGET.CONFIRM_alert': 'Set alert',
  'PRICE_TARGET.NOW': 'Now {{price}}',
  'PRICE_TARGET.HIGH': 'High {{price}}',
  'PRICE_TARGET.LOW': 'Low {{price}}',
  'PRICE_TARGET.HINT': 'Drag the line, or tap the price to type',
  'PRICE_TARGET.LINE': 'Target line',
  'PRICE_TARGET.TYPE': 'Type a price',
  'PRICE_TARGET.HIDE_KEYPAD': 'Hide the keypad',
  'PRICE_TARGET.REVERSE': 'Show the price in {{asset}}',
  'PRICE_TARGET.RAISE': 'Raise the target',
  'PRICE_TARGET.LOWER': 'Lower the target',
  'PRICE_TARGET.STEP_HINT': 'Hold to repeat',
});
