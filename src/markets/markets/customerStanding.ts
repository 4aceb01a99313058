/*
 * Answers questions about where the customer stands: verification, cooling-off, the financial
 * promotion steps and the notification prompt. The first three are observables over the store, for
 * code outside React's rendering. The prompt is a memoized selector instead.
 */
import { OnboardingGuide } from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  accountFinPromCompletedAtSelector,
  accountProfileSelector,
} from '@frontend/monorepo-user-account-legacy';
import {
  doesSupportAndroidNotificationPermission,
  shouldAskForNotificationPermissionSelector,
} from '@frontend/notifications';
import {
  isAccountInCoolOffPeriodSelector,
  onboardingVerificationStateSelector,
} from '@frontend/onboarding-mobile';
import { createSelector } from '@reduxjs/toolkit';
import { createStoreObservable } from '../../base/observables';

/**
 * Needs both conditions: a verification state found in the store doesn't count without a signed-in
 * customer.
 */
export const isFullyVerified$ = createStoreObservable(
  (state) =>
    isAuthenticatedSelector(state) &&
    onboardingVerificationStateSelector(state) === OnboardingGuide.VerificationState.VERIFIED,
);

export const isAccountInCoolOffPeriod$ = createStoreObservable(isAccountInCoolOffPeriodSelector);

export const accountFinPromCompletedAt$ = createStoreObservable(accountFinPromCompletedAtSelector);

/**
 * The platform check sits in the result function, so it runs again only when the profile or the
 * wish to ask changes. Without a loaded profile there is no prompt.
 */
export const shouldShowNotificationsPermissionPromptSelector = createSelector(
  [accountProfileSelector, shouldAskForNotificationPermissionSelector],
  (profile, shouldAsk) =>
    doesSupportAndroidNotificationPermission() && Boolean(profile) && shouldAsk,
);
