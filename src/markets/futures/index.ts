export {
  ALLOWED_FUTURES_PAYMENT_ASSETS_BY_ASSET_CLASS,
  DEFAULT_FUTURES_PAYMENT_ASSETS,
  DEFAULT_LEVERAGE,
  DEFAULT_MAX_LOSS_RATIO,
  DEFAULT_MAX_ORDER_SIZE,
  FUTURES_PAYMENT_CURRENCY,
  METHODS_TO_SHOW_IN_DEFAULT_CURRENCY,
  MINIMUM_ORDER_AMOUNT,
} from './constants';
export { getBaseAssetNameFromContract } from './contracts';
export {
  calculateOverviewDataFromRest,
  FLEX_FUTURES_ACCOUNT,
  futuresBalancesStore$,
  setAssetBalances,
  setAvailableMargin,
  setBalance,
  setBalancesLoading,
  setError,
  setOverview,
} from './futuresBalancesStore';
export {
  futuresPositions,
  futuresPositionsStore$,
  hasNonIsolatedPosition$,
  useContractPosition,
  useHasPositionForSymbol$,
  usePosition,
  usePositions,
} from './futuresPositions';
export {
  futuresEligible$,
  futuresStore$,
  hasFuturesSessionEnded$,
  isConsumerFuturesUser$,
  isProFuturesUser$,
  isRestrictedFromFutures$,
  isZTQAccount$,
  setFuturesError,
  setLoading,
  useAreFuturesListsMissing,
  useConsumerFuturesOnboarding,
  useIsFuturesReady,
} from './futuresStore';
export {
  useFuturesGap,
  useFuturesValue,
  useIdleFuturesMargin,
  withDollars,
  withFuturesMargin,
} from './futuresValue';
export { delay, hours, minutes, seconds } from './time';
export { type FuturesPosition, getReturnOnMargin, toPositionMap } from './transformOpenPositions';
export { useFuturesInstrument, useFuturesInstrumentInverse } from './useFuturesInstrument';
export { useIsFuturesEnabled, useIsFuturesStarting, useIsFuturesUser } from './useIsFuturesEnabled';
export { useQueryInvalidationAfterSuccess } from './useQueryInvalidationAfterSuccess';
