import { creditCardReducer } from '../../funding/creditCard/creditCardSlice';
import { appLoadingReducer } from './appLoading';
import { assetPriceChartReducer } from './assetPriceChart';
import { assetsReducer } from './assets';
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
  assets: assetsReducer,
  assetView: assetViewReducer,
  balance: balanceReducer,
  creditCard: creditCardReducer,
  earn: earnReducer,
  ptl: ptlReducer,
  rewards: rewardsReducer,
  security: securityReducer,
};
