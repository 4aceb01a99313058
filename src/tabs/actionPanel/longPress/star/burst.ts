/*
 * Supplies the numbers, random pieces and star outline behind the favourite animation.
 * `generatePIBoxesArray` draws each piece's traits once, so that drawing code can compute any
 * frame from them, and `createStarPath` builds the SVG path that the pieces share.
 */
import { Foundation } from '@frontend/design-system-core';

// Lengths in layout points, times in milliseconds.
export const ICON_CONTAINER_SIZE = 24;
export const CONFETTI_CONTAINER_SIZE = 144;
/**
 * Centred across the 144-point area but only a third of the way down, which leaves room below for
 * the fall.
 */
export const BLAST_POSITION = { x: 72, y: 48 };
export const BLAST_RADIUS = 60;
export const FLAKE_SIZE = { width: 10, height: 10 };

const { yellow } = Foundation.color;
export const STAR_COLORS = [yellow[300], yellow[200], yellow[100], yellow[50]];

export const BOUNCE = {
  initialSpring: { damping: 6, stiffness: 400 },
  finalTiming: { duration: 66 },
};

// For confetti of any kind.
export const DEFAULT_BOXES_COUNT = 18;
export const DEFAULT_FLAKE_SIZE = { width: 8, height: 16 };
export const DEFAULT_FALL_DURATION = 8000;
export const DEFAULT_BLAST_DURATION = 300;
export const DEFAULT_BLAST_RADIUS = 180;

function randomBetween(min: number, max: number): number {
  'worklet';
  return Math.random() * (max - min) + min;
}

/**
 * `Math.random()` stays below 1, so `colorIndex` runs from 0 to `colorCount - 1` and is a valid
 * index. Rotations lie between one and two full turns, in radians.
 */
export const generatePIBoxesArray = (count: number, colorCount: number) =>
  Array.from({ length: count }, () => ({
    colorIndex: Math.floor(Math.random() * colorCount),
    clockwise: Math.random() > 0.5,
    maxRotation: {
      x: randomBetween(2 * Math.PI, 4 * Math.PI),
      z: randomBetween(2 * Math.PI, 4 * Math.PI),
    },
    randomOffsetX: randomBetween(-100, 100),
    randomOffsetY: randomBetween(-50, 50),
    /** A fraction of the blast's time. */
    delayBlast: Math.random() * 0.4,
    initialRotation: Math.random() * Math.PI,
    randomXs: [randomBetween(-30, 30)],
  }));

export type BurstPiece = ReturnType<typeof generatePIBoxesArray>[number];

const INNER_RADIUS_SHARE = 0.4;
const starPaths = new Map<number, string>();

/** A five-pointed star, one tip straight up, that fills a square of side `size`. */
export function createStarPath(size: number): string {
  // The path depends on the size alone, so it is built once per size and kept for as long as the
  // module lives.
  const known = starPaths.get(size);
  if (known) return known;
  const centre = size / 2;
  const points = Array.from({ length: 10 }, (_, place) => {
    // Even places are tips and odd ones the notches between them. For a size of 10 the radii are 5
    // and 2, so the path starts at (5, 0) and goes on to about (6.18, 3.38).
    const radius = place % 2 === 0 ? centre : centre * INNER_RADIUS_SHARE;
    // Steps of 36 degrees; the quarter turn taken off moves the start from the right to the top.
    const angle = (place * Math.PI) / 5 - Math.PI / 2;
    const [x, y] = [centre + radius * Math.cos(angle), centre + radius * Math.sin(angle)];
    return `${place === 0 ? 'M' : 'L'} ${x} ${y} `;
  });
  const path = `${points.join('')}Z`;
  starPaths.set(size, path);
  return path;
}
