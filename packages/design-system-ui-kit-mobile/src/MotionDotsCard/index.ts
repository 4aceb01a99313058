export { DOT_DEFAULTS, type DotsConfiguration } from './dotBands';
export { MotionDotsCard, type MotionDotsCardProps } from './MotionDotsCard';
