/** What a balance chart can be about; the backend's finer names are `AssetCategory`. */
export type HistoricalBalancesAssetCategory =
  | 'spot'
  | 'spotMargin'
  | 'futures'
  | 'fcmFutures'
  | 'derivativesCoinM'
  | 'derivativesMultiM'
  | 'staking'
  | 'equities'
  | 'all';

const is = (category: HistoricalBalancesAssetCategory) => (name: string) => name === category;

export const isSpotAssetCategory = is('spot');
export const isSpotMarginAssetCategory = is('spotMargin');
export const isFuturesAssetCategory = is('futures');
export const isFCMFuturesAssetCategory = is('fcmFutures');
export const isDerivativesCoinMAssetCategory = is('derivativesCoinM');
export const isDerivativesMultiMAssetCategory = is('derivativesMultiM');
export const isStakingAssetCategory = is('staking');
export const isEquitiesAssetCategory = is('equities');
export const isAllAssetCategory = is('all');
