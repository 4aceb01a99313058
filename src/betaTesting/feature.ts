import { defineFeature, sheet } from '../registry';
import { flags } from './flags';

export const routes = { root: { BetaTestingBottomSheet: sheet({ access: 'everybody' }) } };

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
