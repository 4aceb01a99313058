import type { GradientViewProps } from '@frontend/design-system-ui-kit-mobile';
import { getGradientPoints } from '../../utils/getGradientPoints';

/** From deep purple below to gold above. */
export const userActivationLinearGradientProps = {
  colors: ['#331F64', '#582987', '#A83FD1', '#E8C24F'],
  locations: [0, 0.339, 0.6021, 1],
  ...getGradientPoints(353),
} satisfies GradientViewProps;
