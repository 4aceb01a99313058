import { deferComponent } from '@frontend/app-core';
import { isConsumer } from '@frontend/design-system-core';
import {
  FlowPredicates,
  type KycFlow,
  type KycFlowsOptions,
  OnboardingUIProvider as KycUIProvider,
  type OnboardingUIConfig,
} from '@frontend/kyc-flows';
import { type ReactNode, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { config as appConfig } from './config';
import { useNavigateToFlow } from './navigation/openFlow';
import { useOnboardingStorage } from './store/onboardingStorage';
import { OnboardingState, onboardingStateSelector } from './store/selectors';
import { useKycFlowsSource } from './useKycFlows';

// The provider is part of the app's start; the banners, which few customers see, are not.
const ContactSupportBanner = deferComponent(
  () => import('./banners/ContactSupportConsumerFutures'),
  (module) => module.ContactSupportConsumerFutures,
);

const useAllKycFlows = (options?: KycFlowsOptions) =>
  useKycFlowsSource({ ...options, includeAllFlows: true });

const useShouldShowCriticalBanner = () =>
  useSelector(onboardingStateSelector) !== OnboardingState.NONE;

const useFlowNavigation = () => ({ navigateToFlow: useNavigateToFlow() });

const createConfig = (app: string): Partial<OnboardingUIConfig> => ({
  platform: 'mobile',
  app,
  criticalBanner: () => appConfig.criticalBanner && <appConfig.criticalBanner />,
  optionalBanners: [
    {
      predicate: (flow) =>
        (app === 'consumer' || isConsumer) &&
        FlowPredicates.isBermudaFuturesFlowContactSupport(flow),
      banner: (flow: KycFlow) => <ContactSupportBanner flow={flow} />,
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
  const config = useMemo(() => createConfig(app), [app]);
  return <KycUIProvider config={config}>{children}</KycUIProvider>;
}
