/*
 * Registers the two strategy sheets with the params each route takes, and loads their components
 * by a dynamic import of the screens module.
 */
import { defineFeature, sheet } from '../../../base/registry';
import type { StrategyOptionParams } from './params';

export const routes = {
  root: {
    EarnStrategyOptionSheet: sheet<StrategyOptionParams>(),
    EarnStrategyOptionRedesignSheet: sheet<{ asset: string; showLifetimeRewards: boolean }>(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
