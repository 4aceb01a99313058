/*
 * Lets an app plug its own banners, storage, navigation and flow hook into the shared onboarding
 * components. OnboardingUIProvider lays the app's partial config over configDefaults, and
 * components read the result with useOnboardingConfig. Without a provider the defaults apply as
 * they are: nothing is stored, navigating does nothing and no critical banner shows.
 */
import type { KycFlow } from '@frontend/zweb-internal-handlers';
import { type ComponentType, createContext, type ReactNode, useContext, useMemo } from 'react';
import type { ResolvedUiSchema } from './uiSchemaVariants';
import { type UseKycFlows, useKycFlows } from './useKycFlows';

/** Whatever else is given becomes the data of the flow's session. */
export interface FlowOpeningOptions {
  replace?: boolean;
  noTransition?: boolean;
  onComplete?: () => void;
  [data: string]: unknown;
}

export interface NavigateToFlowParams extends FlowOpeningOptions {
  flowName?: string;
}

export type OnboardingStorage = Record<string, unknown>;

/** Given a function, it works on the record as stored at that moment. */
export type SetOnboardingStorage = (
  record: OnboardingStorage | ((stored: OnboardingStorage) => OnboardingStorage),
) => void;

export interface OptionalBanner {
  predicate: (flow: KycFlow) => boolean;
  banner: (flow: KycFlow) => ReactNode;
}

export interface UISchemaDrivenBannerProps {
  flow: KycFlow;
  uiSchema: ResolvedUiSchema;
  dismissable: boolean;
}

export interface OnboardingUIConfig {
  criticalBanner: () => ReactNode;
  optionalBanners: readonly OptionalBanner[];
  /**
   * The members named as hooks are called while a component renders, so each must stay the same
   * function for as long as its callers are mounted.
   */
  useKycFlows: UseKycFlows;
  useOnboardingStorage: () => readonly [OnboardingStorage, SetOnboardingStorage];
  useShouldShowCriticalBanner: () => boolean;
  useNavigateToFlow: () => { navigateToFlow: (params: NavigateToFlowParams) => void };
  platform?: string;
  app?: string;
  uiSchemaDrivenBanners?: { BannerComponent?: ComponentType<UISchemaDrivenBannerProps> };
}

const doNothing = () => {};
/**
 * One shared pair, so every render gets the same record and setter, and effects that depend on
 * them don't run again.
 */
const NO_STORAGE = [{}, doNothing] as const;

export const configDefaults: OnboardingUIConfig = {
  criticalBanner: () => null,
  optionalBanners: [],
  useKycFlows,
  useOnboardingStorage: () => NO_STORAGE,
  useShouldShowCriticalBanner: () => false,
  useNavigateToFlow: () => ({ navigateToFlow: doNothing }),
};

export const OnboardingUIContext = createContext(configDefaults);

interface OnboardingUIProviderProps {
  config: Partial<OnboardingUIConfig>;
  children: ReactNode;
}

export function OnboardingUIProvider({ config, children }: OnboardingUIProviderProps) {
  // The merge is shallow: a given member replaces the default whole, and one that is present but
  // undefined also hides its default. Pass a stable config, since a new object on each render
  // makes a new value and renders every reader again.
  const value = useMemo(() => ({ ...configDefaults, ...config }), [config]);
  return <OnboardingUIContext value={value}>{children}</OnboardingUIContext>;
}

export const useOnboardingConfig = () => useContext(OnboardingUIContext);
