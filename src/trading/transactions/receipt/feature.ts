/*
 * Registers the receipt and its two sheets as routes, and ties the receipt to a "transaction" link
 * in both directions.
 */
import type { TransactionRefIdType } from '@frontend/portfolio-sdk';
import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { openRoute } from '../../../base/navigation';
import { defineFeature, screen, sheet } from '../../../base/registry';
import type { HybridVault } from './hybridVaults';

interface ReceiptParams {
  id: string;
  refIdType?: TransactionRefIdType;
  /** Shows until the whole record has arrived. */
  initialTransaction?: ConsolidatedTransaction;
  /** For those who come from the order's own screen. */
  hideManageRecurring?: boolean;
}

export const routes = {
  root: {
    TransactionReceipt: screen<ReceiptParams>({
      // The link has no place for the kind of id, so only a "ref_id" gets one: id "A1" gives
      // transaction and "A1", any other kind gives none.
      link: ({ id, refIdType }) => (refIdType === 'ref_id' ? ['transaction', id] : undefined),
    }),
    EquityFeeBreakdownPanel: sheet<Record<'spendAmount' | 'receiveAmount' | 'tradeType', string>>(),
    HybridVaultInfoPanel: sheet<{ vault: HybridVault }>(),
  },
};

export const feature = defineFeature({
  routes,
  // Loaded on demand, which keeps the screens out of the code that registers them.
  screens: () => import('./screens'),
  links: {
    transaction: {
      route: 'TransactionReceipt',
      // The reverse of `link` above, so the two must change together. A link without an id opens
      // nothing.
      open: ({ segments: [id] }) =>
        id && openRoute('TransactionReceipt', { id, refIdType: 'ref_id' }),
    },
  },
});
