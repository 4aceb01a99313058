export {
  AnimatedChartInteractions,
  type AnimatedChartInteractionsProps,
} from './AnimatedChartInteractions';
export {
  AnimatedChartInteractionsProvider,
  type ChartSelectionReport,
} from './AnimatedChartInteractionsProvider';
export {
  type ChartDataChange,
  type ChartInteractions,
  useAnimatedChartInteractionsContext,
  useChartInteractions,
} from './chartInteractionsContext';
export { useCoordsByEntry, useYByEntryY } from './entryCoordinates';
export { LinearGradient, PRIMARY_GRADIENT_COLOR, SECONDARY_GRADIENT_COLOR } from './LinearGradient';
export { useBarChartCorrection } from './useBarChartCorrection';
export { useDepthChartCorrection } from './useDepthChartCorrection';
export { useFadeWhilePressed } from './useFadeWhilePressed';
export { type TimeLabelOptions, useFormatTimeLabel } from './useFormatTimeLabel';
