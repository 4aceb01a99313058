/*
 * Works out which first steps a customer is offered, which are done and what pressing each one
 * does. The state of each step is gathered from its own source, such as the notification status,
 * the watchlist builder or the assets ever owned. Steps that don't apply are then dropped, and
 * LOOKS gives the rest an icon and a label. Whether the launchpad is offered at all is a separate
 * question, which callers ask through `useIsLaunchpadOffered`.
 */
import { Bell, CheckCircle, Deposit, Percentage, Star } from '@frontend/design-system-icons';
import { useAutoEarnMetadata } from '@frontend/earn-sdk';
import { VerificationState } from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { notificationsStatusSelector } from '@frontend/notifications';
import { onboardingVerificationStateSelector } from '@frontend/onboarding-mobile';
import { useExperiment } from '@frontend/statsig';
import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { useSelector } from 'react-redux';
import { useOptionalRoute, useRootNavigation } from '../../base/navigation';
import { useTurnOnPush } from '../../markets/priceAlerts';
import { useWatchlistBuilderUserInteraction } from '../../markets/search';
import { useHasAutoEarn } from '../../money/earn';
import { useFundingMethod } from '../../money/funding';

import { useHasEverOwnedAnyAsset } from './assetHooks';
import { useTranslation } from './texts';

const hasOwned$ = defineLastAnswer('has_ever_owned', [true, false]);

/**
 * For each step the icon while it is open, its label while open and its label once done. The order
 * matters, since the tuples are taken apart by position.
 */
const LOOKS = {
  notifications: [
    Bell,
    'LAUNCHPAD.EXPLORER.STEPS.NOTIFICATIONS',
    'LAUNCHPAD.CHECKLIST.ENABLE_NOTIFICATIONS_COMPLETED',
  ],
  watchlist: [
    Star,
    'LAUNCHPAD.EXPLORER.STEPS.WATCHLIST',
    'LAUNCHPAD.CHECKLIST.ADD_WATCHLIST_ITEMS_COMPLETED',
  ],
  earn: [Percentage, 'LAUNCHPAD.EXPLORER.STEPS.EARN', 'LAUNCHPAD.CHECKLIST.ENABLE_EARN_COMPLETED'],
  deposit: [Deposit, 'LAUNCHPAD.EXPLORER.STEPS.DEPOSIT', 'LAUNCHPAD.CHECKLIST.DEPOSIT_COMPLETED'],
} as const;

export interface LaunchpadStep {
  key: keyof typeof LOOKS;
  label: string;
  icon: typeof Bell;
  /** Absent where this build has no screen for it. */
  onPress?: () => void;
  completed: boolean;
  /**
   * Set for the steps that need a verified customer.
   */
  disabled?: boolean;
}

export function useIsLaunchpadOffered(): boolean {
  const { variant } = useExperiment('launchpad');
  return useSelector(isAuthenticatedSelector) && variant === 'A';
}

/** A new customer's first steps, and which of them are done. Without `enabled` it asks for nothing. */
export function useLaunchpadProgress({ enabled = true } = {}) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const turnOnPush = useTurnOnPush();
  const openAutoEarn = useOptionalRoute('AutoEarnProgramsActivation');
  const { handleFundingMethod } = useFundingMethod(false);
  const hasAutoEarn = useHasAutoEarn({ enabled });
  // Gets undefined while the answer is still open, so that "not known yet" isn't taken for "never
  // owned".
  const hasOwned = useLastAnswer(
    hasOwned$,
    useHasEverOwnedAnyAsset({ enabled }).hasEverOwnedAnyAsset,
  );
  // Anything but VERIFIED locks the steps for earning and depositing; the other two stay open.
  const disabled = useSelector(onboardingVerificationStateSelector) !== VerificationState.VERIFIED;

  // Some entries call hooks, so all four have to be built at every render. Leaving one out here by
  // a condition would change the order of the hooks; that is why the filter comes afterwards.
  const states: Omit<LaunchpadStep, 'label' | 'icon'>[] = [
    {
      key: 'notifications',
      completed: useSelector(notificationsStatusSelector) === 'ALLOWED',
      onPress: () => void turnOnPush(),
    },
    {
      key: 'watchlist',
      completed: useWatchlistBuilderUserInteraction().userInteractedWithWatchlistBuilder,
      onPress: () => navigation.navigate('Watchlist'),
    },
    {
      key: 'earn',
      completed: useAutoEarnMetadata({ enabled }).isAutoEarnActive,
      disabled,
      onPress:
        openAutoEarn &&
        (() =>
          openAutoEarn({
            accessedFrom: 'Launchpad',
            allowContinueWithoutSelections: false,
            // Leaves the activation screen once the customer has enrolled.
            onSuccessEnrollment: () => navigation.goBack(),
          })),
    },
    {
      key: 'deposit',
      completed: hasOwned === true,
      disabled,
      onPress: handleFundingMethod,
    },
  ];
  const steps = states
    .filter(({ key }) => key !== 'earn' || hasAutoEarn)
    .map((state): LaunchpadStep => {
      // The key of a step is also its key in LOOKS, so a new step needs an entry there.
      const [icon, open, done] = LOOKS[state.key];
      return state.completed
        ? { ...state, icon: CheckCircle, label: t(done) }
        : { ...state, icon, label: t(open) };
    });
  // Looks only at the steps that are left: without Auto Earn, three completed ones are enough.
  return { steps, hasCompletedAllSteps: steps.every(({ completed }) => completed) };
}
