import type { Answers, ScreenContents } from '@frontend/kyc-flows';
import { createContext, use } from 'react';

export {
  FlowContextProvider as KycGuardContextProvider,
  useFlowContext as useKycGuardContext,
} from '@frontend/kyc-flows';

export interface CtaButtonConfig {
  loading: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** What the running flow offers to the components of the screen on show. */
export interface KycFlowCollection {
  isSubmitting: boolean;
  /** Checks the screen, then opens the next one or, from the last, sends the step. */
  onSubmit: () => void;
  onContinue?: () => void;
  /** Sets answers by their dotted paths, then submits the screen. */
  onSetAndSubmit: (values: Answers) => void;
  /** Sends these answers alone, unchecked. Tells whether the server took them. */
  onSubmitCustom: (answers: Answers) => Promise<boolean>;
  /** Sends the step without the answers of this screen. */
  onSubmitAndSkip: () => void;
  onSubmitAndOpenLink: (linkName: string) => void;
  onSubmitAndOpenFlow: (flowName: string) => void;
  /** Goes to the screen that asks for a field. */
  onEditAnswer: (fieldName: string) => void;
  onReset: () => void;
  onResetAndLogout: () => void;
  onBack: () => void;
  onExit: () => void;
  screenList: readonly ScreenContents[];
  isLastScreen: boolean;
  /** Takes over the screen's bottom button, even on a screen that hides it. */
  ctaButtonConfig?: CtaButtonConfig;
  setCtaButtonConfig?: (config: CtaButtonConfig | undefined) => void;
  isManualEntry: boolean;
  accountCountry?: string;
  trackEvent: (name: string) => void;
}

const doNothing = () => {};

export const collectionDefaults: KycFlowCollection = {
  isSubmitting: false,
  onSubmit: doNothing,
  onSetAndSubmit: doNothing,
  onSubmitCustom: async () => false,
  onSubmitAndSkip: doNothing,
  onSubmitAndOpenLink: doNothing,
  onSubmitAndOpenFlow: doNothing,
  onEditAnswer: doNothing,
  onReset: doNothing,
  onResetAndLogout: doNothing,
  onBack: doNothing,
  onExit: doNothing,
  screenList: [],
  isLastScreen: false,
  isManualEntry: false,
  trackEvent: doNothing,
};

export const KycFlowCollectionContext = createContext<KycFlowCollection | undefined>(
  collectionDefaults,
);

export function useKycFlowCollectionContext(): KycFlowCollection {
  const collection = use(KycFlowCollectionContext);
  if (!collection) throw new Error('Must be used inside <OnboardingKycFlowCollectionContext />');
  return collection;
}

export const useActiveScreen = () =>
  useKycFlowCollectionContext().screenList.find(({ isActive }) => isActive);
