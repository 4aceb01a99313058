/*
 * Gathers the on-chain trading screens and sheets in one object, keyed by route name. The keys are
 * what callers navigate by, as useEnterWallet does with 'DexWalletCode'.
 */
import { DexAssetDetailScreen } from './assetDetail/DexAssetDetailScreen';
import { DexTransactionSheet } from './assetDetail/DexTransactionSheet';
import { DexTransactionsScreen } from './assetDetail/DexTransactions';
import { DexBuyIntroSheet } from './define/DexBuyIntroSheet';
import { DexTrade } from './define/DexTrade';
import { DexTradeDefineView } from './define/DexTradeDefineView';
import { DexOrderScreen } from './order/DexOrderScreen';
import { DexReviewScreen } from './review/DexReviewScreen';
import { UnsettledDexOrderSheet } from './review/UnsettledDexOrderSheet';
import { DexWalletCodeScreen } from './wallet/DexWalletCodeScreen';

/**
 * A key need not match its component: DexReview draws DexReviewScreen. Renaming a key breaks the
 * navigate and useRouteParams calls that spell it.
 */
export const screens = {
  DexAsset: DexAssetDetailScreen,
  DexBuyIntroSheet,
  DexOrder: DexOrderScreen,
  DexTrade,
  DexTransactionSheet,
  DexTransactions: DexTransactionsScreen,
  DexWalletCode: DexWalletCodeScreen,
  UnsettledDexOrderSheet,
  DexTradeDefine: DexTradeDefineView,
  DexReview: DexReviewScreen,
};
