export { LineGraph, type LineGraphProps } from './LineGraph';
export { LineGraphEntrance, useEntranceProgress } from './LineGraphEntrance';
export { LineGraphLiveIndicator } from './LineGraphLiveIndicator';
export {
  type LineGraphSelection,
  LineGraphSelectionDot,
  LineGraphSelectionLine,
} from './LineGraphSelection';
export { Tooltip, TooltipConstants, TooltipContainer, useChartTooltip } from './Tooltip';
