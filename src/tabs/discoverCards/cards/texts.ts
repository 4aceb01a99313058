/*
 * Holds the words of the discover cards and hands out the hook through which the cards look them
 * up. Some keys are put together at run time: `PlainCard` builds them from its subject, and the
 * conversion card for USDG adds a suffix when the conversion is free. Searching for a whole key
 * therefore doesn't find each place that needs it, so look for its parts before renaming or
 * removing one.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces are filled from the object passed to `t` and must match its fields:
 * `BONDED_ASSET.TITLE` with the asset 'SOL' reads 'Bond your SOL'. `REFERRALS.ENDS` is a frame
 * around a description that comes from the rule's data, so 'Invite a friend.' with the date
 * 'Friday' becomes 'Invite a friend. Ends Friday.' That description should bring its own full
 * stop, as the frame adds only a space.
 */
export const cardTexts = defineTexts({
  'HOME.DISCOVERABILITY.AUTO_EARN.TITLE': 'Turn on Auto Earn',
  'HOME.DISCOVERABILITY.AUTO_EARN.DESCRIPTION':
    'Many coins earn while you hold them, with no lock-up.',
  'HOME.DISCOVERABILITY.BONDED.TITLE': 'Earn more by bonding',
  'HOME.DISCOVERABILITY.BONDED.DESCRIPTION': 'Lock crypto for a while at a higher rate.',
  'HOME.DISCOVERABILITY.BONDED_ASSET.TITLE': 'Bond your {{asset}}',
  'HOME.DISCOVERABILITY.BONDED_ASSET.DESCRIPTION': 'Earn up to {{rate}} a year on it.',
  'HOME.DISCOVERABILITY.BTC_VAULT.TITLE': 'Put your bitcoin to work',
  'HOME.DISCOVERABILITY.BTC_VAULT.DESCRIPTION': 'Earn on it in the bitcoin vault.',
  'HOME.DISCOVERABILITY.BUNDLES.TITLE': 'Discover bundles',
  'HOME.DISCOVERABILITY.BUNDLES.DESCRIPTION': 'Buy a whole theme in one go.',
  'HOME.DISCOVERABILITY.DEFI_EARN.TITLE': 'Earn on-chain',
  'HOME.DISCOVERABILITY.DEFI_EARN.DESCRIPTION': 'Lend digital dollars through a vault.',
  'HOME.DISCOVERABILITY.FEE_SAVINGS.TITLE': 'You paid {{amount}} in fees',
  'HOME.DISCOVERABILITY.FEE_SAVINGS.DESCRIPTION':
    'In 30 days. Members trade up to a limit without our fee.',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.UPSELL.TITLE': 'Up to {{maxReimbursementAmount}} protected',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.UPSELL.DESCRIPTION':
    'Buy for {{spendAmount}}. If it falls, we cover the loss.',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.PROGRESS.TITLE': 'Your buy is protected',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.PROGRESS.DESCRIPTION':
    'We cover a loss of up to {{amount}}.',
  'HOME.DISCOVERABILITY.MARGIN.TITLE': 'Trade on margin',
  'HOME.DISCOVERABILITY.MARGIN.DESCRIPTION': 'Go long or short with leverage in the Pro app.',
  'HOME.DISCOVERABILITY.PERPS.TITLE': 'Try futures',
  'HOME.DISCOVERABILITY.PERPS.DESCRIPTION': 'Trade on prices going up or down.',
  'HOME.DISCOVERABILITY.RECURRING_BUY.NEW_USER_TITLE_V2': 'Invest on a schedule',
  'HOME.DISCOVERABILITY.RECURRING_BUY.NEW_USER_DESCRIPTION_V2':
    'Buy a little each week. Stop any time.',
  'HOME.DISCOVERABILITY.RECURRING_BUY.REPEAT_TITLE': 'Buy {{asset}} every week',
  'HOME.DISCOVERABILITY.RECURRING_BUY.REPEAT_DESCRIPTION': 'Turn your last buy into a habit.',
  'HOME.DISCOVERABILITY.REFERRALS.ENDS': '{{description}} Ends {{date}}.',
  'HOME.DISCOVERABILITY.SPIN_TO_WIN.TITLE': 'Spin to win',
  'HOME.DISCOVERABILITY.SPIN_TO_WIN.DESCRIPTION': 'Your first trade earns you a spin.',
  'HOME.DISCOVERABILITY.STOCK_TRANSFER.TITLE': 'Bring your stocks over',
  'HOME.DISCOVERABILITY.STOCK_TRANSFER.DESCRIPTION': 'See how to get a bonus for it.',
  'HOME.DISCOVERABILITY.USDG.TITLE': 'Earn on digital dollars',
  'HOME.DISCOVERABILITY.USDG.DESCRIPTION':
    'USDG follows the dollar, and pays rewards with Auto Earn on.',
  'HOME.DISCOVERABILITY.USDG_CONVERT.TITLE': 'Earn on your {{asset}}',
  'HOME.DISCOVERABILITY.USDG_CONVERT.DESCRIPTION':
    'Convert it to USDG, which pays rewards with Auto Earn on.',
  'HOME.DISCOVERABILITY.USDG_CONVERT.DESCRIPTION_FREE':
    'Convert it free to USDG, which pays with Auto Earn on.',
  'HOME.DISCOVERABILITY.VORLAN_PLUS.TITLE': 'Trade without our fee',
  'HOME.DISCOVERABILITY.VORLAN_PLUS.DESCRIPTION': 'Join {{APP_TITLE}}+ and see what you save.',
  'HOME.DISCOVERABILITY.VORLAN_PLUS_VOLUME.TITLE': '{{amount}} left without our fee',
  'HOME.DISCOVERABILITY.VORLAN_PLUS_VOLUME.DESCRIPTION': 'Your member’s volume for this month.',
});
/**
 * The entry points import a hook of the same name from their own `texts` module, so the import
 * path decides which keys are within reach.
 */
export const { useTranslation } = cardTexts;
