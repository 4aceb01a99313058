/*
 * Connects the shared KYC flow UI to the mobile app. It gathers the app's banners, storage,
 * navigation and flow source into one config and gives that to the shared provider around the
 * children. The hooks are passed on uncalled, to run inside the components that use them.
 */
import { isConsumer } from '@frontend/design-system-core';
import {
  FlowPredicates,
  type KycFlowsOptions,
  OnboardingUIProvider as KycUIProvider,
  type OnboardingUIConfig,
} from '@frontend/kyc-flows';
import { type ReactNode, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { renderContactSupportBanner } from './banners/renderContactSupportBanner';
import { config as appConfig } from './config';
import { useNavigateToFlow } from './navigation/openFlow';
import { useOnboardingStorage } from './store/onboardingStorage';
import { OnboardingState, onboardingStateSelector } from './store/selectors';
import { useKycFlowsSource } from './useKycFlows';

/**
 * The flag stands after the spread, so the caller's options can't switch it off.
 */
const useAllKycFlows = (options?: KycFlowsOptions) =>
  useKycFlowsSource({ ...options, includeAllFlows: true });

const useShouldShowCriticalBanner = () =>
  useSelector(onboardingStateSelector) !== OnboardingState.NONE;

/**
 * The shared UI takes an object with navigateToFlow from this hook, whereas useNavigateToFlow
 * returns the function itself.
 */
const useFlowNavigation = () => ({ navigateToFlow: useNavigateToFlow() });

const createConfig = (app: string): Partial<OnboardingUIConfig> => ({
  platform: 'mobile',
  app,
  // Looks the banner up on each call and not when the config is built, so one that the app sets
  // later is still found. With none set, nothing is drawn.
  criticalBanner: () => appConfig.criticalBanner && <appConfig.criticalBanner />,
  optionalBanners: [
    {
      // Either sign of the consumer app will do. With app given as 'pro' while isConsumer is true,
      // the banner still shows for a matching flow.
      predicate: (flow) =>
        (app === 'consumer' || isConsumer) &&
        FlowPredicates.isBermudaFuturesFlowContactSupport(flow),
      banner: renderContactSupportBanner,
    },
  ],
  useKycFlows: useAllKycFlows,
  useOnboardingStorage,
  useShouldShowCriticalBanner,
  useNavigateToFlow: useFlowNavigation,
});

export function OnboardingUIProvider({
  app = isConsumer ? 'consumer' : 'pro',
  children,
}: {
  app?: string;
  children: ReactNode;
}) {
  // createConfig makes new functions on every call. The memo keeps the config's identity across
  // renders, so its consumers see a change only when app changes.
  const config = useMemo(() => createConfig(app), [app]);
  return <KycUIProvider config={config}>{children}</KycUIProvider>;
}
