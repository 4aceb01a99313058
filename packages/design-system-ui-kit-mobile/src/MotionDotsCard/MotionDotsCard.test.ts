/** @jest-environment node */
import { DOT_DEFAULTS, type DotsConfiguration, dotBands } from './dotBands';
import { dotOpacity, smoothTilt } from './tilt';

const card = { width: 100, height: 50 };
const spiral = (dots: Partial<DotsConfiguration>) =>
  dotBands(card, { ...DOT_DEFAULTS, pattern: 'spiral', ...dots });

it('lays a grid over the whole card, and none over no card', () => {
  // Columns from 5 to 105 and rows from 5 to 55 make 11 × 6 = 66 dots: the grid starts half a
  // spacing in and runs past the far edges.
  const points = dotBands(card, { ...DOT_DEFAULTS, spacing: 10 })[0]?.points ?? [];
  expect([points.length, points[0], points.at(-1)]).toEqual([
    66,
    { x: 5, y: 5 },
    { x: 105, y: 55 },
  ]);
  expect(dotBands({ width: 0, height: 50 }, DOT_DEFAULTS)).toEqual([]);
  expect(dotBands(card, { ...DOT_DEFAULTS, spacing: 0 })).toEqual([]);
});

it('winds a spiral inside the card, with dots that grow outwards', () => {
  const bands = spiral({ size: 1, sizeGrowth: 7, spacing: 2 });
  expect(bands.map(({ strokeWidth }) => Math.round(strokeWidth))).toEqual([3, 5, 7, 9, 11, 13]);
  // The card's centre is (50, 25), so the innermost dot stands 4 to its right.
  expect(bands[0]?.points[0]).toEqual({ x: 54, y: 25 });
  const points = bands.flatMap((band) => band.points);
  expect(points.every(({ x, y }) => x >= 0 && x <= 100 && y >= 0 && y <= 50)).toBe(true);
  // A tightness of 0 gives the same dots as 0.05, whereas no arms give no bands.
  expect(spiral({ tightness: 0 })).toEqual(spiral({ tightness: 0.05 }));
  expect(spiral({ arms: 0 })).toEqual([]);
});

it('takes a jolt for no more than a full tilt', () => {
  // 9.81 is the pull of gravity in m/s², the most that a tilt alone can put on one axis.
  expect(smoothTilt(0, 500)).toBe(smoothTilt(0, 9.81));
  expect(smoothTilt(-1, -500)).toBe(-1);
});

it.each([
  [{ smoothedX: 0, smoothedY: 0 }, 0.8, false, 0.2],
  [{ smoothedX: 0.3, smoothedY: 0.4 }, 0.8, false, 0.5],
  [{ smoothedX: 1, smoothedY: 1 }, 0.8, false, 0.8],
  [{ smoothedX: 0, smoothedY: 0 }, 5, true, 1],
  [{ smoothedX: 0, smoothedY: 0 }, 0.1, true, 0.2],
])(
  'lights the dots at %j up to %d (fallback: %s) to %d',
  (tilt, maxOpacity, isFallback, opacity) => {
    const dots = { ...DOT_DEFAULTS, ambientOpacity: 0.2, maxOpacity };
    expect(dotOpacity(tilt, dots, isFallback)).toBeCloseTo(opacity);
  },
);
