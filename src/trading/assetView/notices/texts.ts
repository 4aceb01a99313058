/*
 * Holds the wording of the notices and provides the translation hook and Trans bound to it. Names
 * in double braces are filled from the values a caller passes, and tags in angle brackets from the
 * components given to Trans, so renaming either here means renaming it at the caller. Some keys
 * are put together at run time, so searching for a whole key may not find its use.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Each corporate action kind needs a pair here, its name and its name with _DETAIL, because Tile
 * builds both keys from the kind. A dividend reads "Dividend" with the formatted cash filled into
 * the line below it. The details of EARNINGS_CALL and REVERSE_SPLIT have no placeholder, so a term
 * missing from the event can't hide them.
 */
export const noticesTexts = defineTexts({
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_AND_STOCK_MERGER': 'Merger',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_AND_STOCK_MERGER_DETAIL':
    '{{cash}} and {{shares}} new shares for each',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_MERGER': 'Merger',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_MERGER_DETAIL': '{{cash}} for each share',
  'ASSET_DETAIL.CORPORATE_ACTIONS.DIVIDEND': 'Dividend',
  'ASSET_DETAIL.CORPORATE_ACTIONS.DIVIDEND_DETAIL': '{{cash}} for each share',
  'ASSET_DETAIL.CORPORATE_ACTIONS.EARNINGS_CALL': 'Earnings call',
  'ASSET_DETAIL.CORPORATE_ACTIONS.EARNINGS_CALL_DETAIL': 'The company presents its results',
  'ASSET_DETAIL.CORPORATE_ACTIONS.ERROR': 'We couldn’t load what is coming up',
  'ASSET_DETAIL.CORPORATE_ACTIONS.FORWARD_SPLIT': 'Stock split',
  'ASSET_DETAIL.CORPORATE_ACTIONS.FORWARD_SPLIT_DETAIL': 'Each share becomes {{ratio}}',
  'ASSET_DETAIL.CORPORATE_ACTIONS.REVERSE_SPLIT': 'Reverse split',
  'ASSET_DETAIL.CORPORATE_ACTIONS.REVERSE_SPLIT_DETAIL': 'Fewer shares, each worth more',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SPINOFF': 'Spin-off',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SPINOFF_DETAIL': 'Holders get shares of {{symbol}}',
  'ASSET_DETAIL.CORPORATE_ACTIONS.STOCK_MERGER': 'Merger',
  'ASSET_DETAIL.CORPORATE_ACTIONS.STOCK_MERGER_DETAIL': '{{shares}} new shares for each',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SYMBOL_CHANGE': 'New symbol',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SYMBOL_CHANGE_DETAIL': 'Will trade as {{symbol}}',
  'ASSET_DETAIL.CORPORATE_ACTIONS.TITLE': 'Coming up',
  'ASSET_DETAIL.ETF_DISCLAIMER.LEVERAGED':
    'Leveraged and inverse funds follow their index from day to day, and can lose much over longer spans. Read a fund’s <ProspectusLink>prospectus</ProspectusLink> for its aims, risks and costs before you invest.',
  'ASSET_DETAIL.ETF_DISCLAIMER.TITLE': 'Before you invest in a fund',
  'ASSET_DETAIL.EU_STOCKS_DISCLAIMER':
    'Tokenized stocks follow the price of a share, and give no shareholder’s rights. You may lose what you invest. Read the prospectus and the key information on <Link>the issuer’s products page</Link>.',
  'ASSET_DETAIL.TOKENIZED_ASSET_DISCLAIMER':
    '{{asset}} follows the price of {{underlyingAsset}}. It is not the share itself, and gives no shareholder’s rights. <0>Read about the risks</0>.',
  'DELISTINGS.CTA': 'Read more',
  'DELISTINGS.DELISTED': '{{asset}} was delisted on {{date}} and can no longer be traded.',
  'DELISTINGS.SELL_ONLY': '{{asset}} will be delisted on {{date}}. Until then it can only be sold.',
  'DELISTINGS.SELL_ONLY_SHARE': '{{asset}} can only be sold.',
  'DELISTINGS.TITLE': '{{asset}} can’t be bought',
  'DELISTINGS.TITLE_DELISTED': '{{asset}} can’t be traded any more',
  'STOCKS_UNAVAILABLE.TEXT': 'You can’t buy {{asset}} with your account.',
  'STOCKS_UNAVAILABLE.TWIN': 'See the tokenized stock',
});

/**
 * The same two functions for direct import, as AssetDelistingPanel does. Other files here take
 * them from noticesTexts.
 */
export const { useTranslation, Trans } = noticesTexts;
