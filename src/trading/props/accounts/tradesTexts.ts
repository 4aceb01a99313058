/*
 * Holds the wording of the trades screen. BOUGHT and SOLD are reached through a key composed from
 * the trade's side.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'PROPS.TRADES.BOUGHT': 'Bought {{volume}}',
  'PROPS.TRADES.EMPTY.BODY': 'What this account buys and sells will stand here.',
  'PROPS.TRADES.EMPTY.TITLE': 'No trades yet',
  'PROPS.TRADES.PRICE': 'at {{price}}',
  'PROPS.TRADES.SOLD': 'Sold {{volume}}',
  'PROPS.TRADES.TITLE': 'Trades',
});
