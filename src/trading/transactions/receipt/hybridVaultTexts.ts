/*
 * Holds the titles and descriptions of the three hybrid vaults. hybridVaults.ts builds these keys
 * from a vault key plus _TITLE or _DESCRIPTION, so a vault added there needs both texts here under
 * exactly that pattern.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const hybridVaultTexts = defineTexts({
  'EARN.HYBRID_STRATEGY_INFO_SHEET.BALANCED_VAULT_TITLE': 'Balanced vault',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.BALANCED_VAULT_DESCRIPTION':
    'Lends to large, established markets on public networks. Lower rates, and lower risk.',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.HIGH_YIELD_VAULT_TITLE': 'High yield vault',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.HIGH_YIELD_VAULT_DESCRIPTION':
    'Lends to more markets, some of them younger. Higher rates, and more risk.',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.FRONTIER_HIGH_YIELD_VAULT_TITLE': 'Frontier vault',
  'EARN.HYBRID_STRATEGY_INFO_SHEET.FRONTIER_HIGH_YIELD_VAULT_DESCRIPTION':
    'Takes part in new markets. The highest rates, and the highest risk.',
});
