/*
 * Declares a root stack with two screens inside, both taking an optional entry. Their components
 * are loaded by a dynamic import.
 */
import { defineFeature, screen, stack } from '../../registry';
import type { FundingEntry } from '../fundingLinks';

export const routes = {
  root: { FundingModal: stack() },
  FundingModal: {
    DeeplinkFunding: screen<FundingEntry | undefined>(),
    Withdraw: screen<FundingEntry | undefined>(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
