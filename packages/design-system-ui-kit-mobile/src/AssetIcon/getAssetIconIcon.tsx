import {
  createComponentWithFoundation,
  ICON_SIZE,
  type IconComponent,
  type SpacingProps,
} from '@frontend/design-system-core';
import type { ComponentType } from 'react';
import type { AssetClass, AssetIconVariant } from './AssetDisc';
import { FoundationAssetIcon } from './AssetIcon';
import { FoundationAssetPairIcon } from './AssetPairIcon';
import { useAssetPairIconStyle } from './useAssetPairIconStyle';

// Kept, so that an asset asked for again while rendering is the same component and stays mounted.
const icons = new Map<string, IconComponent>();

function keepIcon(key: string, Drawing: ComponentType<SpacingProps & { size: number }>) {
  const kept = icons.get(key);
  if (kept) return kept;
  const icon: IconComponent = createComponentWithFoundation(
    ({ size = 'md', tone, disabled, ...props }) => <Drawing {...props} size={ICON_SIZE[size]} />,
    ({ color, ...props }) => <Drawing {...props} />,
  );
  icons.set(key, icon);
  return icon;
}

/** The icon of one asset, for components that take an icon of the icon set. */
export const getAssetIconIcon = (
  asset: string,
  assetClass: AssetClass = 'currency',
  variant?: AssetIconVariant,
): IconComponent =>
  keepIcon([asset, assetClass, variant].join('/'), (props) => (
    <FoundationAssetIcon {...props} asset={asset} assetClass={assetClass} variant={variant} />
  ));

interface PairProps extends SpacingProps {
  primary: string;
  secondary: string;
  primaryAssetClass: AssetClass;
  size: number;
}

function PairIcon({ size, ...props }: PairProps) {
  const { containerSize, secondaryIconSize, ...colors } = useAssetPairIconStyle({ size: 'lg' });
  return (
    <FoundationAssetPairIcon
      {...props}
      {...colors}
      size={size}
      secondaryIconSize={(size * secondaryIconSize) / containerSize}
    />
  );
}

/** The icon of one trading pair, for components that take an icon of the icon set. */
export const getAssetPairIconIcon = (
  primary: string,
  secondary: string,
  primaryAssetClass: AssetClass = 'spot',
): IconComponent =>
  keepIcon([primary, secondary, primaryAssetClass, 'pair'].join('/'), (props) => (
    <PairIcon
      {...props}
      primary={primary}
      secondary={secondary}
      primaryAssetClass={primaryAssetClass}
    />
  ));
