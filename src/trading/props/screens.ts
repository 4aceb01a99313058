/*
 * Maps the route names of prop trading to the components that show them.
 */
import { PropPayoutSheet } from './accounts/PropPayoutSheet';
import { PropsAccountsSheet } from './accounts/PropsAccountsSheet';
import { PropsPlansSheet } from './accounts/PropsPlansSheet';
import { PropTradesScreen } from './accounts/PropTradesScreen';
import { PropBuyPanel } from './panels/PropBuyPanel';
import { PropSellPanel } from './panels/PropSellPanel';
import { PropsIntroSheetScreen } from './screens/PropsIntroSheetScreen';
import { PropsScreen } from './screens/PropsScreen';

/**
 * The keys are what navigation calls such as popTo('Props') use, so renaming one breaks its
 * callers; a component can be renamed freely.
 */
export const screens = {
  Props: PropsScreen,
  PropBuyPanel,
  PropSellPanel,
  PropPayoutSheet,
  PropTrades: PropTradesScreen,
  PropsAccountsSheet,
  PropsIntroSheet: PropsIntroSheetScreen,
  PropsPlansSheet,
};
