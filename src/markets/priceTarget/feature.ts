/*
 * Registers one screen under both the root and the Trade routes, and loads its code by a dynamic
 * import.
 */
import { defineFeature, screen } from '../../base/registry';
import { flags } from './flags';
import type { PriceTargetViewParams } from './params';

export const routes = {
  root: { PriceTargetView: screen<PriceTargetViewParams>() },
  Trade: { PriceTargetView: screen<PriceTargetViewParams>() },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
