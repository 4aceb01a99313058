export { DashedLine } from './DashedLine';
export { Divider, type DividerProps } from './Divider';
export { useDividerStyle } from './useDividerStyle';
