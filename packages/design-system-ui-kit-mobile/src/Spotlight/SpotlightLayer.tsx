/*
 * Shades the screen except for a hole around the anchor, and places a notification as a tooltip by
 * that hole. Two measurements have to come in first: the frame and anchor, which give the hole,
 * and the tooltip's own height. The tooltip is laid out unseen until both are there and then fades
 * in at its final place.
 */
import { Foundation, useTextColor } from '@frontend/design-system-core';
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { Notification } from '../Notification';
import { BACKDROP_COLOR, ModalFrame } from '../Overlay';
import { type Box, measure } from '../primitives';
import { useInsets } from '../Screen/safeArea';
import { cutOut, cutOutPath, shadePath, tooltipTop } from './spotlightGeometry';

export interface SpotlightLayerProps {
  anchor: RefObject<View | null>;
  title?: string;
  text: string;
  /** The close button, a press beside the tooltip, the back button or Escape. */
  onDismiss: () => void;
}

const FADE = { duration: 300 };

export function SpotlightLayer({ anchor, title, text, onDismiss }: SpotlightLayerProps) {
  const insets = useInsets();
  const ringColor = useTextColor({ tone: 'brand' });
  const frameView = useRef<View>(null);
  // Frame and hole are stored together, so the shade is never drawn from measurements of different
  // passes.
  const [place, setPlace] = useState<{ frame: Box; hole: Box }>();
  const [tooltipHeight, setTooltipHeight] = useState(0);
  // A height of 0 stands for not laid out yet.
  const isMeasured = place !== undefined && tooltipHeight > 0;
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isMeasured ? 1 : 0, FADE) }));

  // The frame comes first because cutOut needs both boxes. This runs when the frame is laid out,
  // so a new screen size is picked up, but a move of the anchor alone is not.
  const findPlace = () =>
    measure(frameView.current, (frame) =>
      measure(anchor.current, (box) => setPlace({ frame, hole: cutOut(box, frame) })),
    );
  // Undefined until the place is known, and worked out again when the tooltip's height arrives or
  // changes.
  const top = place && tooltipTop(place.hole, tooltipHeight, place.frame.height, insets);

  return (
    <ModalFrame accessibilityLabel={title ?? text} hasBackdrop={false} onDismiss={onDismiss}>
      <View ref={frameView} aria-hidden onLayout={findPlace} style={styles.shade}>
        {place && (
          <Svg height={place.frame.height} width={place.frame.width}>
            <Path d={shadePath(place.frame, place.hole)} fill={BACKDROP_COLOR} fillRule="evenodd" />
            {/* On a dark screen, the shade alone would not show where it ends. */}
            <Path d={cutOutPath(place.hole)} fill="none" stroke={ringColor} strokeWidth={2} />
          </Svg>
        )}
      </View>
      <Animated.View
        onLayout={({ nativeEvent }) => setTooltipHeight(nativeEvent.layout.height)}
        style={[styles.tooltip, { top }, fade]}
      >
        <Notification elevation="5" onClose={onDismiss} text={text} title={title} tone="primary" />
      </Animated.View>
    </ModalFrame>
  );
}

/**
 * The shade lets presses through to what lies beneath it. The tooltip is pinned at both sides, so
 * its width follows the screen and its height follows the text.
 */
const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  tooltip: { position: 'absolute', right: Foundation.spacing[5], left: Foundation.spacing[5] },
});
