/*
 * Decides whether content may show by checking its whitelist and blacklist rules against a record
 * of named preferences. Control enters at filterByPreferences, which drops rules about names the
 * record lacks, splits the rest by policy and hands them to isRuleValid. That function compares
 * the stored value with a boolean, unless the caller gave a list handler and the rule has a list.
 * The caller also supplies the vocabulary of names, so one routine serves several kinds of record.
 */
import { ownValue } from '@frontend/templating-engine';
import { type CmsConditionalRule, isBlacklist, isWhitelist } from './conditionalRule';

export const LIFECYCLE_PREFERENCES_KEYS = [
  'current_tier',
  'needs_remediation',
  'is_pending_verification',
  'has_balance',
  'has_traded',
  'has_transacted',
  'has_transacted_ptl',
  'can_fund_fiat',
  'can_fund_crypto',
  'can_trade',
  'can_trade_margin',
  'can_trade_futures',
  'earn_available',
  'has_selected_communication_preferences',
  'has_active_vorlan_plus_subscription',
  'has_ever_had_vorlan_plus',
] as const;

export const EQUITIES_PREFERENCES_KEYS = [
  'equitiesEnabled',
  'equitiesCanOnboard',
  'equitiesCanTrade',
] as const;

export const TOKENIZED_EQUITIES_PREFERENCES_KEYS = [
  'tokenizedEquitiesEnabled',
  'tokenizedEquitiesCanOnboard',
  'tokenizedEquitiesCanTrade',
] as const;

export const FUTURES_PREFERENCES_KEYS = ['futuresEnabled'] as const;
export const VORLAN_CARD_PREFERENCES_KEYS = ['isVorlanCardOnboardingAvailable'] as const;
export const REWARDS_HUB_PREFERENCES_KEYS = [
  'isRewardsHubAvailable',
  'isReferralsAvailable',
  'isBixobacksAvailable',
  'isSpinGameAvailable',
] as const;

export type Preferences = Readonly<Record<string, unknown>> | null | undefined;
type Policy = 'whitelist' | 'blacklist';
export type ListHandler = (
  rule: CmsConditionalRule,
  preferences: object,
  policy: Policy,
) => boolean;

export const isPreferenceKey = (name: string | undefined, keys: readonly string[]): boolean =>
  name !== undefined && keys.includes(name);

/** The customer's tier must be, or must not be, one of those in the rule's list. */
export const handleTierList: ListHandler = ({ rule, list = '' }, preferences, policy) => {
  // A rule with a filled list reaches the handler whatever its name, so a list on another
  // preference fails under both policies: "has_balance x" hides the content even when has_balance
  // is true.
  if (rule !== 'current_tier') return false;
  const tiers = list.split(',').map((piece) => Number.parseInt(piece, 10));
  const currentTier = ownValue(preferences, 'current_tier');
  // The comparison is strict: "2, 3" is read as 2 and 3, which match the number 3 but not the text
  // "3". A piece that does not start with a number becomes NaN, which equals nothing.
  const isListed = tiers.some((tier) => tier === currentTier);
  return policy === 'whitelist' ? isListed : !isListed;
};

export function isRuleValid(
  rule: CmsConditionalRule,
  preferences: object,
  policy: Policy,
  keys: readonly string[],
  listHandler?: ListHandler,
): boolean {
  if (!isPreferenceKey(rule.rule, keys)) return false;
  if (listHandler && rule.list) return listHandler(rule, preferences, policy);
  // A whitelist rule needs exactly true and a blacklist rule exactly false, so null fails both. A
  // tier rule with an empty list also ends here and fails, since a number is neither.
  return ownValue(preferences, rule.rule) === (policy === 'whitelist');
}

/** Every rule must hold; one about a preference that the record lacks is left out. */
export function filterByPreferences(
  rules: unknown,
  preferences: Preferences,
  keys: readonly string[],
  listHandler?: ListHandler,
): boolean {
  // Without a record there is nothing to judge by, so the content passes.
  if (!preferences || !Array.isArray(rules)) return true;
  const relevant: CmsConditionalRule[] = rules.filter(
    (rule) => rule && Object.hasOwn(preferences, rule.rule),
  );
  const isValid = (policy: Policy) => (rule: CmsConditionalRule) =>
    isRuleValid(rule, preferences, policy, keys, listHandler);
  return (
    relevant.filter(isBlacklist).every(isValid('blacklist')) &&
    relevant.filter(isWhitelist).every(isValid('whitelist'))
  );
}
