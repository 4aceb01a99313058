/*
 * Holds the English texts of the portfolio, passes them to defineTexts together with those of the
 * chart, and exports the result and its translation hook. Components look texts up by key, so a
 * key renamed here has to be renamed where it is used, for instance SHARE.PORTFOLIO in the share
 * button.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { chartTexts } from '../../markets/chart';

/**
 * Names in double braces, such as {{amount}} or {{asset}}, are filled in by the caller and must
 * keep their spelling when a sentence is reworded. Several bodies promise how a figure is worked
 * out: the change in value leaves out deposits, withdrawals and borrowed money, and the unrealized
 * return ignores the chart's time range. Whoever changes such a calculation has to change its
 * sentence too. Prefixes don't mark a strict border, as the signed-out texts mix
 * NEXT_BEST_ACTIONS.WELCOME with PORTFOLIO.SIGNED_OUT.
 */
export const portfolioTexts = defineTexts(
  {
    'SHARE.PORTFOLIO': 'Share your portfolio',
    'DEX_PORTFOLIO.DEGRADED_NOTIFICATION.BODY':
      'Your total and your return are shown without them. They are safe, and come back by themselves.',
    'DEX_PORTFOLIO.DEGRADED_NOTIFICATION.TITLE': 'On-chain assets can’t be loaded',
    'PORTFOLIO.ASSETS': 'Your assets',
    'PORTFOLIO.BALANCE_CHANGE': 'Change {{performanceIndicator}}',
    'PORTFOLIO.BALANCE_CHANGE.BODY':
      'What you gained or lost over this time. Money that came in or went out doesn’t count, and neither does what you borrowed.',
    'PORTFOLIO.BALANCE_CHANGE.TITLE': 'Change in value',
    'PORTFOLIO.BORROWED': 'Includes {{amount}} you borrowed',
    'PORTFOLIO.BUNDLES_INCLUDED': 'Counted above',
    'PORTFOLIO.CHART.ERROR': 'We couldn’t load the chart',
    'PORTFOLIO.CHART.LABEL': 'Value of your portfolio over time',
    'PORTFOLIO.CHART.RANGE': 'Time range of the chart',
    'PORTFOLIO.CHART.YESTERDAY': 'Yesterday',
    'PORTFOLIO.DEFI_EARN_CARD.BODY':
      'On-chain vaults pay rewards. Rates vary, and your money is at risk.',
    'PORTFOLIO.DEFI_EARN_CARD.TITLE': 'Earn on your {{asset}}',
    'PORTFOLIO.EMPTY.ADD_MONEY': 'Deposit',
    'PORTFOLIO.EMPTY.BODY': 'What you own will show up here, with its value and how it did.',
    'PORTFOLIO.EMPTY.TITLE': 'Your portfolio starts here',
    'PORTFOLIO.ERROR.BODY': 'Your assets are safe. Try again in a moment.',
    'PORTFOLIO.ERROR.TITLE': 'We couldn’t load your portfolio',
    'PORTFOLIO.FUTURES_MISSING.BODY':
      'The total leaves out what you may have there. Open positions and their limits stay.',
    'PORTFOLIO.FUTURES_MISSING.TITLE': 'Your futures can’t be loaded',
    'PORTFOLIO.ON_CHAIN': 'In your on-chain wallet',
    'PORTFOLIO.OUTDATED.BODY': 'Balances may be out of date. We keep trying.',
    'PORTFOLIO.OUTDATED.TITLE': 'We can’t refresh your portfolio',
    'PORTFOLIO.ROW_RETURN.HINT': 'Switches the time that the percentages are about',
    'PORTFOLIO.ROW_RETURN.todaysReturn': 'Past 24 hours',
    'PORTFOLIO.ROW_RETURN.unrealizedReturn': 'Since purchase',
    'PORTFOLIO.SECTIONS.bundles': 'Bundles',
    'PORTFOLIO.SECTIONS.crypto': 'Crypto',
    'PORTFOLIO.SECTIONS.equities': 'Stocks',
    'PORTFOLIO.SECTIONS.fiat': 'Cash',
    'PORTFOLIO.SECTIONS.futures': 'Futures',
    'PORTFOLIO.SECTIONS.stablecoin': 'Stablecoins',
    'PORTFOLIO.SECTIONS.tokenized_asset': 'Tokenized stocks',
    'NEXT_BEST_ACTIONS.WELCOME.BODY':
      'Sign in to see your crypto, stocks and cash, and how they are doing.',
    'PORTFOLIO.SIGNED_OUT.CTA': 'Sign in',
    'NEXT_BEST_ACTIONS.WELCOME.HEADING': 'All you own, in one place',
    'PORTFOLIO.TITLE': 'Portfolio',
    'PORTFOLIO.TOTAL_VALUE': 'Total value',
    'PORTFOLIO.UNREALIZED_RETURN': 'Unrealized return',
    'PORTFOLIO.UNREALIZED_RETURN.BODY':
      'What the assets you hold now are worth, less what you paid for them. It doesn’t depend on the chart’s time range.',
    'PORTFOLIO.UNREALIZED_RETURN.LABEL': 'Unrealized return',
    'PORTFOLIO.UNREALIZED_RETURN.HINT': 'Switches between amount and percentage',
    'STOCK_LENDING.ON_LOAN': 'On loan',
  },
  chartTexts,
);

/**
 * Taken from the same object, so one hook serves the portfolio's own keys and the chart's.
 */
export const { useTranslation } = portfolioTexts;
