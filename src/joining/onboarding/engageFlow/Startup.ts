import { VerificationState } from '@frontend/kyc-flows';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import {
  onboardingVerificationStateSelector,
  tradingAccessSelector,
} from '@frontend/onboarding-mobile';
import { useStoredValue } from '@frontend/storage';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { openOverTabs, useIsOnHomeTabs } from '../../../base/navigation';
import { hasMadePtlOrderSelector } from '../../../base/preferences';
import { dueModule } from '../../../customer/onboardingFlow';
import { lacksCountrySelector } from '../../../customer/signIn';

import { useOnboardingEngageFlowExperiment } from './useOnboardingFlowEmailVerification';

/** The tabs also show for a moment between a screen that closes and the one that it leads to. */
const SETTLING_MS = 400;

/** Already on the country step: the app may be closed between its answer and the first screen. */
function useFirstModuleDue() {
  const [module] = useStoredValue(dueModule);
  const lacksCountry = useSelector(lacksCountrySelector);
  const { isSalesQuestionsEnabled, isWatchListEnabled } = useOnboardingEngageFlowExperiment();
  const withoutQuestions = isWatchListEnabled ? 'watchList' : '';
  const first = isSalesQuestionsEnabled ? 'salesQuestionsSeparated' : withoutQuestions;
  useEffect(() => {
    if (lacksCountry && module !== first) dueModule.set(first);
  }, [lacksCountry, module, first]);
}

/** A customer may buy before the flow gets to it, such as in the trade that asked who they are. */
function useNoFirstBuyOnceMade() {
  const [module] = useStoredValue(dueModule);
  const hasBought = useSelector(hasMadePtlOrderSelector);
  useEffect(() => {
    if (hasBought && module === 'recurringBuy') dueModule.set('');
  }, [hasBought, module]);
}

function useDueRoute() {
  const [module] = useStoredValue(dueModule);
  const country = useSelector(accountProfileCountrySelector);
  const state = useSelector(onboardingVerificationStateSelector);
  const mayTrade = useSelector(tradingAccessSelector) === 'active';
  if (!country) return undefined;
  if (module === 'salesQuestionsSeparated') return 'OnboardingSalesQuestions';
  if (module === 'watchList') return 'OnboardingWatchList';
  if (module === 'recurringBuy' && state === VerificationState.VERIFIED && mayTrade)
    return 'OnboardingPromotedAssetSelection';
  return undefined;
}

/** Takes the flow up again after a restart, and once the identity is verified. */
export function Startup() {
  useFirstModuleDue();
  useNoFirstBuyOnceMade();
  const route = useDueRoute();
  const isOnTabs = useIsOnHomeTabs();
  useEffect(() => {
    if (!route || !isOnTabs) return;
    const timer = setTimeout(() => openOverTabs(route, undefined), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [route, isOnTabs]);
  return null;
}
