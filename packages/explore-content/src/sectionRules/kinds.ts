/*
 * Gives one yes-or-no test for each kind of rule a section can carry. Most tests pick their rules
 * by name through rulesOf and pass them, with the customer's fact, to the shared checks in
 * rules/kinds. The preference tests go another way: they hand over the whole rule list, and the
 * record-based filter does its own selection. The tests are independent of each other, and a
 * missing section counts as one without rules.
 */
import { getLogger } from '@frontend/logger';
import {
  type CmsConditionalRule,
  fieldExists,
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
  filterByPreferences as filterRulesByPreferences,
  handleTierList,
  LIFECYCLE_PREFERENCES_KEYS,
  type ListHandler,
  type Preferences,
  TOKENIZED_EQUITIES_PREFERENCES_KEYS,
} from '../rules/preferences';

/** A card of the explore tab, as far as its rules go. */
export interface RuledSection {
  conditionals?: readonly CmsConditionalRule[];
}
type Section = RuledSection | null | undefined;

export const BOOLEAN_FLAG_KEYS = ['hasNotificationsEnabled'] as const;

/**
 * A JavaScript Date reaches 8.64e15 milliseconds from the epoch at most; this is the same bound in
 * seconds.
 */
const LAST_SECOND = 8.64e12;

/**
 * The policy is requested for every kind, while the list is added by those kinds that read an
 * argument from it.
 */
const rulesOf = (section: Section, names: readonly string[], ...fields: RuleField[]) =>
  selectRules(section?.conditionals, names, ['policy', ...fields], fieldExists);

function readCountries(rule: CmsConditionalRule): string[] {
  try {
    return splitList((rule.list as string).toLowerCase());
  } catch (error) {
    // A list that is not text makes toLowerCase throw. The rule is then logged and read as naming
    // no country, so one bad rule does not break the whole screen.
    getLogger('explore-cms').error(`Error parsing country rule: ${JSON.stringify(rule)}`, {
      error: error instanceof Error ? error.message : error,
    });
    return [];
  }
}

function readUnixTime({ list = '' }: CmsConditionalRule): number | undefined {
  const seconds = Number.parseInt(list, 10);
  // NaN fails this comparison too, so "abc" and an empty list give undefined, just like a time
  // beyond the range of Date.
  return Math.abs(seconds) <= LAST_SECOND ? seconds : undefined;
}

export const filterByPreferences = (
  section: Section,
  preferences: Preferences,
  keys: readonly string[],
  listHandler?: ListHandler,
) => filterRulesByPreferences(section?.conditionals, preferences, keys, listHandler);

/**
 * Tiers are the one preference with a list of values, which is why the list handler is passed here
 * and not for the equities records. There a rule's list is ignored and the stored boolean decides.
 */
export const ruleFilterByUserLifecyclePreferences = (section: Section, lifecycle: Preferences) =>
  filterByPreferences(section, lifecycle, LIFECYCLE_PREFERENCES_KEYS, handleTierList);

export const ruleFilterByEquities = (section: Section, equities: Preferences) =>
  filterByPreferences(section, equities, EQUITIES_PREFERENCES_KEYS);

export const ruleFilterByTokenizedEquities = (section: Section, tokenizedEquities: Preferences) =>
  filterByPreferences(section, tokenizedEquities, TOKENIZED_EQUITIES_PREFERENCES_KEYS);

/**
 * Both sides are put in lower case, so a device country of "BE" matches a rule for "be". An
 * unknown country stays undefined and is left to the membership check.
 */
export const ruleFilterByCountry = (section: Section, country: string | undefined) =>
  passesMembership(
    rulesOf(section, ['country'], 'list'),
    country?.toLowerCase().trim(),
    readCountries,
  );

export const ruleFilterBySubscription = (section: Section, hasActivePlan: boolean | undefined) =>
  passesFact(rulesOf(section, ['subscription']), hasActivePlan);

export const ruleFilterByDate = (section: Section) =>
  passesDates(rulesOf(section, ['from', 'expiry'], 'list'), readUnixTime);

export const ruleFilterByVersion = (section: Section, appVersion: string | undefined) =>
  passesVersion(rulesOf(section, ['version'], 'list'), appVersion);

export const ruleFilterByAuth = (section: Section, isAuthenticated: boolean | undefined) =>
  passesFact(rulesOf(section, ['auth']), isAuthenticated);

export const ruleFilterByBoolean = (
  section: Section,
  value: boolean | undefined,
  ruleName: (typeof BOOLEAN_FLAG_KEYS)[number],
) => passesFact(rulesOf(section, [ruleName]), value);

export const ruleFilterByFeatureFlags = (
  section: Section,
  flagConfiguration: FlagConfiguration | undefined,
) => passesFeatureFlags(rulesOf(section, ['featureFlag'], 'list'), flagConfiguration);
