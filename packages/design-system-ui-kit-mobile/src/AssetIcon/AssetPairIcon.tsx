/*
 * Lays a large asset disc and a small second icon into one square box. The themed component turns
 * a size name into points and colours, then hands over to the foundation component, which takes
 * plain numbers and does the drawing. The small icon is a disc for an asset's name, a round view
 * for an icon source, or whatever the caller's render function returns.
 */
import {
  createComponentWithFoundation,
  type SpacingProps,
  useSpacingStyle,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconSlot, type IconSource } from '../primitives';
import { Skeleton } from '../Skeleton';
import { type AssetClass, AssetDisc, type AssetIconVariant } from './AssetDisc';
import { type AssetPairIconSize, useAssetPairIconStyle } from './useAssetPairIconStyle';

interface SecondaryIconLook {
  /** In layout points. */
  size: number;
  color: string;
  backgroundColor: string;
}

interface SharedPairIconProps extends SpacingProps {
  primary: string;
  primaryAssetClass?: AssetClass;
  primaryVariant?: AssetIconVariant;
  /** An asset's name, or an icon of its own. */
  secondary: string | IconSource;
  skeleton?: boolean;
  /** Draws the small icon in place of `secondary`. */
  renderSecondaryIcon?: (look: SecondaryIconLook) => ReactNode;
}

export interface AssetPairIconProps extends SharedPairIconProps {
  size?: AssetPairIconSize;
  /**
   * Replaces the colour the theme would give; the same goes for the background below.
   */
  secondaryIconColor?: string;
  secondaryIconBackgroundColor?: string;
}

export interface FoundationAssetPairIconProps extends SharedPairIconProps {
  /** In layout points, like `secondaryIconSize`. */
  size: number;
  secondaryIconSize: number;
  secondaryIconColor: string;
  secondaryIconBackgroundColor: string;
}

/** The primary icon leaves room for the small one, which stands out of its lower corner. */
const PRIMARY_SHARE = 0.86;
/**
 * A custom icon in a small disc of 20 points is drawn at 14, which leaves a rim of background.
 */
const CUSTOM_ICON_SHARE = 0.7;

/**
 * A name goes through `AssetDisc` without a class, so it counts as a currency and can show a
 * coin's picture. The colours in `look` replace the asset's own.
 */
function SecondaryIcon({ icon, look }: { icon: string | IconSource; look: SecondaryIconLook }) {
  const { size, color, backgroundColor } = look;
  if (typeof icon === 'string') return <AssetDisc asset={icon} {...look} />;
  return (
    <View
      style={[
        styles.customIcon,
        { width: size, height: size, borderRadius: size / 2, backgroundColor },
      ]}
    >
      <IconSlot icon={icon} size={size * CUSTOM_ICON_SHARE} color={color} />
    </View>
  );
}

/**
 * The box keeps the full `size` while the primary disc shrinks: 36 × 0.86 = 30.96, rounded to 31.
 * The small icon is placed absolutely at the bottom end, so it overlaps the disc without moving
 * it. A `renderSecondaryIcon` that returns null or undefined falls back to `secondary`.
 */
export function FoundationAssetPairIcon(props: FoundationAssetPairIconProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { primary, primaryAssetClass, primaryVariant, secondary, size, skeleton } = restProps;
  const look = {
    size: restProps.secondaryIconSize,
    color: restProps.secondaryIconColor,
    backgroundColor: restProps.secondaryIconBackgroundColor,
  };
  const box = { width: size, height: size };
  // Takes up the same box as the finished icon, so nothing shifts when the asset arrives.
  if (skeleton) return <Skeleton style={[box, { borderRadius: size / 2 }, spacingStyle]} />;
  return (
    <View style={[box, spacingStyle]}>
      <AssetDisc
        asset={primary}
        assetClass={primaryAssetClass}
        variant={primaryVariant}
        size={Math.round(size * PRIMARY_SHARE)}
      />
      <View style={styles.corner}>
        {restProps.renderSecondaryIcon?.(look) ?? <SecondaryIcon icon={secondary} look={look} />}
      </View>
    </View>
  );
}

function ThemedAssetPairIcon({ size = 'lg', ...props }: AssetPairIconProps) {
  // `containerSize` is split off because it becomes `size`; the other values already bear the
  // names of the foundation props.
  const { containerSize, ...secondaryLook } = useAssetPairIconStyle({
    size,
    secondaryIsCustomIcon: typeof props.secondary !== 'string',
  });
  // The order matters: colours in `props` override those from the theme, while `size` comes last
  // and is always in points.
  return <FoundationAssetPairIcon {...secondaryLook} {...props} size={containerSize} />;
}

/** A trading pair: the base asset's icon with a small one for the quote asset or a mark. */
export const AssetPairIcon = createComponentWithFoundation(
  ThemedAssetPairIcon,
  FoundationAssetPairIcon,
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', end: 0, bottom: 0 },
  customIcon: { alignItems: 'center', justifyContent: 'center' },
});
