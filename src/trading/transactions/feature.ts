import type { TransactionListItem, TransactionsV2Filters } from '@frontend/portfolio-sdk';
import type { CallbackParam } from '../../base/navigation';
import { defineFeature, modal, screen, sheet } from '../../base/registry';

interface HistoryParams {
  /** With its class, narrows the history to one asset. */
  assetName?: string;
  assetClass?: string;
  /** Shows these first, as if they had been chosen in the filter. */
  categories?: readonly string[];
  /** Opens that transaction's receipt over the list. */
  openTransactionRefId?: string;
}

type Assets = TransactionsV2Filters['assets'];

export const routes = {
  root: {
    TransactionsHistory: screen<HistoryParams | undefined>({ address: '/transactions' }),
    AssetFilterPanel: modal<{ selected: Assets; onApply: CallbackParam<[assets: Assets]> }>(),
    RecurringTransactionError: screen<{ transaction: TransactionListItem }>(),
    BlockchainIdInfoPanel: sheet(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
