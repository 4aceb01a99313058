/*
 * Declares the futures feature to the app's registry: its routes, screens, effects and flags. The
 * sheets listed one by one take parameters typed in `FuturesInfoParams`, and those named in
 * `sheets` are declared without such a type.
 */
import { defineFeature, sheet, sheets } from '../registry';
import { flags } from './flags';
import { futuresEffects } from './futuresEffects';
import type { FuturesInfoParams as Info } from './infoSheets/params';

export const routes = {
  root: {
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
  // A function around a dynamic import, so the screens are loaded when it is called and not along
  // with this declaration.
  screens: () => import('./screens'),
  effects: { futuresEffects },
  flags,
});
