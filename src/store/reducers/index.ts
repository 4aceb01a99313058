import { appLoadingReducer } from './appLoading';
import { assetPriceChartReducer } from './assetPriceChart';
import { assetViewReducer } from './assetView';
import { balanceReducer } from './balance';
import { earnReducer } from './earn';
import { preferencesReducer } from './preferences';
import { ptlReducer } from './ptl';
import { rewardsReducer } from './rewards';
import { securityReducer } from './security';

/** The slices of the app itself; every other one comes with its module. */
export const consumerReducers = {
  app: preferencesReducer,
  appLoading: appLoadingReducer,
  assetPriceChart: assetPriceChartReducer,
  assetView: assetViewReducer,
  balance: balanceReducer,
  earn: earnReducer,
  ptl: ptlReducer,
  rewards: rewardsReducer,
  security: securityReducer,
};
