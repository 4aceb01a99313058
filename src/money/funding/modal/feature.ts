import { defineFeature, screen, stack } from '../../../base/registry';
import type { FundingEntry } from '../fundingLinks';

export const routes = {
  root: {
    FundingModal: stack(),
    DepositAddressVerification: screen<{ eligibilityId: string; asset: string; network: string }>(),
  },
  FundingModal: {
    DeeplinkFunding: screen<FundingEntry | undefined>(),
    Withdraw: screen<FundingEntry | undefined>(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
