export { Tooltip, TooltipContainer } from './Tooltip';
export { TooltipConstants } from './TooltipConstants';
export { useChartTooltip } from './useChartTooltip';
