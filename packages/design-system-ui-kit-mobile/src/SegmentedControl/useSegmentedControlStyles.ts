/*
 * Looks up the colours, spacing and corner radii of a segmented control by size, theme and whether
 * an item is chosen. An item gets its look from useSegmentedControlItemStyles and hands that
 * look's content colour on to useResolvedContentColor, which puts another colour over it during a
 * press. Nothing is shared between items: the press state lives in the item that calls the hook.
 */
import {
  readColor,
  readPoints,
  type TextType,
  useCoreColors,
  useIsDarkTheme,
  useTheme,
} from '@frontend/design-system-core';
import { useCallback, useState } from 'react';

export type SegmentedControlSize = 'sm' | 'md' | 'lg';

export const SEGMENT_TEXT_TYPES: Record<SegmentedControlSize, TextType> = {
  sm: 'label3',
  md: 'label2',
  lg: 'label2',
};

export const useSegmentedControlStyle = ({
  size = 'md',
}: {
  disabled?: boolean;
  size?: SegmentedControlSize;
}) => ({ borderRadius: readPoints('segmented-control', 'shape', `container/${size}`) });

export function useSegmentedControlItemStyles({
  active,
  size,
}: {
  active: boolean;
  size: SegmentedControlSize;
}) {
  const theme = useTheme();
  const { grey } = useCoreColors();
  // Grey is taken twice as strong on a dark theme. SegmentedControl also uses this colour as the
  // common ground of high emphasis, read from an inactive item, and gives unchosen pills no ground
  // of their own.
  const restingColor = grey[useIsDarkTheme() ? 'opacity-8' : 'opacity-4'];
  return {
    contentColor: readColor(
      'segment-control',
      theme,
      active ? 'content-selected-primary' : 'content',
    ),
    backgroundColor: active
      ? readColor('segment-control', theme, 'low-selected-primary')
      : restingColor,
    iconSize: readPoints('segmented-control', 'spacing', `${size}/iconsize`),
    styles: {
      paddingHorizontal: readPoints('segmented-control', 'spacing', `${size}/horizontal`),
      paddingVertical: readPoints('segmented-control', 'spacing', `${size}/vertical`),
      gap: readPoints('segmented-control', 'spacing', `${size}/gap`),
      borderRadius: 12,
      minHeight: 28,
    },
  };
}

/** The content colour of an item, which is another one between press-in and press-out. */
export function useResolvedContentColor(contentColor: string) {
  const theme = useTheme();
  // Undefined means that no press is on, so the passed colour shows through and a change of
  // selection is seen at once.
  const [pressedColor, setPressedColor] = useState<string>();
  const resolveContentColor = useCallback(
    (phase: 'in' | 'out') =>
      setPressedColor(
        phase === 'in' ? readColor('segment-control', theme, 'content-hover') : undefined,
      ),
    [theme],
  );
  return { resolveContentColor, resolvedContentColor: pressedColor ?? contentColor };
}
