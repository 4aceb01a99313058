/*
 * Defines the card's English texts under their keys and exports the translation hook bound to
 * them. Components ask for a text by its key and pass the values for its placeholders, as the
 * share stepper does with `asset`.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The names in double braces must match those that callers pass. Keys ending in `_one` and
 * `_other` are the plural forms of one text, chosen by `count`, so both need the same
 * placeholders.
 */
const portfolioBuilderTexts = defineTexts({
  'ORVAX_CHAT.PORTFOLIO_BUILDER.APPROVE': 'Yes, go on',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.ASSETS_one': '{{count}} asset',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.ASSETS_other': '{{count}} assets',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.CHANGE_ASSETS': 'Change assets',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.CLOSED': 'No longer open',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.DECLINE': 'No, thanks',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.DECLINED': 'You declined this.',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.EDITABLE_one': '{{count}} asset · editable',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.EDITABLE_other': '{{count}} assets · editable',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.HINT': 'Choose an asset to change its share',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.QUESTION': 'Split {{amount}} like this?',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.LESS': 'Less {{asset}}',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.MORE': 'More {{asset}}',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.SWIPE': 'Swipe to approve',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.SWIPE_COMPLETE': 'Portfolio approved',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.SWIPE_PROCESSING': 'Sending your portfolio',
  'ORVAX_CHAT.PORTFOLIO_BUILDER.TITLE': 'Your portfolio',
});

export const { useTranslation } = portfolioBuilderTexts;
