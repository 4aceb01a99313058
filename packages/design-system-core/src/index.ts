export { MAX_APP_WIDTH } from './appWindow';
export * from './deviceUtils';
export { LATIN_FONTS } from './fonts/latin';
export * from './foundation';
export type { FoundationIconProps, IconComponent, IconProps } from './iconTypes';
export { isRightToLeft } from './isRightToLeft';
export * from './productFlavour';
export type { SpacingMode, SpacingStyle } from './spacingStyle';
export {
  type FoundationType,
  foundationTypeStyle,
  getFoundationType,
  type TypeStyle,
  typeStyle,
  useFoundationTypeStyle,
  useTextColor,
  useTextStyle,
  useTypeStyle,
} from './textStyle';
export * from './themeContexts';
export * from './tokens';
export * from './useAccordionStyle';
export * from './useAppDimensions';
export * from './useAssetConversionStyles';
export * from './useCoreColors';
export * from './useDesignSystemFonts';
export * from './useSize';
export {
  type Bleed,
  type SpacingProps,
  type SpacingValue,
  useSpacingStyle,
} from './useSpacingStyle';
export * from './vectors';
export { useIsDense, useIsScreenShort } from './windowClasses';
