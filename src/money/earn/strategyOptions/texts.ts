/*
 * Holds the default English texts of the strategy sheets and gives out the hook that translates
 * them. The names in double braces are filled from the values handed to t, so they have to match
 * what callers pass, such as percent and asset for the allocated share.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'ADP.EARN.BALANCED_VAULT': 'Lends to established markets',
  'ADP.EARN.FRONTIER_HIGH_YIELD_VAULT': 'Takes part in new markets',
  'ADP.EARN.HIGH_YIELD_VAULT': 'Lends to more markets, for a higher rate',
  'ADP.EARN.PAID_IN_ASSET': 'Rewards are paid in {{asset}}',
  'ADP.EARN.PAID_IN_ASSET_PARTIAL': 'Some rewards are paid in {{asset}}',
  'ADP.EARN.BREAKDOWN.AVAILABLE': 'Not earning',
  'ADP.EARN.BREAKDOWN.AVAILABLE_DESCRIPTION': 'In your balance',
  'ADP.EARN.BREAKDOWN.FLEXIBLE_DESCRIPTION': 'Yours at any time',
  'ADP.EARN.BREAKDOWN.RATE': 'Up to {{rate}}',
  'ADP.EARN.OPTIONS.STAKE': 'Add',
  'ADP.EARN.OPTIONS.UNSTAKE': 'Withdraw',
  'ADP.EARN.OPTIONS.VAULT_DETAILS': 'About the vault',
  'ADP.EARN.OPTIONS.ALLOCATED': '{{percent}} of your {{asset}} is allocated',
  'ADP.EARN.OPTIONS.LIFETIME_REWARDS': 'Earned so far',
  'ADP.EARN.OPTIONS.NOTHING': 'None of your {{asset}} is in a strategy yet.',
  'ADP.EARN.OPTIONS.PAYOUTS': 'See what was paid',
});
