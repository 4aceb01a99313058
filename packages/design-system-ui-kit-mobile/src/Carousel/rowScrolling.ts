import type { RefObject } from 'react';
import type { ScrollView, ViewStyle } from 'react-native';

/** Turns a distance from the start of a right-to-left row into its scroll position, and back. */
export function mirrorOffset(offset: number, maxOffset: number): number {
  'worklet';
  return maxOffset - offset;
}

/** Phones snap by the scroll view's `snapToOffsets`, and need no styles for it. */
export const snapStyles = (_padding: number): { row?: ViewStyle; page?: ViewStyle } => ({});

/** Lets a mouse drag the row, and tells by how many points towards its end when it lets go. */
export function useMouseDrag(
  _row: RefObject<ScrollView | null>,
  _onRelease: (travel: number) => void,
): void {}
