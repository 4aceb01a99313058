export * from './deviceUtils';
export * from './foundation';
export type { FoundationIconProps, IconComponent, IconProps } from './iconTypes';
export * from './productFlavour';
export * from './themes/themeContexts';
export * from './tokens';
export * from './useSize';
export {
  type Bleed,
  type SpacingProps,
  type SpacingStyle,
  type SpacingValue,
  useSpacingStyle,
} from './useSpacingStyle';
