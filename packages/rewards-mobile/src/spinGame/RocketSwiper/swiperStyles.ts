/*
 * Places the parts of the swiper by the shared sizes, so that drawing and motion agree on where
 * the handle rests and how far it goes.
 */
import { Foundation } from '@frontend/design-system-core';
import { StyleSheet } from 'react-native';
import { BUTTON_SIZE, HANDLE_LEFT, HANDLE_TOP, SWIPER_HEIGHT, SWIPER_WIDTH } from './sizes';

/**
 * Across, 4 + 52 leaves 4 of the 60 points on the right. Down, 5 + 140 + 52 = 197 stays within the
 * 200. The trail has no height here, because an animated style supplies it.
 */
export const swiperStyles = StyleSheet.create({
  box: { width: SWIPER_WIDTH, height: SWIPER_HEIGHT },
  canvas: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: Foundation.color.white['opacity-16'],
    borderRadius: SWIPER_WIDTH / 2,
    overflow: 'hidden',
  },
  trail: {
    position: 'absolute',
    left: HANDLE_LEFT,
    top: HANDLE_TOP,
    width: BUTTON_SIZE,
    borderRadius: 100,
    overflow: 'hidden',
  },
  handle: {
    position: 'absolute',
    left: HANDLE_LEFT,
    top: HANDLE_TOP,
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Foundation.color.white['opacity-24'],
    borderRadius: BUTTON_SIZE / 2,
    overflow: 'hidden',
  },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
