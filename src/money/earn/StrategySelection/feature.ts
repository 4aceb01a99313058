/*
 * Declares the strategy selection routes with the parameters each must be given, and loads their
 * screens on demand.
 */
import type { EarnMode, EarnStrategy } from '@frontend/earn-sdk';
import { defineFeature, screen, sheet } from '../../../base/registry';

export const routes = {
  root: {
    EarnStrategySelectionScreen: screen<{
      asset: string;
      mode: EarnMode;
      entryPoint: 'Asset' | 'Deep Link';
    }>(),
    HybridStrategyInfoSheet: sheet<{ strategy: EarnStrategy }>(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
