/*
 * Draws a small arrow or clock on a patch that overhangs the lower end corner of an avatar.
 */
import { getFoundationalComponent, ICON_SIZE, readColor } from '@frontend/design-system-core';
import { ArrowDownRight, ArrowTopRight, Clock } from '@frontend/design-system-icons';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

export type PaymentSide = 'sent' | 'received' | 'unspecified';

interface DirectionIconProps {
  side: PaymentSide;
  /** The avatar's. */
  size: string;
}

/**
 * Built once at module level, so each icon stays the same component from render to render.
 */
const ICONS = {
  sent: getFoundationalComponent(ArrowTopRight),
  received: getFoundationalComponent(ArrowDownRight),
  unspecified: getFoundationalComponent(Clock),
};
/**
 * From the avatar's size to the icon's: 'lg' gets 'sm', and a size not listed here falls back to
 * 'xxs'.
 */
const SIZES: Record<string, 'sm' | 'md' | undefined> = { lg: 'sm', xl: 'md', xxl: 'md' };

/**
 * Pads the patch around the icon and is taken off its radius. An icon of 16 would give a patch 20
 * wide with a radius of 14, more than half the width, hence a circle.
 */
const MARGIN = 2;
const OVERHANG = -3;

/** Says in an avatar's corner which way the money went. */
export const DirectionIcon = memo(function DirectionIcon({ side, size }: DirectionIconProps) {
  const Icon = ICONS[side];
  const iconSize = SIZES[size] ?? 'xxs';
  return (
    <View
      aria-hidden
      style={[styles.patch, { borderRadius: ICON_SIZE[iconSize] - MARGIN }]}
      testID={`DirectionIcon-${side}`}
    >
      <Icon
        color={readColor('text-duo', 'trade-dark', 'content-primary-main')}
        size={ICON_SIZE[iconSize]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  patch: {
    position: 'absolute',
    end: OVERHANG,
    bottom: OVERHANG,
    zIndex: 1,
    padding: MARGIN,
    backgroundColor: readColor('container', 'trade-dark', 'DEFAULT'),
  },
});
