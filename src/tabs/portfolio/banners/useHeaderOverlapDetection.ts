/*
 * Finds out whether a header's pill fits by drawing it first, measuring both sides in the window,
 * and then keeping or dropping it. Each focus puts the state back to unmeasured, which renews
 * decide and so runs the layout effect again. Layout events call the same function, but once there
 * is a result they change nothing until the next focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

const REQUIRED_GAP = 16;
/**
 * The pill counts as shown at first, because its width can only be measured while it is drawn.
 */
const UNMEASURED = { isMeasuring: true, shouldShowPill: true };

const measure = (view: View) =>
  new Promise<{ x: number; width: number }>((resolve) =>
    view.measureInWindow((x, _y, width) => resolve({ x, width })),
  );

/** Whether a header has room for its pill: measured with the pill, anew at each focus. */
export function useHeaderOverlapDetection({ enabled }: { enabled: boolean }) {
  const headerLeftRef = useRef<View>(null);
  const headerRightRef = useRef<View>(null);
  const [{ isMeasuring, shouldShowPill }, setState] = useState(UNMEASURED);
  // The callback has to stay the same between renders: a new one would run the focus effect again,
  // and throw away each result as soon as it was in.
  useFocusEffect(useCallback(() => setState(UNMEASURED), []));

  const decide = useCallback(() => {
    const views = [headerLeftRef.current, headerRightRef.current] as const;
    if (!enabled || !isMeasuring || !views[0] || !views[1]) return;
    // If the left side starts at 20 and is 180 wide, it needs 20 + 180 + 16 = 216: a right side
    // starting at 216 keeps the pill, one at 215 loses it.
    void Promise.all([measure(views[0]), measure(views[1])]).then(([left, right]) =>
      setState({
        isMeasuring: false,
        shouldShowPill: left.x + left.width + REQUIRED_GAP <= right.x,
      }),
    );
  }, [enabled, isMeasuring]);
  useLayoutEffect(decide, [decide]);

  return {
    headerLeftRef,
    headerRightRef,
    onHeaderLeftLayout: decide,
    onHeaderRightLayout: decide,
    shouldShowPill,
    isMeasuring,
  };
}
