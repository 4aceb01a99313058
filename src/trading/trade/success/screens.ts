/*
 * Collects the views of this feature under their route names. Importing this map pulls in all of
 * them, so feature.ts reaches it through a dynamic import.
 */
import { RecurringUpSellView } from './ProductsUpSell/RecurringUpSellView';
import { ReferralsUpSellView } from './ProductsUpSell/ReferralsUpSellView';
import { SpinToWinUpSellView } from './ProductsUpSell/SpinToWinUpSellView';
import { AppRaterPanel, AppRaterThankYouView } from './successOffers/AppRater';
import { TradeSuccessScreen, TradeSuccessSheet } from './TradeSuccessSheet/hosts';

export const screens = {
  TradeSuccessSheet,
  TradeSuccessScreen,
  RecurringUpSell: RecurringUpSellView,
  ReferralsUpSell: ReferralsUpSellView,
  SpinToWinUpSell: SpinToWinUpSellView,
  AppRaterPanel,
  AppRaterThankYou: AppRaterThankYouView,
};
