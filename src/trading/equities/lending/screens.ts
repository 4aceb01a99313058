/*
 * Maps names to the stock lending components; two keys drop the `View` ending, so a key need not
 * match its component.
 */
import { StockLendingIntro } from './StockLendingIntro';
import { StockLendingOverviewView } from './StockLendingOverviewView';
import { StockLendingPayoutsView } from './StockLendingPayoutsView';
import { StockLendingStopSheet } from './StockLendingStopSheet';

export const screens = {
  StockLendingIntro,
  StockLendingOverview: StockLendingOverviewView,
  StockLendingPayouts: StockLendingPayoutsView,
  StockLendingStopSheet,
};
