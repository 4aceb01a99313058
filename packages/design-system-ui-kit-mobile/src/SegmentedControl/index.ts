export { type Segment, SegmentedControl, type SegmentedControlProps } from './SegmentedControl';
export {
  type SegmentedControlSize,
  useResolvedContentColor,
  useSegmentedControlItemStyles,
  useSegmentedControlStyle,
} from './useSegmentedControlStyles';
