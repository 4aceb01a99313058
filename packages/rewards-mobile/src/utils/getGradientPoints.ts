/** Of a gradient through the centre. The angle is in degrees, clockwise, and 0 leads straight up. */
export function getGradientPoints(angle: number) {
  const radians = (angle * Math.PI) / 180;
  const [x, y] = [Math.sin(radians) / 2, -Math.cos(radians) / 2];
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y } };
}
