import { appLoadingReducer } from '../../appLoading/appLoadingSlice';
import { assetPriceChartReducer } from '../../assetView/assetPriceChartSlice';
import { assetViewReducer } from '../../assetView/assetViewSlice';
import { earnReducer } from '../../earn/earnSlice';
import { creditCardReducer } from '../../funding/creditCard/creditCardSlice';
import { assetsReducer } from '../../markets/assetsSlice';
import { balanceReducer } from '../../portfolio/balanceSlice';
import { preferencesReducer } from '../../preferences/preferencesSlice';
import { rewardsReducer } from '../../rewards/rewardsSlice';
import { securityReducer } from '../../security/securitySlice';
import { ptlReducer } from '../../trade/ptlSlice';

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
