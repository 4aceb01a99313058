import '@frontend/funding-mobile/module';
import type { OneFundingParams, OneFundingScreenParams } from '@frontend/funding-mobile';
import { defineFeature, screen, sheet, stack } from '../../../base/registry';

// Which screen of a flow each of the two layers shows is the engine's business: see docs/funding.md.
export const routes = {
  root: { OneFunding: stack<OneFundingParams>({ options: { animation: 'slide_from_bottom' } }) },
  OneFunding: {
    OneFundingMain: screen<OneFundingScreenParams>({
      options: { animationTypeForReplace: 'push' },
    }),
    OneFundingSecondary: sheet<OneFundingScreenParams>(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  preload: false,
});
