import type { ChartSize } from '../SvgChart/chartFrame';
import type { Point } from '../SvgChart/curves';

export interface DotsConfiguration {
  pattern: 'grid' | 'spiral';
  /** Points between neighbouring dots. */
  spacing: number;
  /** The radius of a dot; in a spiral, of those at its centre. */
  size: number;
  /** By how much size and spacing grow from a spiral's centre to the corners. */
  sizeGrowth: number;
  arms: number;
  /** How fast a spiral's radius grows per radian. */
  tightness: number;
  ambientOpacity: number;
  /** At full tilt. */
  maxOpacity: number;
}

export const DOT_DEFAULTS: DotsConfiguration = {
  pattern: 'grid',
  spacing: 12,
  size: 1,
  sizeGrowth: 2,
  arms: 12,
  tightness: 0.5,
  ambientOpacity: 0.24,
  maxOpacity: 0.7,
};

/** Dots of one diameter, which are drawn in one stroke. */
export interface DotBand {
  points: Point[];
  strokeWidth: number;
}

const BAND_COUNT = 6;
const FIRST_RADIUS = 4;
const LEAST_TIGHTNESS = 0.05;
const LEAST_ANGLE_STEP = 0.08;

function gridBands({ width, height }: ChartSize, { spacing, size }: DotsConfiguration): DotBand[] {
  const points: Point[] = [];
  for (let column = 0; column <= Math.ceil(width / spacing); column += 1) {
    for (let row = 0; row <= Math.ceil(height / spacing); row += 1) {
      points.push({ x: (column + 0.5) * spacing, y: (row + 0.5) * spacing });
    }
  }
  return [{ points, strokeWidth: 2 * size }];
}

function spiralBands({ width, height }: ChartSize, dots: DotsConfiguration): DotBand[] {
  const { spacing, size, sizeGrowth, arms } = dots;
  const reach = Math.hypot(width / 2, height / 2);
  const tightness = Math.max(LEAST_TIGHTNESS, dots.tightness);
  const grown = (share: number) => 1 + share * (sizeGrowth - 1);
  const bands = Array.from(
    { length: BAND_COUNT },
    (_, band): DotBand => ({
      points: [],
      strokeWidth: 2 * size * grown((band + 0.5) / BAND_COUNT),
    }),
  );

  for (let arm = 0; arm < arms; arm += 1) {
    let turned = 0;
    let radius = FIRST_RADIUS;
    while (radius <= reach) {
      const angle = (arm * 2 * Math.PI) / arms - turned;
      const x = width / 2 + radius * Math.cos(angle);
      const y = height / 2 + radius * Math.sin(angle);
      const share = radius / reach;
      if (x >= 0 && x <= width && y >= 0 && y <= height) {
        bands[Math.min(BAND_COUNT - 1, Math.floor(BAND_COUNT * share))]?.points.push({ x, y });
      }
      turned += Math.max(LEAST_ANGLE_STEP, (spacing * grown(share)) / radius);
      radius = FIRST_RADIUS * Math.exp(tightness * turned);
    }
  }
  return bands.filter(({ points }) => points.length > 0);
}

/** Where the dots of a card stand, innermost first. */
export function dotBands(card: ChartSize, dots: DotsConfiguration): DotBand[] {
  if (card.width <= 0 || card.height <= 0) return [];
  if (dots.pattern === 'spiral') return spiralBands(card, dots);
  // A grid without spacing would have no end.
  return dots.spacing > 0 ? gridBands(card, dots) : [];
}
