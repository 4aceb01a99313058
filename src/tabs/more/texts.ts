/*
 * Holds the wording of the More tab and exports a useTranslation hook bound to it. Callers fill
 * the names in double braces, such as count, leverage or amount.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys that end in _one and _other are two forms of one text, picked by count: 1 gives "1 order is
 * waiting for its listing", 3 gives "3 orders are waiting for their listing". The text for days
 * ahead needs no singular, because today and tomorrow have texts of their own.
 */
export const { useTranslation } = defineTexts({
  'MORE.CARDS.BIXO.DESCRIPTION': 'Send money, get paid, and pay by card',
  'MORE.CARDS.BIXO.TITLE': 'Bixo',
  'MORE.CARDS.IPOS.DESCRIPTION': 'Order shares before they are listed',
  'MORE.CARDS.IPOS.ORDERS_one': '{{count}} order is waiting for its listing',
  'MORE.CARDS.IPOS.ORDERS_other': '{{count}} orders are waiting for their listing',
  'MORE.CARDS.IPOS.TITLE': 'Coming listings',
  'MORE.CARDS.PERPS.DESCRIPTION': 'Trade both ways with up to {{leverage}}× leverage',
  'MORE.CARDS.PERPS.TITLE_V2': 'Futures',
  'MORE.CARDS.PRO.DESCRIPTION': 'Order books, charts and margin',
  'MORE.CARDS.PRO.TITLE': '{{APP_TITLE}} Pro',
  'MORE.CARDS.PROPS.DESCRIPTION': 'Prove how you trade, then trade with our money',
  'MORE.CARDS.PROPS.TITLE': 'Prop challenge',
  'MORE.CARDS.RECURRING_BUYS.EMPTY_TEXT_V2': 'Buy the same amount every week or month',
  // Two or more.
  'MORE.CARDS.RECURRING_BUYS.NEXT_ORDER.FUTURE': 'Next order in {{amount}} days',
  'MORE.CARDS.RECURRING_BUYS.NEXT_ORDER.TODAY': 'Next order today',
  'MORE.CARDS.RECURRING_BUYS.NEXT_ORDER.TOMORROW': 'Next order tomorrow',
  'MORE.CARDS.RECURRING_BUYS.TITLE_V2': 'Recurring buys',
  'MORE.CARDS.TOVIK.DESCRIPTION': 'Your own wallet for any network',
  'MORE.CARDS.TOVIK.TITLE': 'Tovik',
  'MORE.EMPTY.BODY': 'Come back soon.',
  'MORE.EMPTY.TITLE': 'Nothing here yet',
});
