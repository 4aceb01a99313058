/*
 * Chooses the banner for the customer's current first-use step and exposes it as a critical banner
 * hook. The condition and the banner both read `useFirstUseHome`, so they follow the same state.
 * `TopBanner` only maps a step to its banner and can be used with any step, while `CurrentStep`
 * adds the tracking and the refetch.
 */
import { createCriticalBannerHook } from '@frontend/design-system-ui-kit-mobile';
import { type ComponentType, useEffect } from 'react';
import { usePortfolioSummary } from '../../../markets/balances';
import { useFtueHomeScreenVariant } from '../homeExperiments';
import { useDelayedRefetchOnFocus } from '../list/useDelayedRefetchOnFocus';
import type { HomeFtueState } from './homeFtueState';
import {
  DepositPendingBanner,
  FundingHomeBanner,
  LossProtectionHomeBanner,
  PendingHomeBanner,
  type StepBannerProps,
  VerificationHomeBanner,
} from './stepBanners';
import { useFirstUseHome } from './useFirstUseHome';

/**
 * A step without an entry has no banner, and `TopBanner` then renders null.
 */
const BANNERS: Partial<Record<HomeFtueState, ComponentType<StepBannerProps>>> = {
  'loss-protection': LossProtectionHomeBanner,
  'first-deposit-in-progress': DepositPendingBanner,
  fund: FundingHomeBanner,
  verify: VerificationHomeBanner,
  pending: PendingHomeBanner,
};

export function TopBanner({ ftueState }: StepBannerProps) {
  const Banner = BANNERS[ftueState];
  return Banner ? <Banner ftueState={ftueState} /> : null;
}

function CurrentStep() {
  const { ftueState } = useFirstUseHome();
  const { startExperimentTracking } = useFtueHomeScreenVariant();
  // `void` discards the result of the call, which React would otherwise take for a clean-up
  // function.
  useEffect(() => void startExperimentTracking(), [startExperimentTracking]);
  // The money may have arrived while another screen was in front.
  const { refetch } = usePortfolioSummary({ refetchInterval: null });
  // The hook is called in every step, as hooks must be, and the second argument limits it to the
  // one step that waits for money.
  useDelayedRefetchOnFocus(refetch, ftueState === 'first-deposit-in-progress');
  return <TopBanner ftueState={ftueState} />;
}

const useIsOnFirstSteps = () => useFirstUseHome().isShown;

export const useFirstUseBanner = createCriticalBannerHook({
  useShouldRenderBanner: useIsOnFirstSteps,
  BannerComponent: CurrentStep,
});
