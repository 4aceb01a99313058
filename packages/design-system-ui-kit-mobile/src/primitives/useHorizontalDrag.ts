import { isRightToLeft } from '@frontend/design-system-core';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture, type PanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { clamp } from './clamp';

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
  /** What the finger moves: points from the start of the track. */
  offset: SharedValue<number>;
  /** The width of a thumb that must stay inside the track. */
  thumbWidth?: number;
  /** "thumb": the offset follows the finger's travel. "touch": it jumps to the finger. */
  origin?: 'thumb' | 'touch';
  /** How far the view that takes the gesture reaches beyond each end of the track. */
  touchInset?: number;
  /** While false, a finger moves nothing, and one that was dragging lets go. */
  isEnabled?: SharedValue<boolean>;
  /** Leaves touches to whatever else wants them. */
  disabled?: boolean;
  onStart?: DragHandler;
  onMove?: DragHandler;
  /** The finger was lifted. */
  onEnd?: DragHandler;
  /** The drag was taken away, by the system, another gesture or `isEnabled`. */
  onCancel?: DragHandler;
}

export interface HorizontalDrag {
  /** For `<GestureDetector gesture={gesture} touchAction="pan-y">`. */
  gesture: PanGesture;
  trackWidth: number;
  maxOffset: number;
  /** A worklet: how far from the track's start a touch at this `x` of the gesture's view is. */
  touchedOffset: (x: number) => number;
  /** For the track's `onLayout`. */
  onTrackLayout: (event: LayoutChangeEvent) => void;
}

/** Less than this is no drag yet, and more of it up or down scrolls the screen instead. */
const SLOP = 8;

/** A finger that moves something along a measured track. What completes a drag is the caller's. */
export function useHorizontalDrag({
  offset,
  thumbWidth = 0,
  origin = 'thumb',
  touchInset = 0,
  isEnabled,
  disabled = false,
  onStart,
  onMove,
  onEnd,
  onCancel,
}: HorizontalDragOptions): HorizontalDrag {
  const [trackWidth, setTrackWidth] = useState(0);
  const maxOffset = Math.max(0, trackWidth - thumbWidth);
  const dragStartOffset = useSharedValue(0);
  const isHeld = useSharedValue(false);
  const towardsEnd = isRightToLeft() ? -1 : 1;
  const touchedOffset = (x: number) => {
    'worklet';
    return towardsEnd === 1 ? x - touchInset : trackWidth + touchInset - x;
  };

  const gesture = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX([-SLOP, SLOP])
    .failOffsetY([-SLOP * 2, SLOP * 2])
    .onStart(({ x, translationX, velocityX }) => {
      if (isEnabled && !isEnabled.get()) return;
      isHeld.set(true);
      if (origin === 'touch') {
        offset.set(clamp(touchedOffset(x), 0, maxOffset));
        dragStartOffset.set(touchedOffset(x) - translationX * towardsEnd);
      } else {
        dragStartOffset.set(offset.get());
      }
      onStart?.({ offset: offset.get(), maxOffset, velocity: velocityX * towardsEnd });
    })
    .onUpdate(({ translationX, velocityX }) => {
      if (!isHeld.get() || (isEnabled && !isEnabled.get())) return;
      const moved = dragStartOffset.get() + translationX * towardsEnd;
      const next = clamp(moved, 0, maxOffset);
      offset.set(next);
      onMove?.({ offset: next, maxOffset, velocity: velocityX * towardsEnd });
    })
    .onFinalize(({ velocityX }, isLifted) => {
      if (!isHeld.get()) return;
      isHeld.set(false);
      if (isLifted && (!isEnabled || isEnabled.get())) {
        onEnd?.({ offset: offset.get(), maxOffset, velocity: velocityX * towardsEnd });
      } else {
        onCancel?.({ offset: offset.get(), maxOffset, velocity: 0 });
      }
    });

  return {
    gesture,
    trackWidth,
    maxOffset,
    touchedOffset,
    onTrackLayout: ({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width),
  };
}
