import type { SpacingProps } from '@frontend/design-system-core';
import type { ViewProps } from 'react-native';
import { filledShare, rangeProps } from '../primitives';

export interface ProgressProps
  extends SpacingProps,
    Pick<ViewProps, 'accessibilityLabel' | 'testID'> {
  value: number;
  /** 0 unless given. */
  min?: number;
  /** 1 unless given. */
  max?: number;
}

export const BAR_HEIGHTS = { sm: 4, md: 8 };
export type ProgressSize = keyof typeof BAR_HEIGHTS;

/** How far the progress is, and the properties of the view that shows it. */
export function readProgress({
  value,
  min = 0,
  max = 1,
  accessibilityLabel,
  testID,
}: ProgressProps) {
  const viewProps: ViewProps = {
    ...rangeProps(value, { min, max }),
    accessible: true,
    accessibilityLabel,
    role: 'progressbar',
    testID,
  };
  return { share: filledShare(value, { min, max }), viewProps };
}
