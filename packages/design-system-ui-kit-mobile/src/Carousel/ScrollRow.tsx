/*
 * Lays its children out in a horizontal scroll view that rests wherever it is let go. The ref it
 * holds is handed to `useMouseDrag`, so that in a browser a mouse can pull the row too.
 */
import { Foundation, type SpacingStep } from '@frontend/design-system-core';
import { type ReactNode, useRef } from 'react';
import { ScrollView } from 'react-native';
import { useMouseDrag } from './rowScrolling';

interface ScrollRowProps {
  gap?: SpacingStep;
  spacingHorizontal?: SpacingStep;
  scrollEnabled?: boolean;
  children?: ReactNode;
}

/**
 * The hook needs a release callback, but this row has no places to settle in.
 */
const stay = () => undefined;

/** A row that scrolls freely, for small cards. */
export function ScrollRow({
  gap = 0,
  spacingHorizontal = 5,
  scrollEnabled,
  children,
}: ScrollRowProps) {
  const row = useRef<ScrollView>(null);
  useMouseDrag(row, stay);
  return (
    <ScrollView
      contentContainerStyle={{
        gap: Foundation.spacing[gap],
        paddingHorizontal: Foundation.spacing[spacingHorizontal],
      }}
      horizontal
      ref={row}
      scrollEnabled={scrollEnabled}
      showsHorizontalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  );
}
