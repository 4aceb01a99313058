import { defineFeature } from '../registry';
import { assetPriceChartReducer } from './assetPriceChartSlice';
import { assetViewReducer } from './assetViewSlice';

export const feature = defineFeature({
  reducers: { assetPriceChart: assetPriceChartReducer, assetView: assetViewReducer },
});
