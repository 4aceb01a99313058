/*
 * Collects facts about the customer from the store, feature flags, queries and product hooks into
 * one UserRules object, by which content is filtered. The sources update at different times, so
 * the facts are compared by their JSON text and the object is replaced only when that text or the
 * flags change. Consumers can thus use the object as a memo dependency.
 */
import { localeSelector } from '@frontend/app-core';
import { getAppVersion } from '@frontend/device-info';
import type { UserRules } from '@frontend/explore-content';
import { getStateCodeFromName } from '@frontend/formatting-core';
import { VerificationState } from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  featureFlagsSelector,
  useBooleanFlag,
  useStringFlag,
} from '@frontend/monorepo-feature-flags-legacy';
import { getDefaultCountry } from '@frontend/monorepo-intl-legacy';
import {
  accountProfileCountrySelector,
  accountProfileProvinceSelector,
} from '@frontend/monorepo-user-account-legacy';
import { notificationsStatusSelector } from '@frontend/notifications';
import { onboardingVerificationStateSelector } from '@frontend/onboarding-mobile';
import { useStatsigClient } from '@frontend/statsig';
import { useMemo } from 'react';
import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import { serviceKeys } from '../../base/config';
import { useIsFuturesEnabled } from '../../markets/futures';
import {
  useIsEquitiesEnabled,
  useTokenizedAssetsConfig,
  useUserLifecyclePreferences,
} from '../../markets/markets';
import {
  useIsVorlanCardOnboardingAvailable,
  useVorlanCardEntrypoint,
} from '../../money/vorlanCard';

/** What the rules of content may ask about the customer. Content is filtered anew when it changes. */
export function useUserRules(): UserRules {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  // A profile without a country falls back to the app's default one.
  const country = useSelector(accountProfileCountrySelector) ?? getDefaultCountry();
  // The profile holds a name, while rules compare codes: Wyoming has to become WY.
  const state = getStateCodeFromName(useSelector(accountProfileProvinceSelector)?.name);
  const locale = useSelector(localeSelector);
  const hasNotificationsEnabled = useSelector(notificationsStatusSelector) === 'ALLOWED';
  // Undefined means not loaded, and an empty object means loaded with nothing stored. The select
  // keeps the two apart, and the rules pass the difference on in userLifecyclePreferences.
  const { data: lifecycle } = useUserLifecyclePreferences({
    enabled: isAuthenticated,
    // Somebody of whom no facts are kept is known, too.
    select: (entry) => entry?.value ?? {},
  });
  const equities = useIsEquitiesEnabled();
  const tokenized = useTokenizedAssetsConfig();
  const futuresEnabled = useIsFuturesEnabled();
  const hasBixoCard = useVorlanCardEntrypoint() === 'hub';
  const isVorlanCardOnboardingAvailable = useIsVorlanCardOnboardingAvailable();
  // The hook stands before the && on purpose: the other way round it would be skipped for a
  // visitor, and the order of hooks would change on signing in.
  const isRewardsHubAvailable = useBooleanFlag('rewardsHubEnabled') && isAuthenticated;
  const isReferralsAvailable = useBooleanFlag('isReferralFlowEnabled') && isAuthenticated;
  const isVerified =
    useSelector(onboardingVerificationStateSelector) === VerificationState.VERIFIED;
  // Read into constants here because the conditions under rewards stop at the first false, and a
  // hook must run on every render.
  const areBixobacksOffered = useBooleanFlag('bixobacksEnabled');
  const isSpinGameOffered = useStringFlag('rewardsSpinToWinExperiment') === 'A';
  // Tells the rules whether experiment variants can be relied on yet. Its change also alters the
  // facts, so content is filtered again once the variants arrive.
  const areVariantsLoaded = !useStatsigClient().isLoading;
  const featureFlags = useSelector(featureFlagsSelector);
  // Everything in here must survive JSON: a key that is undefined, such as an unknown state, is
  // dropped, and a Date would come back as a string. Without the rewards hub, which needs a
  // signed-in customer, bixobacks and the spin game are off as well.
  const rules: UserRules = {
    isAuthenticated,
    country,
    state,
    locale,
    platform: Platform.OS,
    appVersion: getAppVersion(),
    hasActiveSubscriptionPlan: lifecycle?.has_active_vorlan_plus_subscription === true,
    hasNotificationsEnabled,
    hasBixoCard,
    userLifecyclePreferences: lifecycle && { ...lifecycle },
    equities: {
      equitiesEnabled: equities.enabled,
      equitiesCanOnboard: equities.canOnboard,
      equitiesCanTrade: equities.canTrade,
    },
    tokenizedEquities: {
      tokenizedEquitiesEnabled: tokenized.enabled,
      tokenizedEquitiesCanOnboard: tokenized.canOnboard,
      tokenizedEquitiesCanTrade: tokenized.canTrade,
    },
    futures: { futuresEnabled },
    areVariantsLoaded,
    vorlanCard: { isVorlanCardOnboardingAvailable },
    rewards: {
      isRewardsHubAvailable,
      isReferralsAvailable,
      isBixobacksAvailable: isRewardsHubAvailable && areBixobacksOffered && isVerified,
      isSpinGameAvailable: isRewardsHubAvailable && isSpinGameOffered,
    },
  };
  // The same facts give the same object, whichever of the many sources has spoken.
  const facts = JSON.stringify(rules);
  // The flags stay out of the text and are compared by identity, so a new flags object gives new
  // rules even when the other facts are equal.
  return useMemo(
    () => ({
      ...JSON.parse(facts),
      ldConfig: { projectId: serviceKeys.launchDarklyProject, featureFlags },
    }),
    [facts, featureFlags],
  );
}
