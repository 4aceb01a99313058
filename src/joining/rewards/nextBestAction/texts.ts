/*
 * Holds the English titles and descriptions of the next best action rows and hands out a
 * translation hook bound to them. The keys come in pairs, one title and one description for a
 * subject such as BUNDLES or VORLAN_PLUS.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys are sorted by name, which has no bearing on the screen: NEXT_BEST_ACTION_ITEMS sets the
 * order of the rows. Names in double braces are filled in on translation, so a rate of 4% gives
 * "Earn 4% a year on USDG", and a renamed placeholder has to change at its callers too. The two
 * USDG titles read the same; their descriptions differ.
 */
export const nextBestActionTexts = defineTexts({
  'NEXT_BEST_ACTION.ITEM.BUNDLES.DESCRIPTION': 'Own a whole theme with one purchase.',
  'NEXT_BEST_ACTION.ITEM.BUNDLES.TITLE': 'Buy a bundle',
  'NEXT_BEST_ACTION.ITEM.CONVERT.DESCRIPTION': 'Turn one asset into another in seconds.',
  'NEXT_BEST_ACTION.ITEM.CONVERT.TITLE': 'Convert crypto',
  'NEXT_BEST_ACTION.ITEM.CUSTOM_ORDERS.DESCRIPTION': 'We trade for you once the price is right.',
  'NEXT_BEST_ACTION.ITEM.CUSTOM_ORDERS.TITLE': 'Set a target price',
  'NEXT_BEST_ACTION.ITEM.HOLDEX.DESCRIPTION': 'Shares of companies you know, around the clock.',
  'NEXT_BEST_ACTION.ITEM.HOLDEX.TITLE': 'Trade tokenized stocks',
  'NEXT_BEST_ACTION.ITEM.PERP_FUTURES.DESCRIPTION': 'Trade on rising and on falling prices.',
  'NEXT_BEST_ACTION.ITEM.PERP_FUTURES.TITLE': 'Explore futures',
  'NEXT_BEST_ACTION.ITEM.RECURRING_BUY.DESCRIPTION': 'Invest a little at a time, automatically.',
  'NEXT_BEST_ACTION.ITEM.RECURRING_BUY.TITLE': 'Start a recurring buy',
  'NEXT_BEST_ACTION.ITEM.REFERRALS.DESCRIPTION': 'You both get a reward once they trade.',
  'NEXT_BEST_ACTION.ITEM.REFERRALS.TITLE': 'Invite your friends',
  'NEXT_BEST_ACTION.ITEM.TRADE.DESCRIPTION': 'Choose from hundreds of assets.',
  'NEXT_BEST_ACTION.ITEM.TRADE.TITLE': 'Buy crypto',
  'NEXT_BEST_ACTION.ITEM.USDG.DESCRIPTION': 'With Auto Earn on, digital dollars pay every week.',
  'NEXT_BEST_ACTION.ITEM.USDG.TITLE': 'Earn {{rate}} a year on USDG',
  'NEXT_BEST_ACTION.ITEM.USDG_PLUS.DESCRIPTION':
    'With Auto Earn on, digital dollars pay members more.',
  'NEXT_BEST_ACTION.ITEM.USDG_PLUS.TITLE': 'Earn {{rate}} a year on USDG',
  'NEXT_BEST_ACTION.ITEM.VORLAN_PLUS.DESCRIPTION': 'Lower fees and higher rewards, for members.',
  'NEXT_BEST_ACTION.ITEM.VORLAN_PLUS.TITLE': 'Get more with {{APP_TITLE}}+',
});

export const { useTranslation } = nextBestActionTexts;
