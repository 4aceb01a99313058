/*
 * Registers futures with the app: its routes, its flags, its effects and a part on the asset page.
 * The route table is plain data with parameter types, while the screens and the asset page part
 * are imported only on demand. Routes that spread `offered` depend on the flags; the others, such
 * as the history and the explanation sheets, carry no such condition here.
 */
import { deferComponent } from '@frontend/app-core';
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { defineFeature, modal, screen, sheet, sheets } from '../../base/registry';
import { flags } from './flags';
import { futuresEffects } from './futuresEffects';
import type { FuturesInfoParams as Info } from './infoSheets/params';

/** Without the flags, no control leads here. */
const offered = {
  // A function, so the flags are read when it is called and not when the module loads. Either flag
  // is enough.
  when: () =>
    getBooleanFlag('futuresTradingEnabled') || getBooleanFlag('valmereFuturesTradingEnabled'),
};

export const routes = {
  root: {
    FuturesContractSelect: screen({ ...offered, address: '/futures' }),
    /** With a ticker, that of one contract. */
    FuturesHistory: screen<{ ticker?: string } | undefined>(),
    FuturesMultiSlidesIntroScreen: modal(offered),
    /** A contract, and the customer's position in it. Its side only names a position just opened. */
    FuturesPositionSheet: screen<{ ticker: string; side?: string }>(offered),
    FuturesPositionLimitsSheet: sheet<{ ticker: string }>(),
    FuturesLimitsEditSheet: sheet(),
    /** Accepted once, on the way to the first order. */
    FuturesTermsSheet: sheet<{ ticker: string; side: 'buy' | 'sell'; target?: number }>(),
    PositionSizeExplanationSheet: sheet<Info['PositionSizeExplanationSheet']>(),
    TradeDirectionExplanationSheet: sheet<Info['TradeDirectionExplanationSheet']>(),
    FeeExplanationSheet: sheet<Info['FeeExplanationSheet']>(),
    FuturesFundingInfoSheet: sheet<Info['FuturesFundingInfoSheet']>(),
    FuturesCollateralInfoSheet: sheet<Info['FuturesCollateralInfoSheet']>(),
    ...sheets(
      'AutoCloseExplanationSheet',
      'FuturesFundingRateInfoSheet',
      'FuturesOpenInterestInfoSheet',
      'MaxLossExplanationSheet',
      'MaxProfitExplanationSheet',
    ),
  },
};

export const feature = defineFeature({
  routes,
  // A dynamic import keeps the screens' code out of the modules that load at registration.
  screens: () => import('./screens'),
  parts: {
    AssetOverview: {
      order: 10,
      // Shares get no futures part on their overview.
      when: ({ isShare }) => !isShare,
      component: deferComponent(
        () => import('./assetPage/FuturesInfo'),
        ({ FuturesInfo }) => FuturesInfo,
      ),
    },
  },
  flags,
  effects: { futuresEffects },
});
