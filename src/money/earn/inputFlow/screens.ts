/*
 * Maps the route names of the Earn input flow to the components that show them. The flow's code
 * navigates by these names, such as 'EarnInfoSheet' from the review rows and 'UnsettledMoveSheet'
 * at startup, so a key can't be renamed without its callers.
 */
import { EarnAmountScreen } from './amount/EarnAmountScreen';
import { BuyAndEarnExecutingScreen } from './buyAndEarn/BuyAndEarnExecutingScreen';
import { EarnFlowRouter } from './EarnFlowRouter';
import { EarnHybridExecutingScreen } from './hybrid/EarnHybridExecutingScreen';
import { EarnHybridOTPScreen } from './hybrid/EarnHybridOTPScreen';
import {
  EarnAPRInfoSheet,
  EarnInfoRewardsPanel,
  EarnInfoSheet,
  EarnInfoSheetWithLink,
} from './infoSheets/sheets';
import { EarnReviewScreen } from './review/EarnReviewScreen';
import { UnsettledMoveSheet } from './submission/UnsettledMoveSheet';

export const screens = {
  EarnAmountInputFlow: EarnFlowRouter,
  UnsettledMoveSheet,
  EarnAmountInput: EarnAmountScreen,
  EarnReview: EarnReviewScreen,
  EarnHybridOTP: EarnHybridOTPScreen,
  EarnHybridExecuting: EarnHybridExecutingScreen,
  BuyAndEarnExecuting: BuyAndEarnExecutingScreen,
  EarnInfoSheet,
  EarnInfoSheetWithLink,
  EarnAPRInfoSheet,
  EarnInfoRewardsPanel,
};
