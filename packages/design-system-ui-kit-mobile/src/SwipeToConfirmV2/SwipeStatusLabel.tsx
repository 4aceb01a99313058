/*
 * Writes the text that lies over the track of the second swipe control. `TrackText` sets a single
 * centred line in a given colour, and `SwipeStatusLabel` stacks two of them with the same words.
 * The caller's animated styles fade one copy out and the other in as the ground changes from the
 * fill to the result.
 */
import { getFoundationalComponent } from '@frontend/design-system-core';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { MAX_FONT_SIZE_MULTIPLIER } from '../AnimatedText';
import { Text } from '../Text';
import { SIZE } from './constants';

type LayerStyle = ComponentProps<typeof Animated.View>['style'];

const FoundationText = getFoundationalComponent(Text);

/** One line in the middle of the track, clear of the thumb at either end. */
export const TrackText = ({
  text,
  color,
  style,
}: {
  text: string;
  color: string;
  style: LayerStyle;
}) => (
  <Animated.View style={[styles.layer, style]}>
    <FoundationText
      adjustsFontSizeToFit
      color={color}
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
      numberOfLines={1}
      textAlign="center"
      type="label2"
    >
      {text}
    </FoundationText>
  </Animated.View>
);

export interface SwipeStatusLabelProps {
  statusText?: string;
  /**
   * Makes a new text wait 180 ms, by when the old one, gone after 140 ms, has left. Otherwise the
   * new text starts at once and the two cross.
   */
  isTerminalPhase: boolean;
  fillContentColor: string;
  settledContentColor: string;
  fillContentAnimatedStyle: LayerStyle;
  settledContentAnimatedStyle: LayerStyle;
}

/** Two copies of the status over each other, so that it changes colour with the ground below it. */
export function SwipeStatusLabel({ statusText, isTerminalPhase, ...look }: SwipeStatusLabelProps) {
  // An empty or absent status draws nothing. Below, the text serves as the `key`, so a changed
  // status mounts a new view, and the old one fades out instead of switching its words in place.
  if (!statusText) return null;
  return (
    <Animated.View
      key={statusText}
      aria-hidden
      entering={isTerminalPhase ? FadeIn.delay(180).duration(220) : FadeIn.duration(180)}
      exiting={FadeOut.duration(140)}
      style={styles.layer}
    >
      <TrackText
        color={look.fillContentColor}
        style={look.fillContentAnimatedStyle}
        text={statusText}
      />
      <TrackText
        color={look.settledContentColor}
        style={look.settledContentAnimatedStyle}
        text={statusText}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingHorizontal: SIZE,
    pointerEvents: 'none',
  },
});
