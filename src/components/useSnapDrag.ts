import { useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface DragBounds {
  minX: number;
  maxX: number;
  minY: number;
  maxY: number;
}

interface SnapDragOptions {
  /** Of the offset from where the view stands by itself. */
  bounds: DragBounds;
  /** An axis springs to its near end, told by this middle; without one it stays where it is. */
  middle: { x?: number; y?: number };
  start: { x: number; y: number };
  /** Told where the view will come to rest, as soon as it is let go. */
  onRest?: (x: number, y: number) => void;
}

export function clampTo(value: number, min: number, max: number): number {
  'worklet';
  return Math.min(Math.max(value, min), max);
}

function findRest(value: number, min: number, max: number, middle?: number): number {
  'worklet';
  if (middle === undefined) return clampTo(value, min, max);
  return value < middle ? min : max;
}

/** Lets a floating view be dragged within bounds; let go, it comes to rest. All on the UI thread. */
export function useSnapDrag({ bounds, middle, start, onRest }: SnapDragOptions) {
  const { minX, maxX, minY, maxY } = bounds;
  const translateX = useSharedValue(start.x);
  const translateY = useSharedValue(start.y);
  const startX = useSharedValue(start.x);
  const startY = useSharedValue(start.y);
  const isDragged = useSharedValue(false);
  const wasDragged = useRef(false);

  function noteStart() {
    wasDragged.current = true;
  }

  function noteEnd(x: number, y: number) {
    onRest?.(x, y);
    setTimeout(() => {
      wasDragged.current = false;
    }, 0);
  }

  /** For each button on the view: a mouse that lets go of it also clicks it. */
  const unlessDragged = (press: () => void) => () => {
    if (!wasDragged.current) press();
  };

  const gesture = Gesture.Pan()
    .onStart(() => {
      startX.set(translateX.get());
      startY.set(translateY.get());
      isDragged.set(true);
      scheduleOnRN(noteStart);
    })
    .onUpdate(({ translationX, translationY }) => {
      translateX.set(clampTo(startX.get() + translationX, minX, maxX));
      translateY.set(clampTo(startY.get() + translationY, minY, maxY));
    })
    .onFinalize(() => {
      if (!isDragged.get()) return;
      isDragged.set(false);
      const x = findRest(translateX.get(), minX, maxX, middle.x);
      const y = findRest(translateY.get(), minY, maxY, middle.y);
      translateX.set(withSpring(x));
      translateY.set(withSpring(y));
      scheduleOnRN(noteEnd, x, y);
    });

  return { gesture, translateX, translateY, isDragged, unlessDragged };
}
