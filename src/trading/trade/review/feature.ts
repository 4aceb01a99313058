/*
 * Declares the routes of the order review with the parameters that each one takes, and registers
 * them as a feature together with its screens and its startup code. The sheet for unsettled orders
 * sits at the root, apart from the others, which belong to the Trade stack.
 */
import type { CallbackParam } from '../../../base/navigation';
import { defineFeature, screen, sheet, sheets } from '../../../base/registry';

import type { ReviewRouteParams } from './params';
import type { UnsettledKind } from './unsettled/unsettledOrders';

type OfCurrency = { assetName: string };

/**
 * The panel names that toFailureStep gives are routes under Trade, so a new panel there needs its
 * route here. Those listed in sheets() are declared by name alone, while the Plaid and wallet
 * panels stand apart for their parameters.
 */
export const routes = {
  root: {
    UnsettledOrderSheet: sheet<{
      kind: UnsettledKind;
      onClosed?: CallbackParam<[hasMoved: boolean]>;
    }>(),
  },
  Trade: {
    Review: screen<ReviewRouteParams>(),
    CanadaClientCertification: screen(),
    TargetPriceDisclaimer: sheet(),
    TradePlaidErrorPanel: sheet<{ errorCode: string }>(),
    TradeWalletPayErrorPanel: sheet<{ variant?: string }>(),
    ...sheets(
      'TradeUnknownErrorPanel',
      'TradeDepositQuoteExpiredErrorPanel',
      'TradeUnclearPaymentErrorPanel',
      'TradeQuoteExpiredErrorPanel',
      'TradeFailedTransactionFetchErrorPanel',
      'TradeCanadianAcquisitionLimitsErrorPanel',
      'TradeInsufficientFundsErrorPanel',
      'TradeInsufficientMarginErrorPanel',
      'TradeUserLockedErrorPanel',
      'TradePatternDayTradingProtectionErrorPanel',
      'TradePotentialWashTradeErrorPanel',
      'TradeDeclinesExceededErrorPanel',
      'TradeDepositsExceededErrorPanel',
      'TradePaymentMethodGoneErrorPanel',
      'GenericPtlErrorPanel',
    ),
    AvailableBalance: sheet<{ assetName: string; assetClass: string }>(),
    AvailableToTradePanel: sheet<{ variant?: string } | undefined>(),
    PtlMaximumLimit: sheet<{ type: string }>(),
    TradeCardBuyingLimit: sheet<OfCurrency>(),
    TradeWalletPayBuyingLimit: sheet<OfCurrency>(),
    TradeACHPlaidBuyingLimit: sheet<OfCurrency>(),
  },
};

export const feature = defineFeature({
  routes,
  // Both modules are imported inside functions, so that loading this declaration does not load
  // them too.
  screens: () => import('./screens'),
  startup: () => import('./unsettled/Startup'),
  // Money comes before any offer.
  promptRank: -1,
});
