import type { ExperimentClient } from '@frontend/statsig';
import type { CmsConditionalRule } from '../rules/conditionalRule';
import type { FlagConfiguration } from '../rules/kinds';
import { LIFECYCLE_PREFERENCES_KEYS, type Preferences } from '../rules/preferences';
import * as filters from './kinds';

/** What the app knows about the customer, as far as content rules ask for it. */
export interface UserRules {
  isAuthenticated?: boolean;
  country?: string;
  state?: string;
  locale?: string;
  /** "ios", "android" or "web" */
  platform?: string;
  appVersion?: string;
  hasActiveSubscriptionPlan?: boolean;
  hasNotificationsEnabled?: boolean;
  hasBixoCard?: boolean;
  userLifecyclePreferences?: Preferences;
  equities?: Preferences;
  tokenizedEquities?: Preferences;
  futures?: Preferences;
  vorlanCard?: Preferences;
  rewards?: Preferences;
  ldConfig?: FlagConfiguration;
  /** No rule asks for it, but those of experiments have another answer from then on. */
  areVariantsLoaded?: boolean;
}

export interface ExperimentInputs {
  statsigClient: ExperimentClient;
  onExperimentStarted: filters.OnExperimentStarted;
}

/** The same record tells of a membership. */
const isLifecycleRule = ({ rule }: CmsConditionalRule) =>
  rule === 'subscription' || LIFECYCLE_PREFERENCES_KEYS.some((key) => key === rule);

/** The test of an item's rules; experiments come last, since asking for them starts them. */
export const createRuleTest =
  (user: UserRules, { statsigClient, onExperimentStarted }: ExperimentInputs) =>
  (rules: readonly CmsConditionalRule[]): boolean => {
    // Until a signed-in customer's record is loaded, nobody knows whom these rules describe.
    const isLifecycleKnown =
      !user.isAuthenticated ||
      Boolean(user.userLifecyclePreferences) ||
      !rules.some(isLifecycleRule);
    return (
      filters.ruleFilterByUserLifecyclePreferences(
        rules,
        isLifecycleKnown,
        user.userLifecyclePreferences,
      ) &&
      filters.ruleFilterByCountry(rules, user.country) &&
      filters.ruleFilterByState(rules, user.state, user.country) &&
      filters.ruleFilterBySubscription(rules, user.hasActiveSubscriptionPlan) &&
      filters.ruleFilterByDate(rules) &&
      filters.ruleFilterByVersion(rules, user.appVersion) &&
      filters.ruleFilterByAuth(rules, user.isAuthenticated) &&
      filters.ruleFilterByEquities(rules, user.equities) &&
      filters.ruleFilterByTokenizedEquities(rules, user.tokenizedEquities) &&
      filters.ruleFilterByFutures(rules, user.futures) &&
      filters.ruleFilterByVorlanCardPreferences(rules, user.vorlanCard) &&
      filters.ruleFilterByRewardsPreferences(rules, user.rewards) &&
      filters.ruleFilterByBoolean(rules, user.hasNotificationsEnabled, 'hasNotificationsEnabled') &&
      filters.ruleFilterByBoolean(rules, user.hasBixoCard, 'hasBixoCard') &&
      filters.ruleFilterByFeatureFlags(rules, user.ldConfig) &&
      filters.ruleFilterByPlatform(rules, user.platform) &&
      filters.ruleFilterByAppLocales(rules, user.locale) &&
      filters.ruleFilterByExperimentVariant(rules, statsigClient, onExperimentStarted)
    );
  };
