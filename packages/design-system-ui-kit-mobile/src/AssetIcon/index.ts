export type { AssetClass, AssetIconVariant } from './AssetDisc';
export { AssetIcon, type AssetIconProps, type FoundationAssetIconProps } from './AssetIcon';
export {
  AssetPairIcon,
  type AssetPairIconProps,
  type FoundationAssetPairIconProps,
} from './AssetPairIcon';
export { getAssetColor, getAssetImageColor } from './assetColors';
export { getAssetIconIcon, getAssetPairIconIcon } from './getAssetIconIcon';
export { type AssetPairIconSize, useAssetPairIconStyle } from './useAssetPairIconStyle';
