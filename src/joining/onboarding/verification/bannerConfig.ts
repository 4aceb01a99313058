/*
 * Supplies the onboarding library with this app's critical banner, tone flag and funding actions.
 * The banner is loaded through a dynamic import, which keeps its code out of this module.
 */
import { deferComponent } from '@frontend/app-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { FundingBannerActions, OnboardingConfig } from '@frontend/onboarding-mobile';
import { openRoute } from '../../../base/navigation';
import type { FundingEntry } from '../../../money/funding';

/**
 * Called first with the route parameters and later, on a press, with the type and title of what
 * was pressed.
 */
const deposit =
  (params: FundingEntry): FundingBannerActions['depositFiat'] =>
  ({ type, title }) => {
    void trackingPlan.elementClicked({ displayedIn: 'KycBanner', elementId: title, type });
    openRoute('FundingModal', { screen: 'DeeplinkFunding', params });
  };

/**
 * Built once at module level, so the hook below returns the same object on each render.
 */
const fundingActions = {
  depositFiat: deposit({ isDefaultFiat: true }),
  depositCrypto: deposit({}),
};

const useRevampedTone = () => useBooleanFlag('revampedKycBannerTone');

export const bannerConfig: Partial<OnboardingConfig> = {
  criticalBanner: deferComponent(
    () => import('./KycCriticalBanner'),
    (module) => module.KycCriticalBanner,
  ),
  useRevampedTone,
  useGrowthFundingBannersActions: () => fundingActions,
};
