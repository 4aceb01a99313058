import { useRequiredContext } from '@frontend/hooks';
import { createContext, useEffect, useEffectEvent, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  type SharedValue,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { triggerHaptic } from '../haptics';
import { useHorizontalDrag } from '../primitives';
import { DEFAULT_MAX, DEFAULT_MIN, DEFAULT_STEP, DEFAULT_TRACK_HIT_SLOP } from './constants';
import { mapValueToX, mapXToValue, tappedX } from './sliderScale';

type PositionListener = (x: number) => void;

export interface SliderInputs {
  min?: number;
  max?: number;
  step?: number;
  /** Places the handle at the start, and whenever it changes. */
  value?: number;
  /** Kept equal to the stepped value; the handle follows when it is changed from outside. */
  sharedValue?: SharedValue<number>;
  /** The finger doesn't move the handle: its owner does, through `value`. */
  isControlled?: boolean;
  /** Values that are marked on the track, and that a tap near them hits exactly. */
  snapPoints?: readonly number[];
  /** A worklet that words a value. */
  label?: (value: number) => string;
  /** The stepped value, whenever the customer picks another. */
  onValueChange?: (value: number) => void;
  /** These three get the position along the track in points, not the value. */
  onChangeStart?: PositionListener;
  onChange?: PositionListener;
  onChangeEnd?: PositionListener;
  disabled?: boolean;
}

/** The state of a slider, and the gestures and steps that change it. */
export function useSliderState({
  min = DEFAULT_MIN,
  max = DEFAULT_MAX,
  step = DEFAULT_STEP,
  value: givenValue,
  sharedValue,
  isControlled = false,
  snapPoints = [],
  label,
  onValueChange,
  onChangeStart,
  onChange,
  onChangeEnd,
  disabled = false,
}: SliderInputs) {
  const x = useSharedValue(0);
  const touchX = useSharedValue(0);
  const isDragging = useSharedValue(false);
  const isActive = useSharedValue(0);
  const pickedValue = useSharedValue<number | undefined>(undefined);
  /** The value while no finger moves it, for keys and screen readers. */
  const [restingValue, setRestingValue] = useState(givenValue ?? min);

  const pick = (position: number, trackWidth: number, listener?: PositionListener) => {
    'worklet';
    if (trackWidth === 0) return;
    const stepped = mapXToValue(position, { min, max, step, trackWidth });
    if (!isControlled) x.set(position);
    sharedValue?.set(stepped);
    if (listener) scheduleOnRN(listener, position);
    if (onValueChange && stepped !== pickedValue.get()) scheduleOnRN(onValueChange, stepped);
    pickedValue.set(stepped);
  };
  const start = (position: number, trackWidth: number) => {
    'worklet';
    isDragging.set(true);
    scheduleOnRN(triggerHaptic, ['impactLight', 'virtualKey']);
    isActive.set(withTiming(1));
    pickedValue.set(mapXToValue(x.get(), { min, max, step, trackWidth }));
    pick(position, trackWidth, onChangeStart);
  };
  const end = (position: number, trackWidth: number) => {
    'worklet';
    isActive.set(withTiming(0));
    pick(position, trackWidth, onChangeEnd);
    isDragging.set(false);
  };

  const drag = useHorizontalDrag({
    disabled,
    offset: touchX,
    origin: 'touch',
    touchInset: DEFAULT_TRACK_HIT_SLOP.left,
    onStart: ({ offset, maxOffset }) => {
      'worklet';
      start(offset, maxOffset);
    },
    onMove: ({ offset, maxOffset }) => {
      'worklet';
      pick(offset, maxOffset, onChange);
    },
    onEnd: ({ offset, maxOffset }) => {
      'worklet';
      end(offset, maxOffset);
    },
    onCancel: ({ offset, maxOffset }) => {
      'worklet';
      end(offset, maxOffset);
    },
  });
  const { trackWidth, touchedOffset } = drag;
  const scale = { min, max, step, trackWidth };

  /** A tap or a key is a whole drag in one moment. */
  const jumpTo = (position: number) => {
    'worklet';
    start(position, trackWidth);
    pick(position, trackWidth, onChange);
    end(position, trackWidth);
  };
  const tap = Gesture.Tap()
    .enabled(!disabled)
    .maxDistance(8)
    .onEnd((event) => jumpTo(tappedX(touchedOffset(event.x), snapPoints, scale)));

  const value = useDerivedValue(() => mapXToValue(x.get(), scale));
  const labelText = useDerivedValue(() => (label ? label(value.get()) : `${value.get()}`));

  useAnimatedReaction(
    () => sharedValue?.get(),
    (next, last) => {
      if (typeof next !== 'number' || next === last || isDragging.get() || trackWidth <= 0) return;
      x.set(mapValueToX(next, scale));
    },
  );
  useAnimatedReaction(
    () => (isDragging.get() || trackWidth === 0 ? undefined : value.get()),
    (next, last) => {
      if (next !== undefined && next !== last) scheduleOnRN(setRestingValue, next);
    },
  );

  const currentValue = useEffectEvent(() => sharedValue?.get() ?? restingValue);
  useEffect(() => {
    if (trackWidth === 0 || (isDragging.get() && !isControlled)) return;
    x.set(mapValueToX(givenValue ?? currentValue(), { min, max, trackWidth }));
  }, [givenValue, min, max, trackWidth, isControlled, isDragging, x]);

  return {
    x,
    isDragging,
    isActive,
    value,
    labelText,
    restingValue,
    trackLayout: { width: trackWidth },
    range: { min, max },
    snapPoints,
    gesture: Gesture.Race(drag.gesture, tap),
    onTrackLayout: drag.onTrackLayout,
    moveBy: (steps: number) => {
      if (disabled) return;
      scheduleOnUI(() => {
        'worklet';
        jumpTo(mapValueToX(value.get() + steps * step, scale));
      });
    },
  };
}

export const SliderContext = createContext<ReturnType<typeof useSliderState> | undefined>(
  undefined,
);

export function useSliderContext() {
  return useRequiredContext(SliderContext, 'The pieces of a slider need a Slider around them');
}
