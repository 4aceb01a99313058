/*
 * Holds the English texts of the share sheet, its cards and its messages, and gives out the
 * translators bound to them. Messages come in pairs: MESSAGE ends in a link, and DEFAULT_MESSAGE
 * says the same without one, for when no link could be made.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The names in double braces are filled in by the caller and must match letter for letter. They
 * differ between messages: the link is bundleInviteLink for a bundle, ipoInviteLink for an IPO and
 * link elsewhere. A key is one flat string, dots included.
 */
export const { t, useTranslation } = defineTexts({
  'BUNDLES_V2.SHARE.DEFAULT_MESSAGE':
    'Take a look at the {{bundleSymbol}} bundle on {{APP_TITLE}}.',
  'BUNDLES_V2.SHARE.MESSAGE':
    'Take a look at the {{bundleSymbol}} bundle on {{APP_TITLE}}: {{bundleInviteLink}}',
  'SHARE.BUTTON': 'Share',
  'SHARE.CARD.ATH': 'All-time high',
  'SHARE.CARD.BRAND': '{{APP_TITLE}}',
  'SHARE.CARD.BUNDLE': '{{bundleSymbol}} bundle',
  'SHARE.CARD.FAILED': 'We couldn’t load this',
  // Of the period that is named below it.
  'SHARE.CARD.HIGH': 'New high',
  'SHARE.CARD.IPO': 'Coming to the market',
  'SHARE.CARD.IPO_BODY': 'Be there from the first day.',
  'SHARE.CARD.PNL': 'My return on {{asset}}',
  'SHARE.CARD.PORTFOLIO': 'My portfolio',
  'SHARE.CARD.UNREALIZED_RETURN': 'My unrealized return',
  'SHARE.FAILED': 'We couldn’t share this. Please try again.',
  'SHARE.SAVED': 'The picture is in your downloads',
  'SHARE.SAVED_WITH_MESSAGE': 'The picture is in your downloads, and your message is copied.',
  'SHARE.TITLE': 'Share',
  'SHARE_ASSET.IPO.DEFAULT_MESSAGE': '{{companyName}} is coming to the market.',
  'SHARE_ASSET.IPO.MESSAGE': '{{companyName}} is coming to the market. See more: {{ipoInviteLink}}',
  'SHARE_ASSET.PNL.DEFAULT_MESSAGE': 'I own {{asset}} on {{APP_TITLE}}.',
  'SHARE_ASSET.PNL.MESSAGE': 'I own {{asset}} on {{APP_TITLE}}. Join me: {{link}}',
  'SHARE_ASSET.PRICE.DEFAULT_MESSAGE': '{{asset}} on {{APP_TITLE}}.',
  'SHARE_ASSET.PRICE.MESSAGE': '{{asset}} on {{APP_TITLE}}: {{link}}',
  'SHARE_PORTFOLIO.DEFAULT_MESSAGE': 'I invest with {{APP_TITLE}}.',
  'SHARE_PORTFOLIO.MESSAGE': 'I invest with {{APP_TITLE}}. Join me: {{link}}',
});
