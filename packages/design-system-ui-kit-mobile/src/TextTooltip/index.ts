export { TextTooltip, type TextTooltipProps } from './TextTooltip';
export { useTextTooltipStyle } from './useTextTooltipStyle';
