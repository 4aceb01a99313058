/*
 * Pairs route names with their views. A key must equal the name given to `navigate`, as
 * `useOpenReceipt` does with `RecurringTransactionError`.
 */
import { BlockchainIdInfoView } from './BlockchainIdInfoView';
import { RecurringTransactionErrorView } from './failure/RecurringTransactionErrorView';
import { AssetFilterPanelView } from './filters/AssetFilterPanelView';
import { TransactionsHistoryScreen } from './TransactionsHistoryScreen';

export const screens = {
  TransactionsHistory: TransactionsHistoryScreen,
  AssetFilterPanel: AssetFilterPanelView,
  RecurringTransactionError: RecurringTransactionErrorView,
  BlockchainIdInfoPanel: BlockchainIdInfoView,
};
