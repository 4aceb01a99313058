export const SUPPORTED_ONBOARDING_ENGAGE_FLOW_MODULES = [
  'salesQuestionsSeparated',
  'watchList',
  'recurringBuy',
  'featuresAutoEarn',
  'featuresVorlanPlus',
  'featuresReferrals',
  'featuresSpinToWin',
] as const;

export type EngageFlowModule = (typeof SUPPORTED_ONBOARDING_ENGAGE_FLOW_MODULES)[number];

export interface ModuleScreen {
  name: string;
  params: object;
}

/** The screen that presents a feature as a step of the flow; nothing for any other module. */
export function getOnboardingFlowFeaturesNavigate(
  module: EngageFlowModule,
  assetCode = '',
): ModuleScreen | undefined {
  const params = { withinOnboardingEngageFlow: true, isSpecialEventPlan: false };
  const screens: Partial<Record<EngageFlowModule, ModuleScreen>> = {
    featuresAutoEarn: {
      name: 'EarnOptInOnboardingPromotion',
      params: { withinOnboardingEngageFlow: { assetCode } },
    },
    featuresVorlanPlus: { name: 'SubscriptionPlansJoin', params },
    featuresReferrals: { name: 'Referrals', params },
    featuresSpinToWin: { name: 'SpinToWinInfoViewOnboardingFlow', params },
  };
  return screens[module];
}

export interface EngageFlowState {
  /** The routes that this customer can open. */
  routeNames: readonly string[];
  isSpinToWinCountry: boolean;
  /** They could join, and haven't. */
  isMembershipOffered?: boolean;
  /** A coin that they hold, and that would earn with Auto Earn on. */
  assetCode?: string;
}

/** After the first buy, the one feature that fits this customer best. Home has the others. */
export function getNextFeatureScreen(after: EngageFlowModule, state: EngageFlowState) {
  if (after.startsWith('features')) return undefined;
  const modules = SUPPORTED_ONBOARDING_ENGAGE_FLOW_MODULES;
  return modules
    .slice(modules.indexOf(after) + 1)
    .filter((module) => module !== 'featuresAutoEarn' || state.assetCode)
    .filter((module) => module !== 'featuresSpinToWin' || state.isSpinToWinCountry)
    .filter((module) => module !== 'featuresVorlanPlus' || state.isMembershipOffered)
    .map((module) => getOnboardingFlowFeaturesNavigate(module, state.assetCode))
    .find((screen) => screen && state.routeNames.includes(screen.name));
}
