import { getLogger } from '@frontend/logger';
import {
  asExperimentName,
  type ExperimentClient,
  getExperimentVariant,
  type VariantOptions,
} from '@frontend/statsig';
import { parseIsoTime } from '../isoTime';
import {
  type CmsConditionalRule,
  fieldExists,
  fieldIsFilled,
  isBlacklist,
  isWhitelist,
  type RuleField,
  selectRules,
  splitList,
} from '../rules/conditionalRule';
import {
  type FlagConfiguration,
  passesDates,
  passesFact,
  passesFeatureFlags,
  passesMembership,
  passesVersion,
} from '../rules/kinds';
import {
  EQUITIES_PREFERENCES_KEYS,
  FUTURES_PREFERENCES_KEYS,
  filterByPreferences,
  handleTierList,
  LIFECYCLE_PREFERENCES_KEYS,
  type Preferences,
  REWARDS_HUB_PREFERENCES_KEYS,
  TOKENIZED_EQUITIES_PREFERENCES_KEYS,
  VORLAN_CARD_PREFERENCES_KEYS,
} from '../rules/preferences';

export type RuleList = readonly CmsConditionalRule[] | null | undefined;
export type OnExperimentStarted = VariantOptions['onExperimentStarted'];

export const BOOLEAN_FLAG_KEYS = ['hasNotificationsEnabled', 'hasBixoCard'] as const;

const rulesOf = (rules: RuleList, names: readonly string[], ...fields: RuleField[]) =>
  selectRules(rules, names, ['policy', ...fields], fieldIsFilled);

const lowerCased = (members: readonly string[] = []) =>
  members.map((member) => member.toLowerCase());

/** `gate` is off while it is not known yet where the customer stands. */
export const ruleFilterByUserLifecyclePreferences = (
  rules: RuleList,
  gate: boolean,
  lifecyclePreferences: Preferences,
) =>
  gate &&
  filterByPreferences(rules, lifecyclePreferences, LIFECYCLE_PREFERENCES_KEYS, handleTierList);

const byPreferences = (keys: readonly string[]) => (rules: RuleList, preferences: Preferences) =>
  filterByPreferences(rules, preferences, keys);

export const ruleFilterByEquities = byPreferences(EQUITIES_PREFERENCES_KEYS);
export const ruleFilterByTokenizedEquities = byPreferences(TOKENIZED_EQUITIES_PREFERENCES_KEYS);
export const ruleFilterByFutures = byPreferences(FUTURES_PREFERENCES_KEYS);
export const ruleFilterByVorlanCardPreferences = byPreferences(VORLAN_CARD_PREFERENCES_KEYS);
export const ruleFilterByRewardsPreferences = byPreferences(REWARDS_HUB_PREFERENCES_KEYS);

export const ruleFilterByCountry = (rules: RuleList, country: string | undefined) =>
  passesMembership(
    rulesOf(rules, ['country'], 'countries'),
    country?.toLowerCase().trim(),
    ({ countries }) => lowerCased(countries),
  );

/** States are told apart in the United States only. */
export const ruleFilterByState = (
  rules: RuleList,
  state: string | undefined,
  country: string | undefined,
) =>
  country?.toUpperCase() !== 'US' ||
  passesMembership(rulesOf(rules, ['state'], 'states'), state?.toLowerCase().trim(), ({ states }) =>
    lowerCased(states),
  );

export const ruleFilterBySubscription = (rules: RuleList, isSubscribed: boolean | undefined) =>
  passesFact(rulesOf(rules, ['subscription']), isSubscribed);

export const ruleFilterByDate = (rules: RuleList) =>
  passesDates(rulesOf(rules, ['from', 'expiry'], 'date'), ({ date = '' }) => {
    const time = parseIsoTime(date);
    return time === undefined ? undefined : Math.floor(time / 1000);
  });

export const ruleFilterByVersion = (rules: RuleList, appVersion: string | undefined) =>
  passesVersion(rulesOf(rules, ['version'], 'list'), appVersion);

export const ruleFilterByAuth = (rules: RuleList, isSignedIn: boolean | undefined) =>
  passesFact(rulesOf(rules, ['auth']), isSignedIn);

export const ruleFilterByBoolean = (
  rules: RuleList,
  value: boolean | undefined,
  ruleName: (typeof BOOLEAN_FLAG_KEYS)[number],
) => passesFact(rulesOf(rules, [ruleName]), value);

export const ruleFilterByFeatureFlags = (
  rules: RuleList,
  flagConfiguration: FlagConfiguration | undefined,
) =>
  passesFeatureFlags(
    selectRules(rules, ['featureFlag'], ['policy', 'list'], fieldExists),
    flagConfiguration,
  );

/** Unlike countries, every whitelist rule must list the platform. */
export const ruleFilterByPlatform = (rules: RuleList, platform: string | undefined) =>
  !platform ||
  rulesOf(rules, ['platform'], 'platformList').every((rule) => {
    const isListed = splitList(rule.platformList ?? '').includes(platform);
    return isBlacklist(rule) ? !isListed : isListed || !isWhitelist(rule);
  });

export const ruleFilterByAppLocales = (rules: RuleList, locale: string | undefined) =>
  passesMembership(
    rulesOf(rules, ['appLocales'], 'appLocales'),
    locale?.toLowerCase(),
    ({ appLocales }) => lowerCased(appLocales),
  );

/** Asking for the customer's variant starts the experiment, so nothing is asked needlessly. */
export function ruleFilterByExperimentVariant(
  rules: RuleList,
  experimentClient: ExperimentClient,
  onExperimentStarted: OnExperimentStarted,
): boolean {
  const relevant = rulesOf(rules, ['experiment'], 'experiment').filter(
    ({ experiment }) => experiment?.name && experiment.variant,
  );
  const matches = (rule: CmsConditionalRule, whenUnknown: boolean) => {
    try {
      const name = asExperimentName(rule.experiment?.name ?? '');
      const { variant } = getExperimentVariant(experimentClient, name, {
        autoStartExperiment: true,
        onExperimentStarted,
      });
      return variant === rule.experiment?.variant;
    } catch (error) {
      getLogger('explore-cms').error(
        `Error evaluating ${rule.policy} experiment rule: ${JSON.stringify(rule)}`,
        { error: error instanceof Error ? error.message : error },
      );
      return whenUnknown;
    }
  };
  const blacklisted = relevant.filter(isBlacklist).map((rule) => matches(rule, true));
  if (blacklisted.includes(true)) return false;
  const whitelist = relevant.filter(isWhitelist);
  return whitelist.length === 0 || whitelist.some((rule) => matches(rule, false));
}
