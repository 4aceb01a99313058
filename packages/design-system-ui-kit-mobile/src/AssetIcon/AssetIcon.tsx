import {
  createComponentWithFoundation,
  type SizeName,
  type SpacingProps,
  type Tone,
  useSize,
  useSpacingStyle,
} from '@frontend/design-system-core';
import { Skeleton } from '../Skeleton';
import { type AssetClass, AssetDisc, type AssetIconVariant } from './AssetDisc';

interface SharedAssetIconProps extends SpacingProps {
  /** The asset's name as the backend gives it. */
  asset: string;
  assetClass?: AssetClass;
  variant?: AssetIconVariant;
  /** "disabled" fades the icon; an asset keeps its own colours in every other tone. */
  tone?: Tone;
  skeleton?: boolean;
}

export interface AssetIconProps extends SharedAssetIconProps {
  size?: SizeName;
}

export interface FoundationAssetIconProps extends SharedAssetIconProps {
  /** In layout points. */
  size: number;
}

const faded = { opacity: 0.4 };

export function FoundationAssetIcon(props: FoundationAssetIconProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { skeleton, tone, size, ...disc } = restProps;
  if (skeleton) {
    return (
      <Skeleton style={[{ width: size, height: size, borderRadius: size / 2 }, spacingStyle]} />
    );
  }
  return <AssetDisc {...disc} size={size} style={[spacingStyle, tone === 'disabled' && faded]} />;
}

function ThemedAssetIcon({ size = 'md', tone = 'primary', ...props }: AssetIconProps) {
  return <FoundationAssetIcon {...props} tone={tone} size={useSize(size).sizeValue} />;
}

/** The round icon of a coin, currency, stock, network or bundle. */
export const AssetIcon = createComponentWithFoundation(ThemedAssetIcon, FoundationAssetIcon);
