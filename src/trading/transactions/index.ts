export { HistoryButton } from './HistoryButton';
export { CreditLineContent } from './list/emptyViews';
export { HeaderComponent } from './list/HeaderComponent';
export {
  getHybridVaultDescription,
  getHybridVaultDetailedName,
  getHybridVaultName,
  getHybridVaultProvider,
} from './receipt/hybridVaults';
export { hybridVaultTexts } from './receipt/hybridVaultTexts';
export { FieldRow, ReferenceRow } from './receipt/rows/fieldRows';
export { BrokerageIcon } from './row/AcatsTransferIcon';
export { type OpenReceipt, TransactionItem } from './row/TransactionItem';
export { type Broker, useAcatsBrokerList } from './row/useAcatsBrokerList';
export { useOpenReceipt } from './row/useOpenReceipt';
export { useRecentTransactions } from './row/useRecentTransactions';
export { useWalletsMap } from './wallets/useWalletsMap';
