import type { GradientViewProps } from '@frontend/design-system-ui-kit-mobile';

/** Clockwise, where 0 leads straight up. */
const ANGLE = (353 * Math.PI) / 180;
const [x, y] = [Math.sin(ANGLE) / 2, -Math.cos(ANGLE) / 2];

/** From deep purple below to gold above, about the centre. */
export const userActivationLinearGradientProps = {
  colors: ['#331F64', '#582987', '#A83FD1', '#E8C24F'],
  locations: [0, 0.339, 0.6021, 1],
  start: { x: 0.5 - x, y: 0.5 - y },
  end: { x: 0.5 + x, y: 0.5 + y },
} satisfies GradientViewProps;
