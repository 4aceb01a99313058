export { RangeBar, type RangeBarProps, useRangeBarColors } from './RangeBar';
export { RangeBarLabel, type RangeBarLabelProps } from './RangeBarLabel';
