import { useLayoutEffect, useRef, useState } from 'react';
import {
  cancelAnimation,
  type SharedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const LARGE_CHANGE = 0.15;
const FADE_OUT = { duration: 80 };
const FADE_IN = { duration: 160 };

export const isLargeChange = (previous: number | undefined, value: number): boolean =>
  !!previous && Math.abs(value - previous) / Math.abs(previous) > LARGE_CHANGE;

/**
 * The surface that a dotted grid fills. The grid follows small changes at once; where the series
 * looks quite different, as after a change of the time span, it fades out and in again.
 */
export function useGridClipPath(
  clipPath: string,
  { reference, animateChange }: { reference: number; animateChange: boolean },
): { shownClipPath: string; gridOpacitySV: SharedValue<number> } {
  const [shownClipPath, setShownClipPath] = useState(clipPath);
  const gridOpacitySV = useSharedValue(1);
  const previousReference = useRef<number>(undefined);

  useLayoutEffect(() => {
    const isLarge = isLargeChange(previousReference.current, reference);
    previousReference.current = reference;
    cancelAnimation(gridOpacitySV);
    if (!animateChange || !isLarge) {
      gridOpacitySV.set(1);
      setShownClipPath(clipPath);
      return;
    }
    gridOpacitySV.set(
      withTiming(0, FADE_OUT, (isFinished) => {
        if (!isFinished) return;
        scheduleOnRN(setShownClipPath, clipPath);
        gridOpacitySV.set(withTiming(1, FADE_IN));
      }),
    );
  }, [clipPath, reference, animateChange, gridOpacitySV]);

  return { shownClipPath, gridOpacitySV };
}
