import type { DonutSegment, PortfolioBuilderAllocation } from './types';

/** The side of the square in which the ring is drawn and touched, in points. */
export const DONUT_SIZE = 224;
export const BASE_STROKE_WIDTH = 22;
export const SELECTED_STROKE_WIDTH = 30;

/** How far beside the ring a finger may miss it. */
const TOUCH_SLOP = 18;
const DEGREES_PER_PERCENT = 3.6;
/** An arc that ended where it began would be none. */
const FULL_TURN = 359.99;
const TOP = -90;

export function normalizeDegrees(angle: number): number {
  'worklet';
  const rest = angle % 360;
  return rest < 0 ? rest + 360 : rest;
}

export function getDonutCenter(): number {
  'worklet';
  return DONUT_SIZE / 2;
}

/** Of the middle of the ring. Its thickest arc still fits into the square. */
export function getDonutRadius(): number {
  'worklet';
  return (DONUT_SIZE - SELECTED_STROKE_WIDTH) / 2;
}

export function getPointForAngle(angle: number): { x: number; y: number } {
  'worklet';
  const radians = (angle * Math.PI) / 180;
  return {
    x: getDonutCenter() + getDonutRadius() * Math.cos(radians),
    y: getDonutCenter() + getDonutRadius() * Math.sin(radians),
  };
}

/**
 * The first arc has its middle at the top. So the border between the last and the first one moves
 * with their shares like any other, and its handle follows the finger too.
 */
export function buildDonutSegments(
  allocations: readonly PortfolioBuilderAllocation[],
  selectedIndex: number,
): DonutSegment[] {
  'worklet';
  let angle = TOP - ((allocations[0]?.percentage ?? 0) * DEGREES_PER_PERCENT) / 2;
  return allocations.map(({ percentage }, index) => {
    const startAngle = angle;
    angle += Math.min(percentage * DEGREES_PER_PERCENT, FULL_TURN);
    return {
      startAngle,
      endAngle: angle,
      strokeWidth: index === selectedIndex ? SELECTED_STROKE_WIDTH : BASE_STROKE_WIDTH,
    };
  });
}

/** For an `angle` within one turn. Both ends belong to the arc. */
export function angleWithinSegment(angle: number, startAngle: number, endAngle: number): boolean {
  'worklet';
  const start = normalizeDegrees(startAngle);
  const end = normalizeDegrees(endAngle);
  return start <= end ? angle >= start && angle <= end : angle >= start || angle <= end;
}

/** The place of the arc under a finger, or -1. */
export function findSegmentIndexAtPoint(
  x: number,
  y: number,
  segments: readonly DonutSegment[],
): number {
  'worklet';
  const dx = x - getDonutCenter();
  const dy = y - getDonutCenter();
  let width = Math.max(BASE_STROKE_WIDTH, SELECTED_STROKE_WIDTH);
  for (const { strokeWidth } of segments) width = Math.max(width, strokeWidth);
  if (Math.abs(Math.hypot(dx, dy) - getDonutRadius()) > width / 2 + TOUCH_SLOP) return -1;
  const angle = normalizeDegrees((Math.atan2(dy, dx) * 180) / Math.PI);
  return segments.findIndex(({ startAngle, endAngle }) =>
    angleWithinSegment(angle, startAngle, endAngle),
  );
}

/** An arc's path, shorter by `gap` degrees at each end where there is room for it. */
export function describeArc({ startAngle, endAngle }: DonutSegment, gap: number): string {
  'worklet';
  const margin = Math.min(gap, (endAngle - startAngle) / 3);
  const start = getPointForAngle(startAngle + margin);
  const end = getPointForAngle(endAngle - margin);
  const isLarge = endAngle - startAngle - 2 * margin > 180 ? 1 : 0;
  const radius = getDonutRadius();
  return `M ${start.x} ${start.y} A ${radius} ${radius} 0 ${isLarge} 1 ${end.x} ${end.y}`;
}
