/*
 * Draws a gradient ring in gold tones, whose width and default radius follow from the size. The
 * gradient is computed once at load and shared by all rings.
 */
import type { SizeName } from '@frontend/design-system-core';
import { AVATAR_SIZE_MAP, GradientBorder } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';

/**
 * Each colour with its position between 0 and 1, in ascending order. Pairs keep the two arrays
 * made from them equally long.
 */
const GOLD = [
  ['#EDAF34', 0.11],
  ['#FFEBC4', 0.42],
  ['#E1A950', 0.51],
  ['#8F653B', 0.5919],
  ['#9F6F25', 0.67],
  ['#EDAF34', 0.71],
  ['#F6DBA6', 0.8482],
  ['#EEBC70', 0.93],
  ['#9F6F25', 1],
] as const;

const GRADIENT = {
  angle: 329,
  colors: GOLD.map(([color]) => color),
  locations: GOLD.map(([, location]) => location),
};

const BORDER_WIDTHS = { xxl: 2, xl: 1.75, lg: 1.5, md: 1.25, sm: 1, xs: 1 };

export type GoldenSize = keyof typeof BORDER_WIDTHS & SizeName;

interface GoldenBorderProps {
  size?: GoldenSize;
  /** Of what it surrounds; a ring around an avatar unless given. */
  borderRadius?: number;
}

/** Marks what the paid membership has improved. */
export const GoldenBorder = memo(function GoldenBorder({
  size = 'lg',
  borderRadius = 0,
}: GoldenBorderProps) {
  // A radius below 1 rounds down to 0 and falls back, like 0 itself, to half the avatar's size.
  return (
    <GradientBorder
      {...GRADIENT}
      borderRadius={Math.floor(borderRadius) || AVATAR_SIZE_MAP[size] / 2}
      borderWidth={BORDER_WIDTHS[size]}
    />
  );
});
