/** Angles are in degrees. All of it runs on the UI thread, frame by frame. */

const HALF_TURN = 180;
const TURN = 360;
const HALF_TURN_DRAG = 150;

function reduceAngle(angle: number): number {
  'worklet';
  return ((angle % TURN) + TURN) % TURN;
}

function interpolate(value: number, points: readonly (readonly [number, number])[]): number {
  'worklet';
  for (let index = 1; index < points.length; index += 1) {
    const [fromX, fromY] = points[index - 1] ?? [0, 0];
    const [toX, toY] = points[index] ?? [0, 0];
    if (value <= toX) return fromY + ((value - fromX) / (toX - fromX)) * (toY - fromY);
  }
  return points.at(-1)?.[1] ?? 0;
}

export function showsFront(rotateY: number): boolean {
  'worklet';
  const angle = reduceAngle(rotateY);
  return angle < 90 || angle > 270;
}

export function dragToRotation(translationX: number): number {
  'worklet';
  const rotation = (translationX / HALF_TURN_DRAG) * HALF_TURN;
  return Math.min(Math.max(rotation, -HALF_TURN), HALF_TURN);
}

/** Whether a style's turn has just brought the card's back to the front. */
export function hasTurnedOver(angle: number, previous: number | null): boolean {
  'worklet';
  return previous !== null && previous < HALF_TURN && angle >= HALF_TURN;
}

/** The light that moves over the card as it turns. */
export function sheenAt(rotateY: number): { opacity: number; offset: number } {
  'worklet';
  const angle = reduceAngle(rotateY + HALF_TURN) - HALF_TURN;
  return {
    opacity: interpolate(Math.abs(angle), [
      [0, 0.05],
      [45, 0.3],
      [90, 0.45],
      [180, 0.45],
    ]),
    offset: (angle / 90) * 80,
  };
}
