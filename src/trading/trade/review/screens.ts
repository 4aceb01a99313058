/*
 * Maps route names to the screens that the review step can open, from the review itself to
 * disclaimers, limits and errors. The keys are what callers navigate by: `PriceRow` opens
 * `TargetPriceDisclaimer` and the startup check opens `UnsettledOrderSheet`, so a renamed key has
 * to change there too.
 */
import {
  TradeACHPlaidBuyingLimitView,
  TradeCardBuyingLimitView,
  TradeWalletPayBuyingLimitView,
} from '../panels/limits/BuyingLimitPanel';
import { AvailableToTradePanel, PtlMaximumLimitView } from '../panels/limits/limitSheets';
import { TradeAvailableBalanceView } from '../panels/limits/TradeAvailableBalanceView';
import { errorPanelScreens } from '../panels/TradeErrorPanel/ErrorPanelScreen';
import { GenericPtlErrorPanelView } from '../panels/TradeErrorPanel/GenericPtlErrorPanelView';
import { CanadaClientCertification } from './disclaimers/CanadaClientCertification';
import { TargetPriceDisclaimer } from './disclaimers/TargetPriceDisclaimer';
import { ReviewScreen } from './ReviewScreen';
import { UnsettledOrderSheet } from './unsettled/UnsettledOrderSheet';

/**
 * Order matters around the spread: a later key replaces an earlier one of the same name.
 */
export const screens = {
  Review: ReviewScreen,
  CanadaClientCertification,
  TargetPriceDisclaimer,
  UnsettledOrderSheet,
  ...errorPanelScreens,
  GenericPtlErrorPanel: GenericPtlErrorPanelView,
  AvailableBalance: TradeAvailableBalanceView,
  AvailableToTradePanel,
  PtlMaximumLimit: PtlMaximumLimitView,
  TradeCardBuyingLimit: TradeCardBuyingLimitView,
  TradeWalletPayBuyingLimit: TradeWalletPayBuyingLimitView,
  TradeACHPlaidBuyingLimit: TradeACHPlaidBuyingLimitView,
};
