/*
 * Draws a ring that shows progress, alone or around an asset's icon. The ring is two circles of
 * the same shape, a full one beneath and a partly dashed one above; the asset's version picks
 * matching sizes for icon and ring and takes the colour from the asset.
 */
import { Foundation, ICON_SIZE, type SizeName, useTextColor } from '@frontend/design-system-core';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { useGetCoinColor } from './coinColors';
import { type TradeAssetIconProps, TradeFoundationAssetIcon } from './TradeAssetIcon';

interface CircularProgressBadgeProps {
  /** From 0 to 1. */
  progress: number;
  activeColor: string;
  inactiveColor: string;
  size?: number;
  strokeWidth?: number;
  /**
   * Applied last, so it can override the size; a `transform` in it would replace the rotation that
   * starts the ring at the top.
   */
  style?: StyleProp<ViewStyle>;
}

/** A ring that fills clockwise from the top. */
export function CircularProgressBadge({
  progress,
  activeColor,
  inactiveColor,
  size = 30,
  strokeWidth = 2,
  style,
}: CircularProgressBadgeProps) {
  // Half a stroke would be enough to keep the line inside. Taking a whole one leaves a small gap
  // as well: with size 30 and stroke 2 the radius is 13, and the line ends at 14 of 15.
  const radius = (size - 2 * strokeWidth) / 2;
  // One dash is as long as the whole ring, and the offset hides what is not yet reached. At a
  // radius of 13 that is about 81.7, so a progress of 0.25 is offset by 61.3 and shows 20.4.
  const circumference = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth };
  return (
    <View style={[{ width: size, height: size }, styles.fromTop, style]}>
      <Svg height={size} width={size}>
        <Circle {...ring} stroke={inactiveColor} strokeLinecap="round" />
        <Circle
          {...ring}
          stroke={activeColor}
          strokeDasharray={circumference}
          strokeDashoffset={circumference * (1 - progress)}
          strokeLinecap="round"
        />
      </Svg>
    </View>
  );
}

/** The icon inside each size of ring, and the ring's stroke. */
const RINGS: Record<SizeName, { inner: number; strokeWidth: number }> = {
  xxs: { inner: 7, strokeWidth: 1 },
  xs: { inner: 9, strokeWidth: 1 },
  sm: { inner: 13, strokeWidth: 1.5 },
  md: { inner: 16, strokeWidth: 1.5 },
  lg: { inner: 22, strokeWidth: 2 },
  xl: { inner: 30, strokeWidth: 2 },
  xxl: { inner: 42, strokeWidth: 3 },
  '3xl': { inner: 50, strokeWidth: 3 },
};

/** An asset's icon in a ring of its own colour, filled from 0 to 1. */
export function TradeFoundationProgressAssetIcon({
  outlineFill,
  size = 'md',
  ...props
}: TradeAssetIconProps & { outlineFill: number }) {
  // The brand colour stands in for an asset without a colour code, and is adjusted for contrast in
  // the same way.
  const color = useGetCoinColor(props.asset, useTextColor({ tone: 'brand' }));
  const outer = ICON_SIZE[size];
  const { inner, strokeWidth } = RINGS[size];
  // The box has the size of a plain icon with the same size name, so either fits the same place.
  // The ring lies over the smaller icon and fills the box.
  return (
    <View style={[styles.centred, { width: outer, height: outer }]}>
      <TradeFoundationAssetIcon {...props} size={inner} />
      <CircularProgressBadge
        activeColor={color}
        inactiveColor={Foundation.color.grey['opacity-24']}
        progress={outlineFill}
        size={outer}
        strokeWidth={strokeWidth}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/**
 * SVG starts a circle's stroke at three o'clock; a quarter turn back brings the start to twelve.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  fromTop: { transform: [{ rotate: '-90deg' }] },
});
