import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';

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
}

export function clampTo(value: number, min: number, max: number): number {
  'worklet';
  return Math.min(Math.max(value, min), max);
}

export function findRest(value: number, min: number, max: number, middle?: number): number {
  'worklet';
  if (middle === undefined) return clampTo(value, min, max);
  return value < middle ? min : max;
}

/** Lets a floating view be dragged within bounds; let go, it comes to rest. All on the UI thread. */
export function useSnapDrag({ bounds, middle, start }: SnapDragOptions) {
  const { minX, maxX, minY, maxY } = bounds;
  const translateX = useSharedValue(start.x);
  const translateY = useSharedValue(start.y);
  const startX = useSharedValue(start.x);
  const startY = useSharedValue(start.y);
  const isDragged = useSharedValue(false);

  const gesture = Gesture.Pan()
    .onStart(() => {
      startX.set(translateX.get());
      startY.set(translateY.get());
      isDragged.set(true);
    })
    .onUpdate(({ translationX, translationY }) => {
      translateX.set(clampTo(startX.get() + translationX, minX, maxX));
      translateY.set(clampTo(startY.get() + translationY, minY, maxY));
    })
    .onFinalize(() => {
      if (!isDragged.get()) return;
      isDragged.set(false);
      translateX.set(withSpring(findRest(translateX.get(), minX, maxX, middle.x)));
      translateY.set(withSpring(findRest(translateY.get(), minY, maxY, middle.y)));
    });

  return { gesture, translateX, translateY, isDragged };
}
