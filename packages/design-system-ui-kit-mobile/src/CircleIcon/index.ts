export { CircleIcon, type CircleIconProps } from './CircleIcon';
export { CircleIconText, type CircleIconTextProps } from './CircleIconText';
export {
  type CircleIconSize,
  type CircleIconVariant,
  useCircleIconStyles,
} from './useCircleIconStyles';
