/*
 * Settles a chart's size from its props or from layout. A measured chart starts at zero by zero
 * and renders again once its view reports a size.
 */
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ChartSize } from './chartFrame';

const UNMEASURED: ChartSize = { width: 0, height: 0 };

/** The size of a chart's view: as given, else measured by the view's `onLayout`. */
export function useChartSize(given: Partial<ChartSize> = {}) {
  const [measured, setMeasured] = useState(UNMEASURED);
  // One given side is not enough: both are then measured.
  const isGiven = given.width !== undefined && given.height !== undefined;
  const { width, height } = { ...measured, ...(isGiven && given) };

  // Returning the same object for an unchanged size spares a needless render.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setMeasured((size) =>
      size.width === layout.width && size.height === layout.height
        ? size
        : { width: layout.width, height: layout.height },
    );
  return { size: { width, height }, onLayout: isGiven ? undefined : measure };
}
