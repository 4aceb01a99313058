/*
 * Binds the kit's icons to the sizes fixed for list rows, so that a caller cannot choose another.
 * The single icons pass their props straight on, while the pair has its measures and colours
 * worked out by a hook and handed to the foundational component.
 */
import { getFoundationalComponent, ICON_SIZE } from '@frontend/design-system-core';
import { View } from 'react-native';
import {
  type AssetIconProps,
  type AssetPairIconProps,
  AssetIcon as KitAssetIcon,
  AssetPairIcon as KitAssetPairIcon,
  useAssetPairIconStyle,
} from '../AssetIcon';
import { type CircleIconProps, CircleIcon as KitCircleIcon } from '../CircleIcon';
import { sizes } from './constants';

/**
 * Looked up once, outside rendering, so the component type stays the same and React doesn't
 * remount the icon.
 */
const FoundationAssetPairIcon = getFoundationalComponent(KitAssetPairIcon);

export const CircleIcon = ({
  emphasis = 'low',
  ...props
}: Omit<CircleIconProps, 'emphasis' | 'size'> & Partial<Pick<CircleIconProps, 'emphasis'>>) => (
  <KitCircleIcon {...props} emphasis={emphasis} size={sizes.circleIcon} />
);

export const AssetIcon = (props: Omit<AssetIconProps, 'size'>) => (
  <KitAssetIcon {...props} size={sizes.assetIcon} />
);

/** Takes the width of a single icon, so that the labels of a list stay in line. */
export function AssetPairIcon(props: Omit<AssetPairIconProps, 'size'>) {
  const { containerSize, ...look } = useAssetPairIconStyle({
    size: sizes.assetPairIcon,
    secondaryIsCustomIcon: typeof props.secondary !== 'string',
  });
  // Makes up the difference between the two widths: were a single icon 40 wide and the pair 44,
  // the margin would be -4 and the pair would take up 40.
  return (
    <View style={{ marginEnd: ICON_SIZE[sizes.assetIcon] - containerSize }}>
      <FoundationAssetPairIcon
        {...props}
        size={containerSize}
        secondaryIconSize={look.secondaryIconSize}
        secondaryIconBackgroundColor={
          props.secondaryIconBackgroundColor ?? look.secondaryIconBackgroundColor
        }
        secondaryIconColor={props.secondaryIconColor ?? look.secondaryIconColor}
      />
    </View>
  );
}
