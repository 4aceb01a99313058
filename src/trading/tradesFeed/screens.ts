/*
 * Gives each route its component; the keys are the route names from `feature.ts`.
 */
import { TradeFeedFeedbackFullSheetView, TradeFeedHelpSheet } from './sheets';
import { TradesFeedScreen } from './TradesFeedScreen';

export const screens = {
  TradesFeed: TradesFeedScreen,
  TradeFeedHelpSheet,
  TradeFeedFeedbackFullSheet: TradeFeedFeedbackFullSheetView,
};
