import { isRightToLeft } from '@frontend/design-system-core';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture, type PanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

export interface HorizontalDragEvent {
  /** Points from the start of the track, from 0 to `maxOffset`. */
  offset: number;
  /** 0 while the track is not measured: nothing may complete then. */
  maxOffset: number;
  /** Points a second towards the end of the track. */
  velocity: number;
}

/** A worklet, called on the UI thread; reach the screen's code with `scheduleOnRN`. */
type DragHandler = (event: HorizontalDragEvent) => void;

export interface HorizontalDragOptions {
  /** The width of a thumb that must stay inside the track. */
  thumbWidth?: number;
  /** "thumb": the offset follows the finger's travel. "touch": it jumps to the finger. */
  origin?: 'thumb' | 'touch';
  isEnabled?: boolean;
  onStart?: DragHandler;
  onMove?: DragHandler;
  onEnd?: DragHandler;
  /** Also after a cancelled drag. */
  onFinalize?: () => void;
}

export interface HorizontalDrag {
  /** For `<GestureDetector gesture={gesture} touchAction="pan-y">`. */
  gesture: PanGesture;
  offset: SharedValue<number>;
  trackWidth: number;
  maxOffset: number;
  /** For the track's `onLayout`. */
  onTrackLayout: (event: LayoutChangeEvent) => void;
}

/** A finger that moves something along a measured track. What completes a drag is the caller's. */
export function useHorizontalDrag({
  thumbWidth = 0,
  origin = 'thumb',
  isEnabled = true,
  onStart,
  onMove,
  onEnd,
  onFinalize,
}: HorizontalDragOptions): HorizontalDrag {
  const [trackWidth, setTrackWidth] = useState(0);
  const maxOffset = Math.max(0, trackWidth - thumbWidth);
  const offset = useSharedValue(0);
  const startOffset = useSharedValue(0);
  const towardsEnd = isRightToLeft() ? -1 : 1;

  const gesture = Gesture.Pan()
    .enabled(isEnabled)
    .onStart(({ x, translationX, velocityX }) => {
      if (origin === 'touch') {
        const touched = towardsEnd === 1 ? x : trackWidth - x;
        offset.set(Math.min(Math.max(touched, 0), maxOffset));
      }
      startOffset.set(offset.get() - (origin === 'touch' ? translationX * towardsEnd : 0));
      onStart?.({ offset: offset.get(), maxOffset, velocity: velocityX * towardsEnd });
    })
    .onUpdate(({ translationX, velocityX }) => {
      if (maxOffset === 0) return;
      const moved = startOffset.get() + translationX * towardsEnd;
      const next = Math.min(Math.max(moved, 0), maxOffset);
      offset.set(next);
      onMove?.({ offset: next, maxOffset, velocity: velocityX * towardsEnd });
    })
    .onEnd(({ velocityX }) => {
      onEnd?.({ offset: offset.get(), maxOffset, velocity: velocityX * towardsEnd });
    })
    .onFinalize(() => {
      onFinalize?.();
    });

  return {
    gesture,
    offset,
    trackWidth,
    maxOffset,
    onTrackLayout: ({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width),
  };
}
