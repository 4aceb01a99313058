/*
 * Decides which onboarding screen follows the e-mail verification and how the customer moves on
 * from there. Two flags choose the path: questions, then watch list, then the tabs with the
 * identity verification over them, where a disabled step is left out. The screens record their
 * module in `dueModule`, from which `Startup` resumes.
 */
import { useLatestCallback } from '@frontend/hooks';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useCallback, useEffect } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import {
  dueModule,
  type EngageFlowModule,
  useDoneOnLeaving,
} from '../../../customer/onboardingFlow';

import { useContinueVerification } from '../verification/useContinueVerification';

export function useOnboardingEngageFlowExperiment() {
  const isSalesQuestionsEnabled = useBooleanFlag('onboardingSalesQuestions');
  const isWatchListEnabled = useBooleanFlag('onboardingWatchList');
  // Its identity changes only with the flags, which lets an effect depend on it.
  const startExperimentTracking = useCallback(() => {
    trackingPlan.onboardingEngageFlowExposed({ isSalesQuestionsEnabled, isWatchListEnabled });
  }, [isSalesQuestionsEnabled, isWatchListEnabled]);
  return { isSalesQuestionsEnabled, isWatchListEnabled, startExperimentTracking };
}

function useTrackedExperiment() {
  const { startExperimentTracking, ...enabled } = useOnboardingEngageFlowExperiment();
  // Reports the exposure on mount, and again if a flag changes while mounted.
  useEffect(startExperimentTracking, [startExperimentTracking]);
  return enabled;
}

export function useOnboardingFlowEmailVerification() {
  const { isSalesQuestionsEnabled, isWatchListEnabled } = useTrackedExperiment();
  return {
    getPostEmailVerificationScreen() {
      if (isSalesQuestionsEnabled) return 'OnboardingSalesQuestions';
      return isWatchListEnabled ? 'OnboardingWatchList' : undefined;
    },
  };
}

/** For the screens of the modules between the activation and the verification. */
export function useOnboardingFlowEmailVerificationSuccess(module: EngageFlowModule) {
  const navigation = useRootNavigation();
  const { isSalesQuestionsEnabled, isWatchListEnabled } = useTrackedExperiment();
  const continueVerification = useContinueVerification();
  // Marks this module as due while its screen is open, so that a restart leads back to it.
  useEffect(() => dueModule.set(module), [module]);
  useDoneOnLeaving(module);

  const handleNavigateToNextModule = useLatestCallback(() => {
    // A second press, or a late answer, does nothing once another screen is on top.
    if (!navigation.isFocused()) return;
    if (module === 'salesQuestionsSeparated' && isWatchListEnabled) {
      navigation.replace('OnboardingWatchList');
    } else if (module === 'salesQuestionsSeparated' || module === 'watchList') {
      navigation.popTo('HomeTabs');
      // After the pop, so that the verification opens over the tabs.
      if (continueVerification) setTimeout(continueVerification, 0);
    }
  });

  // The watch list is first only when no questions came before it.
  return {
    isFirstModule: !(module === 'watchList' && isSalesQuestionsEnabled),
    handleNavigateToNextModule,
    isSalesQuestionsEnabled,
    isWatchListEnabled,
  };
}
