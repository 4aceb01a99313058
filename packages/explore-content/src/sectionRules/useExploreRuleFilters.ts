/*
 * Joins the separate section tests into one function that a component can call for each section it
 * is about to show. The hook takes the customer's facts as inputs, and the function it returns
 * closes over them and needs just the section. The tests are chained with a logical and, so the
 * first failure settles the answer and the later ones do not run.
 */
import { useCallback } from 'react';
import type { FlagConfiguration } from '../rules/kinds';
import type { Preferences } from '../rules/preferences';
import {
  type RuledSection,
  ruleFilterByAuth,
  ruleFilterByBoolean,
  ruleFilterByCountry,
  ruleFilterByDate,
  ruleFilterByEquities,
  ruleFilterByFeatureFlags,
  ruleFilterBySubscription,
  ruleFilterByTokenizedEquities,
  ruleFilterByUserLifecyclePreferences,
  ruleFilterByVersion,
} from './kinds';

export interface ExploreRuleInputs {
  isAuthenticated: boolean | undefined;
  deviceCountry: string | undefined;
  hasActiveSubscriptionPlan: boolean | undefined;
  appVersion: string | undefined;
  /**
   * The preference records are compared by reference, so a caller that rebuilds one on each render
   * gets a new function each time, even with equal contents.
   */
  userLifecyclePreferences: Preferences;
  equities: Preferences;
  tokenizedEquities: Preferences;
  /**
   * When left out it counts as false, so a section that whitelists notifications stays hidden.
   */
  hasNotificationsEnabled?: boolean;
  ldConfig: FlagConfiguration | undefined;
}

/** Tells of each section of the explore tab whether the present customer may see it. */
export function useExploreRuleFilters({
  isAuthenticated,
  deviceCountry,
  hasActiveSubscriptionPlan,
  appVersion,
  userLifecyclePreferences,
  equities,
  tokenizedEquities,
  hasNotificationsEnabled = false,
  ldConfig,
}: ExploreRuleInputs) {
  // Screens keep the test as a dependency, so it must stay the same while the inputs do.
  const applyRuleFilters = useCallback(
    (section: RuledSection | undefined): boolean =>
      ruleFilterByUserLifecyclePreferences(section, userLifecyclePreferences) &&
      ruleFilterByCountry(section, deviceCountry) &&
      ruleFilterBySubscription(section, hasActiveSubscriptionPlan) &&
      ruleFilterByDate(section) &&
      ruleFilterByVersion(section, appVersion) &&
      ruleFilterByAuth(section, isAuthenticated) &&
      ruleFilterByEquities(section, equities) &&
      ruleFilterByTokenizedEquities(section, tokenizedEquities) &&
      ruleFilterByBoolean(section, hasNotificationsEnabled, 'hasNotificationsEnabled') &&
      ruleFilterByFeatureFlags(section, ldConfig),
    [
      isAuthenticated,
      deviceCountry,
      hasActiveSubscriptionPlan,
      appVersion,
      userLifecyclePreferences,
      equities,
      tokenizedEquities,
      hasNotificationsEnabled,
      ldConfig,
    ],
  );
  // The wrapping object is new on each render. Dependency lists should hold applyRuleFilters
  // itself, not the object.
  return { applyRuleFilters };
}
