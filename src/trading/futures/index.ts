export { PerpsSearchList } from './contracts/PerpsSearchList';
export { useFuturesFtue } from './ftue/useFuturesFtue';
export { reloadFuturesLists } from './instruments/reloadFuturesLists';
export {
  useFuturesOrderCallbacks,
  usePredictNavigationHandler,
} from './orders/prerequisites/entryPoints';
export { PerpsListItem } from './PerpsListItem';
export { portfolioTexts } from './portfolio/texts';
export { positionDetailTexts } from './positionDetail/texts';
export { useFuturesPositionsObservable } from './positions/livePositions';
export { PredictCard } from './predictions/PredictCard';
export { useAvailablePredictionAssets } from './predictions/useAvailablePredictionAssets';
export { useGetMaxLeverage } from './useGetMaxLeverage';
export { useHasTradedFutures } from './useHasTradedFutures';
