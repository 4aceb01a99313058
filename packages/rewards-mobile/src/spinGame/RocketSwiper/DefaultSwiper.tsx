/*
 * Gives `BaseSwiper` its standard colours and track, and passes all other props through.
 */
import { GradientView } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import { BaseSwiper, type BaseSwiperProps } from './BaseSwiper';

/** From the top down: each is brightest at the top. */
const LOOK = {
  draggedGradientConfig: {
    colors: ['rgba(255, 255, 255, 0.34)', 'rgba(190, 160, 255, 0.2)', 'rgba(133, 91, 251, 0.12)'],
  },
  handleGradientStyle: {
    colors: ['rgba(255, 255, 255, 0.42)', 'rgba(190, 160, 255, 0.4)', 'rgba(133, 91, 251, 0.75)'],
  },
};

/**
 * Made once, outside the component, so `BaseSwiper` gets the same element on each render and its
 * `memo` sees no change in it.
 */
const track = (
  <GradientView
    colors={['rgba(255, 255, 255, 0.16)', 'rgba(150, 130, 240, 0.14)', 'rgba(12, 8, 40, 0.5)']}
    style={StyleSheet.absoluteFill}
  />
);

/**
 * The type leaves out the props that are fixed here, so a caller can't set them by mistake.
 */
export const DefaultSwiper = (
  props: Omit<BaseSwiperProps, keyof typeof LOOK | 'backgroundChildren'>,
) => <BaseSwiper {...LOOK} {...props} backgroundChildren={track} />;
