export { ProgressBar, type ProgressBarProps, useProgressBarColors } from './ProgressBar';
export { ProgressPie, type ProgressPieProps } from './ProgressPie';
export * from './SegmentedProgressBar';
