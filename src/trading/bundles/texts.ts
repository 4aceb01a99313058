/*
 * Holds the English wording for bundles, from the intro to taking one apart, and turns it into the
 * translation functions that the bundle components import. The order texts of the trade are passed
 * in as a second table, so components reach both through the same hook. Components ask for a text
 * by its key and pass values for its placeholders, as the plan card does with the date of the next
 * buy.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { bundleOrderTexts } from '../trade';

/**
 * A name in double braces must match the value that the caller passes: the delisting notice passes
 * bundleName, and "DEFI" gives "Take DEFI apart", so renaming it here means renaming it there.
 * Tags such as Link and Paragraph mark parts of a sentence and have to stay paired.
 * BULLET_4_SUBTITLE ends with a space, while its link text has a key of its own; trimming it would
 * join the two when they are shown in a row. The tests find elements by this wording, for instance
 * "Take apart" and "too small to sell", so a changed sentence can break them.
 */
export const { t, useTranslation, Trans } = defineTexts(
  {
    'BUNDLES.AUTHOR.AUDIENCE': '{{count}} followers',
    'BUNDLES.AUTHOR.SINCE': 'since {{year}}',
    'BUNDLES.AUTHOR.TITLE': 'Put together by',
    'BUNDLES.AUTHOR.VERIFIED': 'Verified',
    'BUNDLES.AUTHOR.WEBSITE': 'Website',
    'BUNDLES.BALANCE.ACTIONS.UNBUNDLE': 'Take apart',
    'BUNDLES.BALANCE.TITLE': 'Your holding',
    'BUNDLES.DEFINE.ASSETS': 'What’s in it',
    'BUNDLES.DEFINE.MARKET_CLOSED.BUY':
      'The stock market is closed. Buy this bundle when it opens, or choose a regular buy above.',
    'BUNDLES.DEFINE.MARKET_CLOSED.SELL':
      'The stock market is closed. You can sell this bundle when it opens.',
    'BUNDLES.DEFINE.NOTHING_LEFT':
      'You leave out all assets of this bundle, so there is nothing to buy.',
    'BUNDLES.DEFINE.NOTHING_LEFT.CHANGE': 'Change what is left out',
    'BUNDLES.DEFINE.TITLE.BUY': 'Buy {{name}}',
    'BUNDLES.DEFINE.TITLE.SELL': 'Sell {{name}}',
    'BUNDLES.DEFINE.DELISTED':
      'You keep what can’t be sold any more: {{assets}}. To withdraw it, take the bundle apart.',
    'BUNDLES.DEFINE.TOO_SMALL_TO_SELL':
      'What is left is too small to sell. Take the bundle apart to get its assets.',
    'BUNDLES.LEAVE_OUT.TITLE': 'Leave assets out',
    'BUNDLES.LEAVE_OUT.BODY': 'Your next buys can skip some.',
    'BUNDLES.LEAVE_OUT.BODY_some': 'Left out of your next buys: {{assets}}',
    'BUNDLES.ORDERS.ANOTHER': 'Set up another',
    'BUNDLES.ORDERS.ERROR': 'We couldn’t load your regular buys',
    'BUNDLES.ORDERS.NEXT': 'Next buy on {{date}}',
    'BUNDLES.ORDERS.NONE.BODY':
      'Put in the same sum every week or month, whatever the prices do. Stop at any time.',
    'BUNDLES.ORDERS.NONE.TITLE': 'Buy regularly',
    'BUNDLES.ORDERS.PAUSED': 'Paused: see why',
    'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_DAILY_INFO':
      'Brought back to its weights every day. <Link>Learn more</Link>',
    'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_DEFAULT_INFO':
      'Brought back to its weights from time to time. <Link>Learn more</Link>',
    'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_MONTHLY_INFO':
      'Brought back to its weights every month. <Link>Learn more</Link>',
    'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_QUARTERLY_INFO':
      'Brought back to its weights every three months. <Link>Learn more</Link>',
    'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_TOKENIZED_INFO':
      'Holds tokenized stocks, which trade while their market is open. <Link>Learn more</Link>',
    'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_WEEKLY_INFO':
      'Brought back to its weights every week. <Link>Learn more</Link>',
    'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_YEARLY_INFO':
      'Brought back to its weights every year. <Link>Learn more</Link>',
    'BUNDLES.TRANSACTION.RISK_RATING.HIGHER_RISK_BUNDLE':
      'This bundle carries more risk than your answers suggest for you.',
    'BUNDLES.TRANSACTION.RISK_RATING.LOWER_RISK_BUNDLE':
      'This bundle carries less risk than your answers suggest for you.',
    'BUNDLES.TRANSACTION.VERSION_UPGRADE_PENDING.DESCRIPTION':
      'Its assets are being changed to the new version. You can trade it again in a moment.',
    'BUNDLES.TRANSACTION.VERSION_UPGRADE_PENDING.TITLE': 'This bundle is being updated',
    'BUNDLES_V2.COMPOSITION_DETAILS.DISCLAIMER':
      'Your money is split by these weights. The exact amounts follow from the prices when you buy.',
    'BUNDLES_V2.COMPOSITION_DETAILS.TITLE': 'What’s in {{name}}',
    'BUNDLES_V2.DELISTED_NOTIFICATION.BUTTON': 'Take {{bundleName}} apart',
    'BUNDLES_V2.DELISTED_NOTIFICATION.DESCRIPTION':
      'You keep what you have. To sell or withdraw its assets one by one, take the bundle apart.',
    'BUNDLES_V2.DELISTED_NOTIFICATION.TITLE': 'An asset of {{bundleName}} can’t be bought any more',
    'BUNDLES_V2.DETAILS.ALLOCATION': 'What’s in it',
    'BUNDLES_V2.DETAILS.ALLOCATION.BALANCE': 'Value',
    'BUNDLES_V2.DETAILS.ALLOCATION.DRIFT': 'Off target',
    'BUNDLES_V2.DETAILS.ALLOCATION_HINT': 'Target / now',
    'BUNDLES_V2.DETAILS.BUNDLE_LOADING_ERROR': 'Some details couldn’t be loaded.',
    'BUNDLES_V2.DETAILS.BUNDLE_LOADING_ERROR_RELOAD': 'Reload',
    'BUNDLES_V2.DETAILS.CHART_LABEL': 'If you had put in {{amount}}',
    'BUNDLES_V2.DETAILS.NOT_FOUND': 'This bundle is no longer offered.',
    'BUNDLES_V2.DETAILS.PAST_PERFORMANCE_DISCLAIMER':
      'Past performance says nothing sure about the future. <Link>Read more</Link>',
    'BUNDLES_V2.DETAILS.RISK': 'Risks',
    'BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_BODY':
      'The target is the share that each asset should have. Prices move the actual share away from it, until the bundle is brought back to its weights.',
    'BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_HEADER': 'Target and actual share',
    'BUNDLES_V2.QUOTE_DETAILS.FEE': 'Fee {{amount}}',
    'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.RECEIVES': 'Bought',
    'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.SPENDS': 'Sold',
    'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.TITLE': '{{name}} back to its weights',
    'BUNDLES_V2.RISK_SHEET.BODY':
      '<Paragraph>A bundle spreads your money over several assets. All of them can fall at once, and you can lose what you put in.</Paragraph><Paragraph>Read about each asset in our <Link>asset statements</Link>.</Paragraph>',
    'BUNDLES_V2.RISK_SHEET.TITLE': 'What can go wrong',
    'BUNDLES_V2.UNBUNDLE.CONFIRM': 'Take apart',
    'BUNDLES_V2.UNBUNDLE.BODY':
      'These assets stay in your account, and you can trade each by itself. Nothing is sold, and there is no fee.',
    'BUNDLES_V2.UNBUNDLE.DONE.BODY': 'Its assets are in your portfolio, and free to trade.',
    'BUNDLES_V2.UNBUNDLE.DONE.PORTFOLIO': 'Go to portfolio',
    'BUNDLES_V2.UNBUNDLE.DONE.TITLE': '{{name}} is taken apart',
    'BUNDLES_V2.UNBUNDLE.EMPTY': 'There is nothing left in this bundle.',
    'BUNDLES_V2.UNBUNDLE.FAILED':
      'The bundle wasn’t taken apart, and nothing has changed. Try again.',
    'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.BUTTON': 'Got it',
    'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.DESCRIPTION':
      'Your bundle is as it was. Try again in a little while.',
    'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.TITLE': 'Bundles can’t be taken apart right now',
    'BUNDLES_V2.UNBUNDLE.TITLE': 'Take {{name}} apart',
    'BUNDLES_V2.UNBUNDLE.TOTAL': 'Together',
    'BUNDLES.INTRO.STOCKS.BULLET_1.TEXT':
      'You own a share of each company, and its dividends are yours.',
    'BUNDLES.INTRO.STOCKS.BULLET_1.TITLE': 'Real stocks',
    'BUNDLES.INTRO.STOCKS.BULLET_2.TEXT':
      'All of it is traded at once, so it waits while the stock market is closed.',
    'BUNDLES.INTRO.STOCKS.BULLET_2.TITLE': 'Market hours',
    'BUNDLES.INTRO.STOCKS.BULLET_3.TEXT':
      'Each bundle has a risk rating. We tell you when it doesn’t match your own.',
    'BUNDLES.INTRO.STOCKS.BULLET_3.TITLE': 'A risk that suits you',
    'BUNDLES.INTRO.STOCKS.RECOMMENDED': 'Suits your risk',
    'BUNDLES.INTRO.STOCKS.TEXT': 'One buy spreads your money over several companies.',
    'BUNDLES.INTRO.STOCKS.TITLE': 'Bundles of stocks',
    'BUNDLES.INTRO.TOKENIZED.BULLET_1.TEXT':
      'A token follows the price of one share, which is held for you. It gives no vote.',
    'BUNDLES.INTRO.TOKENIZED.BULLET_1.TITLE': 'What a tokenized stock is',
    'BUNDLES.INTRO.TOKENIZED.BULLET_2.TEXT':
      'All of it is traded at once, so it waits while the market is closed.',
    'BUNDLES.INTRO.TOKENIZED.BULLET_2.TITLE': 'Market hours',
    'BUNDLES.INTRO.TOKENIZED.REQUIRED.ACTION': 'Start',
    'BUNDLES.INTRO.TOKENIZED.REQUIRED.TEXT':
      'This bundle holds tokenized stocks. Before you can buy it, we have to ask you a few questions about them.',
    'BUNDLES.INTRO.TOKENIZED.REQUIRED.TITLE': 'One step before you buy',
    'BUNDLES.INTRO.TOKENIZED.TEXT': 'This bundle holds companies as tokens.',
    'BUNDLES.INTRO.TOKENIZED.TITLE': 'Bundles of tokenized stocks',
    'CRYPTO_BUNDLES.INTRO.CONTINUE': 'Continue',
    'CRYPTO_BUNDLES.INTRO.NEXT': 'Next',
    'CRYPTO_BUNDLES.INTRO.SEE_BUNDLES': 'See the bundles',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_1_SUBTITLE': 'One buy spreads your money by fixed weights.',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_1_TITLE': 'Many assets, one decision',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_2_SUBTITLE': 'Sell any part of it whenever you like.',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_2_TITLE': 'In and out at any time',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_3_SUBTITLE':
      'Regular rebalancing keeps one asset from outgrowing the rest.',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_3_TITLE': 'Kept in balance',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE':
      'The assets in a bundle are yours. Take it apart to hold each by itself. ',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK': 'How is a bundle priced?',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK_POPOVER_BODY':
      'A bundle has no price of its own. It is worth what its assets are worth together, at their current prices.',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK_POPOVER_TITLE': 'The price of a bundle',
    'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_TITLE': 'It stays yours',
    'CRYPTO_BUNDLES.INTRO.SCREEN.SUBTITLE': 'A basket of assets that you buy and sell as one.',
    'CRYPTO_BUNDLES.INTRO.SCREEN.TITLE': 'Meet bundles',
    'CRYPTO_BUNDLES.INTRO.FAQ': 'Questions and answers',
    'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.EMPTY.SUBTITLE':
      'We add new ones from time to time. Until then, all bundles are in the search.',
    'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.EMPTY.TITLE': 'No bundle matches your risk yet',
    'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.ERROR.SUBTITLE': 'All bundles are in the search.',
    'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.ERROR.TITLE': 'We couldn’t load our suggestions',
  },
  bundleOrderTexts,
);
