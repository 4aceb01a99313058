import { Foundation } from '@frontend/design-system-core';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

const LEAST_PADDING = 48;
const besides = (width: number) => width + Foundation.spacing[5] + 8;

/** Keeps the title in the middle of the bar and clear of the wider of its two sides. */
export function useNavBarCenterComponentPadding() {
  const leftComponentRef = useRef<View>(null);
  const rightComponentRef = useRef<View>(null);
  const [leftWidth, setLeftWidth] = useState(0);
  const [rightWidth, setRightWidth] = useState(0);

  useLayoutEffect(() => {
    const measure = (ref: RefObject<View | null>, setWidth: (width: number) => void) =>
      ref.current?.measure((_x, _y, width) => setWidth(width));
    measure(leftComponentRef, setLeftWidth);
    measure(rightComponentRef, setRightWidth);
    // After every render, since the icons at the sides come and go.
  });

  return {
    centerComponentHorizontalPadding: Math.max(
      besides(leftWidth),
      besides(rightWidth),
      LEAST_PADDING,
    ),
    leftComponentRef,
    rightComponentRef,
  };
}
