/*
 * Gathers the look of a pill from the theme, its tone and its size into one flat object, which
 * mixes styles of the box with values for the text and the icon.
 */
import {
  ICON_SIZE,
  readColor,
  readPoints,
  type TextType,
  type Tone,
  toneColorKey,
  useTheme,
} from '@frontend/design-system-core';

export type PillSize = 'sm' | 'md' | 'lg';

/**
 * `sm` alone has an `iconMargin`; for the other sizes it stays undefined and the icon gets no
 * margin.
 */
const CONTENT: Record<PillSize, { textType: TextType; iconSize: number; iconMargin?: number }> = {
  sm: { textType: 'caption2', iconSize: ICON_SIZE.xxs, iconMargin: 1 },
  md: { textType: 'caption1', iconSize: ICON_SIZE.xs },
  lg: { textType: 'caption1', iconSize: ICON_SIZE.xs },
};

export function usePillStyle({ size, tone }: { size: PillSize; tone: Tone }) {
  const theme = useTheme();
  // Both colours hang on this key: the ground is read under it, the content under the same key
  // after `content-`.
  const key = toneColorKey(tone);
  return {
    backgroundColor: readColor('pill', theme, key),
    contentColor: readColor('pill', theme, `content-${key}`),
    paddingHorizontal: readPoints('pill', 'spacing', `${size}/horizontal`),
    paddingVertical: readPoints('pill', 'spacing', `${size}/vertical`),
    gap: readPoints('pill', 'spacing', `${size}/icon-gap`),
    borderRadius: readPoints('pill', 'shape', size),
    ...CONTENT[size],
  };
}
