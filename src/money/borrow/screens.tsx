/*
 * Maps route names to the screens and sheets of borrowing. The entries go through one wrapper that
 * renders them in the dark theme with a light status bar, except the margin call sheet, which goes
 * in as it is.
 */
import type { ComponentType } from 'react';
import { DarkTheme } from '../../base/theme';
import { BorrowFlowScreen } from './BorrowFlowScreen';
import { BorrowDeepLinkScreen } from './confirm/BorrowDeepLinkScreen';
import { LoanHistoryScreen } from './history/LoanHistoryScreen';
import { BorrowFaqSheet } from './LoanCentre/BorrowFaqSheet';
import { loanInfoSheets } from './LoanCentre/infoSheets';
import { LoanCentreScreen } from './LoanCentre/LoanCentreScreen';
import { LoanDetailScreen } from './LoanCentre/LoanDetailScreen';
import { MarginCallSheet } from './MarginCallSheet';
import { LoanRepayScreen } from './repay/LoanRepayScreen';

/** All of borrowing is dark, whatever the app's theme. */
const inDark = (Screen: ComponentType) => () => (
  <DarkTheme lightStatusBar>
    <Screen />
  </DarkTheme>
);

/**
 * inDark runs once for each entry, when the module loads, so every wrapped component keeps its
 * identity. Called during a render, it would give a new component type each time, and React would
 * remount the screen and lose its state.
 */
export const screens = {
  BorrowDeepLink: inDark(BorrowDeepLinkScreen),
  BorrowFaqSheet: inDark(BorrowFaqSheet),
  BorrowFlow: inDark(BorrowFlowScreen),
  LoanCentre: inDark(LoanCentreScreen),
  LoanDetail: inDark(LoanDetailScreen),
  LoanHealthSheet: inDark(loanInfoSheets.LoanHealthSheet),
  LoanHistory: inDark(LoanHistoryScreen),
  LoanInfoSheet: inDark(loanInfoSheets.LoanInfoSheet),
  LoanRepay: inDark(LoanRepayScreen),
  MarginCallSheet,
};
