/*
 * Looks up a card's colours for the current theme, and its corners from its place among joined
 * cards.
 */
import { readColor, readPoints, useTheme } from '@frontend/design-system-core';
import { type CornerStyle, type GroupPosition, groupedCorners } from '../primitives';

/**
 * These names are also parts of token names, so renaming one here breaks the lookups below.
 */
export type CardVariant = 'default' | 'on-container' | 'on-background';

export function useCardStyle({ variant }: { variant: CardVariant }) {
  const theme = useTheme();
  // `on-container` reads `on-container` and `on-container-hover`. The two colours of a chosen card
  // are the same for all variants.
  return {
    backgroundColor: readColor('card', theme, variant),
    borderColor: readColor('card', theme, 'border-selected'),
    hoverColor: readColor('card', theme, `${variant}-hover`),
    selectedColor: readColor('card', theme, 'selected'),
  };
}

/** The corners of a card from its place in a column and in a row. */
export const useBorderStyle = (vertical?: GroupPosition, horizontal?: GroupPosition): CornerStyle =>
  groupedCorners({
    vertical,
    horizontal,
    outer: readPoints('card', 'shape', 'default'),
    inner: readPoints('card', 'shape', 'grouped'),
  });
