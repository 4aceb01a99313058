/*
 * Gathers the screens and sheets of the futures order flow into one map, keyed by the names that
 * navigation uses.
 */
import { FuturesClosePositionSheet } from './closing/FuturesClosePositionSheet';
import { FuturesAmountScreen } from './entry/FuturesAmountScreen';
import { FuturesLeverageSheet } from './entry/FuturesLeverageSheet';
import { FuturesOrderEntry } from './entry/FuturesOrderEntry';
import { FuturesReviewScreen } from './entry/FuturesReviewScreen';
import { FuturesAddFundsSheet } from './paymentMethods/FuturesAddFundsSheet';
import { FuturesPaymentMethodsSheet } from './paymentMethods/FuturesPaymentMethodsSheet';
import { prerequisiteSheets } from './prerequisites/sheets';

/**
 * Renaming a key breaks each `navigate` call that uses it. The prerequisite sheets are spread in
 * last, so a key of theirs would replace an equal one above.
 */
export const screens = {
  FuturesOrderEntry,
  FuturesAmount: FuturesAmountScreen,
  FuturesReview: FuturesReviewScreen,
  FuturesAddFundsSheet,
  FuturesClosePositionSheet,
  FuturesLeverageSheet,
  FuturesPaymentMethodsSheet,
  ...prerequisiteSheets,
};
