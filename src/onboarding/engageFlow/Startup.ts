import { VerificationState } from '@frontend/kyc-flows';
import {
  kycTradingStateSelector,
  onboardingVerificationStateSelector,
} from '@frontend/onboarding-mobile';
import { useStoredValue } from '@frontend/storage';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { openOverTabs, useIsOnHomeTabs } from '../../navigation';
import { dueModule } from './progress';

/** The tabs also show for a moment between a screen that closes and the one that it leads to. */
const SETTLING_MS = 400;

function useDueRoute() {
  const [module] = useStoredValue(dueModule);
  const state = useSelector(onboardingVerificationStateSelector);
  const mayTrade = useSelector(kycTradingStateSelector) === 'active';
  if (module === 'salesQuestionsSeparated') return 'OnboardingSalesQuestions';
  if (module === 'watchList') return 'OnboardingWatchList';
  if (module === 'recurringBuy' && state === VerificationState.VERIFIED && mayTrade)
    return 'OnboardingPromotedAssetSelection';
  return undefined;
}

/** Takes the flow up again after a restart, and once the identity is verified. */
export function Startup() {
  const route = useDueRoute();
  const isOnTabs = useIsOnHomeTabs();
  useEffect(() => {
    if (!route || !isOnTabs) return;
    const timer = setTimeout(() => openOverTabs(route, undefined), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [route, isOnTabs]);
  return null;
}
