/*
 * Shows a swipe control that goes from a prompt through a busy state to a result, all on the same
 * track. The props are reduced to `isLoading` and `settled`, from which
 * `useSwipeToConfirmAnimations` returns the gesture, the phase and the animated styles. The phase
 * picks the status text and what the thumb holds, while the styles move and fade the layers. The
 * result's layers stay mounted at zero opacity until they are needed, so they can fade in both
 * directions.
 */
import {
  Foundation,
  flattenColor,
  getFoundationalComponent,
  isRightToLeft,
  type SpacingProps,
  useSpacingStyle,
  withOpacity,
} from '@frontend/design-system-core';
import { Check, Close, DoubleChevronLeft, DoubleChevronRight } from '@frontend/design-system-icons';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useButtonStyle } from '../Button/useButtonStyle';
import { useContainerBackgroundColor } from '../Container';
import { LoadingSpinner } from '../LoadingSpinner';
import { GradientView, IconSlot } from '../primitives';
import { HANDLE, SHIMMER_WIDTH, SIZE, THUMB_INSET } from './constants';
import { SwipeStatusLabel, TrackText } from './SwipeStatusLabel';
import { useSwipeToConfirmAnimations } from './useSwipeToConfirmAnimations';

/**
 * Tone and icon of each outcome. `neutral` also stands in before there has been an outcome, when
 * the layer that would show it is still transparent.
 */
const VARIANTS = {
  success: { tone: 'positive', icon: Check },
  failure: { tone: 'negative', icon: Close },
  neutral: { tone: 'neutral', icon: Close },
} as const;

export interface SwipeToConfirmV2Props extends SpacingProps {
  text: string;
  /**
   * Drawn over the fill, announced, and used as the control's label while it is busy. Without it
   * nothing is announced and the label remains `text`.
   */
  processingText?: string;
  completeText?: string;
  /**
   * The outcome; leave it out until there is one. A swipe alone never shows a result: when loading
   * ends without an outcome, the control takes a swipe again.
   */
  variant?: keyof typeof VARIANTS;
  isLoading?: boolean;
  disabled?: boolean;
  /** Once for each swipe. While a promise that it returns is pending, the control stays busy. */
  onComplete: () => unknown;
  /** What a key or a screen reader does in place of the swipe, such as to ask before it completes. */
  onActivate?: (complete: () => void) => void;
  testID?: string;
}

const FoundationSpinner = getFoundationalComponent(LoadingSpinner);
const MARK_SIZE = 20;
const WHITE = Foundation.color.white.pure;

/** Confirms an action by a swipe, then shows in the same place how it goes and how it ended. */
export function SwipeToConfirmV2(props: SwipeToConfirmV2Props) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { text, processingText, completeText, variant, testID } = restProps;
  const { isLoading = false, disabled = false, onComplete, onActivate } = restProps;
  // Loading wins over an outcome: with `isLoading` true, a `variant` left from an earlier attempt
  // does not count as settled.
  const settled = variant !== undefined && !isLoading;
  const options = { isLoading, settled, disabled, onComplete, onActivate };
  const { swipe, phase, motion } = useSwipeToConfirmAnimations(options);
  const isProcessing = phase === 'processing';

  // A result that is taken back keeps its look while it fades.
  const [lastVariant, setLastVariant] = useState(variant);
  // Setting state while rendering makes React render again at once, before the children, so no
  // frame shows the old look. The comparison stops this from looping. When `variant` becomes
  // undefined, the last one is kept.
  if (variant && variant !== lastVariant) setLastVariant(variant);
  const result = VARIANTS[lastVariant ?? 'neutral'];
  // Dimmed just at rest: a control that is disabled while it works or shows its result keeps its
  // full colours.
  const tone = disabled && phase === 'idle' ? 'dimmed' : 'brand';
  const track = useButtonStyle({ size: 'xl', emphasis: 'low', tone });
  const fill = useButtonStyle({ size: 'xl', emphasis: 'high', tone });
  const settledTrack = useButtonStyle({ size: 'xl', emphasis: 'low', tone: result.tone });
  const settledThumb = useButtonStyle({ size: 'xl', emphasis: 'high', tone: result.tone });
  // The settled layer fades in over the fill. Its colour is worked out together with the
  // container's background, since a translucent one would let the fill show through.
  const settledGround = flattenColor(settledTrack.backgroundColor, useContainerBackgroundColor());
  // Transparent at both edges and brightest in the middle, so the band has no hard border as it
  // crosses the fill.
  const shine = [0, 0.24, 0].map((opacity) => withOpacity(WHITE, opacity));
  // The arrows point the way the thumb travels, which is to the left in a right-to-left layout.
  const arrows = isRightToLeft() ? DoubleChevronLeft : DoubleChevronRight;

  const statusText = { idle: undefined, processing: processingText, settled: completeText }[phase];
  // Speaks a status when its text changes, and on mount if there is one already. Two phases with
  // the same words are announced once, as the effect depends on the text and not on the phase.
  useEffect(() => {
    if (statusText) AccessibilityInfo.announceForAccessibility(statusText);
  }, [statusText]);

  // Order matters, as later siblings are drawn on top: prompt, fill, settled ground, status,
  // thumb. The track is the swipe's target and what a screen reader meets; the status and the
  // thumb are hidden from it, and the label carries the status instead. `spacingStyle` comes last
  // and wins over the track's own styles.
  return (
    <GestureDetector gesture={swipe.gesture} touchAction="pan-y">
      <Animated.View
        {...swipe.controlProps}
        aria-busy={isProcessing}
        aria-label={statusText || text}
        onLayout={swipe.onTrackLayout}
        style={[styles.track, paint(track.backgroundColor), motion.corners, spacingStyle]}
        testID={testID}
      >
        <TrackText color={track.contentColor} style={motion.prompt} text={text} />
        <Animated.View
          style={[styles.fill, paint(fill.backgroundColor), motion.corners, motion.fill]}
        >
          <Animated.View style={[styles.shimmer, motion.shimmer]}>
            <GradientView colors={shine} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
          </Animated.View>
        </Animated.View>
        <Animated.View style={[styles.layer, paint(settledGround), motion.settledLayer]} />
        <SwipeStatusLabel
          fillContentAnimatedStyle={motion.fillContentAnimatedStyle}
          fillContentColor={fill.contentColor}
          isTerminalPhase={settled}
          settledContentAnimatedStyle={motion.settledContentAnimatedStyle}
          settledContentColor={settledTrack.contentColor}
          statusText={statusText}
        />
        <Animated.View aria-hidden style={[styles.thumb, motion.thumb]}>
          <View style={styles.layer}>
            {isProcessing && <FoundationSpinner color={fill.contentColor} size={MARK_SIZE} />}
            {phase === 'idle' && (
              <IconSlot color={fill.contentColor} icon={arrows} size={MARK_SIZE} />
            )}
          </View>
          <Animated.View
            style={[styles.layer, paint(settledThumb.backgroundColor), motion.settledLayer]}
          >
            <IconSlot color={settledThumb.contentColor} icon={result.icon} size={MARK_SIZE} />
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const paint = (backgroundColor: string) => ({ backgroundColor });

/**
 * The thumb is the one child of the track that takes part in its layout, so it rests at the start.
 * Its 48 points and a margin of 4 on each side add up to the track's height of 56. The track clips
 * what goes past its round corners, and the fill clips the shimmer.
 */
const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignSelf: 'stretch', height: SIZE, overflow: 'hidden' },
  // Without a left or right, these stand at the start of their row in either direction.
  fill: { position: 'absolute', flexDirection: 'row', height: SIZE, overflow: 'hidden' },
  shimmer: { position: 'absolute', width: SHIMMER_WIDTH, height: SIZE },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  thumb: {
    width: HANDLE,
    height: HANDLE,
    margin: THUMB_INSET,
    overflow: 'hidden',
    backgroundColor: withOpacity(WHITE, 0.16),
  },
});
