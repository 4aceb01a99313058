import type { Palette } from './palettes';

/** One shape of a drawing: filled, or drawn as a line with round ends when it has a width. */
export type Layer = readonly [color: keyof Palette, path: string, lineWidth?: number];

export interface Drawing {
  width: number;
  height: number;
  layers: readonly Layer[];
}

export const disc = (x: number, y: number, radius: number): string =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0z`;

export const box = (x: number, y: number, width: number, height: number, radius: number): string =>
  `M${x + radius} ${y}h${width - radius * 2}a${radius} ${radius} 0 0 1 ${radius} ${radius}v${height - radius * 2}a${radius} ${radius} 0 0 1 ${-radius} ${radius}h${radius * 2 - width}a${radius} ${radius} 0 0 1 ${-radius} ${-radius}v${radius * 2 - height}a${radius} ${radius} 0 0 1 ${radius} ${-radius}z`;

/** A four-pointed spark around a point. */
export const spark = (x: number, y: number, size: number): string =>
  `M${x} ${y - size}q${size * 0.15} ${size * 0.85} ${size} ${size}q${-size * 0.85} ${size * 0.15} ${-size} ${size}q${-size * 0.15} ${-size * 0.85} ${-size} ${-size}q${size * 0.85} ${-size * 0.15} ${size} ${-size}z`;

/** A drawing on a disc, as most are. */
export const onDisc = (
  layers: readonly Layer[],
  ground: 'ground' | 'goldGround' | 'positiveGround' = 'ground',
): Drawing => ({
  width: 200,
  height: 200,
  layers: [[ground, disc(100, 100, 86)], ...layers],
});
