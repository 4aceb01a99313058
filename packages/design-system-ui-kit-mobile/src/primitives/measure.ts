import type { View } from 'react-native';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where a view stands in the window. */
export const measure = (view: View | null, onMeasured: (box: Box) => void) =>
  view?.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
