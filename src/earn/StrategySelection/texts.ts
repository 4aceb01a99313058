/*
 * Supplies the wording for choosing a strategy and for the sheet that explains the hybrid vaults.
 * The strategy cards read their rate, wait and info label from here through useTranslation.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The names in double braces must match what callers pass. The APY text also takes its figure as
 * apr, so "4%" gives "4% APY"; renaming that slot here alone would leave it unfilled. The
 * descriptions and the RISK text tell customers what they may lose, so their meaning should
 * survive any rewording.
 */
export const { useTranslation } = defineTexts({
  'EARN.SELECT_STRATEGY.TITLE': 'How should your {{asset}} earn?',
  'EARN.SELECT_STRATEGY.CONTINUE': 'Continue',
  'EARN.SELECT_STRATEGY.NONE': 'There is nothing to choose from now.',
  'EARN.SELECT_STRATEGY.ABOUT': 'About {{strategy}}',
  'EARN.SELECT_STRATEGY.DEALLOCATION_PERIOD': 'Time to withdraw: {{timePeriod}}',
  'EARN.SELECT_STRATEGY.APY': '{{apr}} APY',
  'EARN.SELECT_STRATEGY.APR': '{{apr}} APR',

  'EARN.HYBRID_STRATEGY_INFO_SHEET.BALANCED_VAULT_TITLE': 'Balanced vault',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.BALANCED_VAULT_DESCRIPTION':
    'Lends to large, established markets on public networks. Lower rates, and lower risk.',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.HIGH_YIELD_VAULT_TITLE': 'High yield vault',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.HIGH_YIELD_VAULT_DESCRIPTION':
    'Lends to more markets, some of them younger. Higher rates, and more risk.',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.FRONTIER_HIGH_YIELD_VAULT_TITLE': 'Frontier vault',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.FRONTIER_HIGH_YIELD_VAULT_DESCRIPTION':
    'Takes part in new markets. The highest rates, and the highest risk.',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.PROVIDER': 'Run by',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.RATE': 'Rate',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.WAIT': 'Time to withdraw',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.RISK':
    'You can lose all that you put in, and no deposit insurance covers it.',
});
