/*
 * Ties each route name declared in `feature.ts` to its component, and is the module loaded there
 * on demand.
 */
import { WalletTransferAccountsInfoSheet, WalletTransferErrorSheet } from './sheets';
import { WalletTransferReviewSheet } from './WalletTransferReviewSheet';
import { WalletTransferScreen } from './WalletTransferScreen';

export const screens = {
  WalletTransfer: WalletTransferScreen,
  WalletTransferAccountsInfoSheet,
  WalletTransferErrorSheet,
  WalletTransferReviewSheet,
};
