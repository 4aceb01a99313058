/*
 * Registers the delisting sheet, open to everybody, together with the two reducers that hold the
 * asset view's state.
 */
import type { AssetDelistingParams } from '../markets/delistings';
import { defineFeature, sheet } from '../registry';
import { assetPriceChartReducer } from './assetPriceChartSlice';
import { assetViewReducer } from './assetViewSlice';

export const routes = {
  root: { AssetDelistingPanel: sheet<AssetDelistingParams>({ access: 'everybody' }) },
};

export const feature = defineFeature({
  routes,
  // A dynamic import, so the screens load only when this function is called.
  screens: () => import('./screens'),
  reducers: { assetPriceChart: assetPriceChartReducer, assetView: assetViewReducer },
});
