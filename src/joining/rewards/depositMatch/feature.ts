import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { defineFeature, screen, sheet, sheets } from '../../../base/registry';

export const routes = {
  root: {
    DepositMatchIncentiveDetails: screen<{ incentiveId: string }>({
      when: () => getBooleanFlag('depositMatchIncentiveV2Enabled'),
    }),
    DepositMatchIncentiveDetailsLegacy: screen<{ incentiveId: string }>(),
    DepositMatchDetailsPanel: sheet<{ incentiveId: string }>(),
    DepositMatchGracePeriodPanel: sheet<{ incentiveId: string }>(),
    IncentiveEligibleDepositsPanel: sheet<{ fundingMethods: readonly string[] }>(),
    ...sheets('ACATsInfoPanel'),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
