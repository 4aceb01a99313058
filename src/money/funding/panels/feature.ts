/*
 * Declares the funding sheets with the parameters each takes, and registers them as a feature.
 */
import type { FundingKitRoutes } from '@frontend/funding-mobile/ui-kit';
import { defineFeature, sheet } from '../../../base/registry';

export const routes = {
  root: {
    CryptoFullAddressPanel: sheet<{ address: string; asset?: string; network?: string }>(),
    FundingSDKGroupedInfoItemsPanel: sheet<FundingKitRoutes['FundingSDKGroupedInfoItemsPanel']>(),
    FundingSDKInfoDescriptionPanel: sheet<FundingKitRoutes['FundingSDKInfoDescriptionPanel']>(),
    FundingSupportPanel: sheet(),
    InfoPopoverPanel: sheet<FundingKitRoutes['InfoPopoverPanel']>(),
    _RecurringDepositFakeDoorBottomSheet: sheet(),
  },
};

/**
 * The screens are imported through a function, so their code isn't loaded along with the routes.
 * Its map uses the same names as the routes above.
 */
export const feature = defineFeature({ routes, screens: () => import('./screens') });
