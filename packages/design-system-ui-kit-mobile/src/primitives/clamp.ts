/** Where the bounds cross, the upper one holds. */
export function clamp(x: number, lower: number, upper: number): number {
  'worklet';
  return Math.min(Math.max(lower, x), upper);
}
