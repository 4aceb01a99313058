/*
 * Gathers the screens that receipts add to navigation, under the route names by which they are
 * opened.
 */
import { Vault } from '@frontend/design-system-icons';
import { infoSheets } from '@frontend/design-system-ui-kit-mobile';
import { EquityFeeBreakdownPanel } from './EquityFeeBreakdownPanel';
import {
  getHybridVaultDescription,
  getHybridVaultDetailedName,
  getHybridVaultProvider,
  type HybridVault,
} from './hybridVaults';
import { ReceiptRoute } from './ReceiptRoute';
import { t } from './texts';

export const screens = {
  TransactionReceipt: ReceiptRoute,
  EquityFeeBreakdownPanel,
  ...infoSheets({
    HybridVaultInfoPanel: ({ vault }: { vault: HybridVault }) => {
      // A vault without a known provider gets no credit. The filter then drops the gap, so the
      // description stands alone with no space trailing after it.
      const provider = getHybridVaultProvider(vault);
      const credit = provider && t('EARN.HYBRID_STRATEGY_INFO_SHEET.PROVIDER', { provider });
      return {
        icon: Vault,
        title: getHybridVaultDetailedName(vault, t),
        body: [getHybridVaultDescription(vault, t), credit].filter(Boolean).join(' '),
      };
    },
  }),
};
