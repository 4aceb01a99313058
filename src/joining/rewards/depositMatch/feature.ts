/*
 * Declares the deposit match routes with their parameters and registers them as a feature. The
 * components load through a dynamic import once `screens` is called.
 */
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { defineFeature, screen, sheet, sheets } from '../../../base/registry';
import { linkToIncentive } from '../incentives';

export const routes = {
  root: {
    DepositMatchIncentiveDetails: screen<{ incentiveId: string }>({
      // A function, so the flag is read when the route is checked and not when this module loads.
      // The legacy route below carries no such condition.
      when: () => getBooleanFlag('depositMatchIncentiveV2Enabled'),
      link: linkToIncentive,
    }),
    DepositMatchIncentiveDetailsLegacy: screen<{ incentiveId: string }>({ link: linkToIncentive }),
    DepositMatchDetailsPanel: sheet<{ incentiveId: string }>(),
    DepositMatchGracePeriodPanel: sheet<{ incentiveId: string }>(),
    IncentiveEligibleDepositsPanel: sheet<{ fundingMethods: readonly string[] }>(),
    ...sheets('ACATsInfoPanel'),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
