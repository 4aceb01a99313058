/*
 * Draws one prize of the wheel and keeps it in its place on the ellipse. The size of the area and
 * the turns arrive as shared values, which the animated style reads in a worklet, so a turning
 * wheel needs no React render. placeItem supplies the position and the distance from the centre,
 * from which the fading and shrinking follow.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PrizePicture } from '../PrizePicture';
import type { SpinToWinPrize } from '../prize';
import { ITEM_SIZE, placeItem } from './wheelMotion';

/** On a disc of glass, or on nothing. */
export type SpinGameVariant = 'glass' | 'plain';

export interface SpinGameItemProps {
  canvasWidth: SharedValue<number>;
  canvasHeight: SharedValue<number>;
  /** In turns. */
  fullRotationProgress: SharedValue<number>;
  /**
   * The place in the ring: item i of N is centred at i/N of a turn.
   */
  index: number;
  totalItems: SharedValue<number>;
  itemType: SpinToWinPrize;
  variant: SpinGameVariant;
}

/** Largest and brightest in the centre, and gone at the ends. It moves without being drawn again. */
export function SpinGameItem({
  canvasWidth,
  canvasHeight,
  fullRotationProgress,
  index,
  totalItems,
  itemType,
  variant,
}: SpinGameItemProps) {
  // With offCentre at 2 the opacity is 0.44 and the scale 0.76. At 4 the opacity would be -0.12,
  // hence the floor of 0. Translation comes before scale, so shrinking does not shorten the way.
  const motion = useAnimatedStyle(() => {
    const { x, y, offCentre } = placeItem(index, {
      width: canvasWidth.get(),
      height: canvasHeight.get(),
      turns: fullRotationProgress.get(),
      totalItems: totalItems.get(),
    });
    return {
      opacity: Math.max(0, 1 - offCentre * 0.28),
      transform: [{ translateX: x }, { translateY: y }, { scale: 1 - offCentre * 0.12 }],
    };
  });
  return (
    <Animated.View style={[styles.item, motion]}>
      {variant === 'glass' && <View style={styles.glass} />}
      <PrizePicture prize={itemType} size={ITEM_SIZE - 32} />
    </Animated.View>
  );
}

/**
 * Top and left stay at 0 because the translation is counted from the area's corner.
 */
const styles = StyleSheet.create({
  item: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: ITEM_SIZE,
    height: ITEM_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  glass: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.22)',
    borderRadius: ITEM_SIZE / 2,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
});
