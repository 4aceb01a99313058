import { coerceVersion, isVersionAtLeast } from '@frontend/content-sdk';
import { getLogger } from '@frontend/logger';
import { ownValue } from '@frontend/templating-engine';
import { backendNow } from '@frontend/zweb-request';
import { type CmsConditionalRule, isBlacklist, isWhitelist } from './conditionalRule';

/** Every function here takes the rules of its own kind alone, and tells whether the item shows. */

const log = getLogger('explore-cms');

/** One matching whitelist rule is enough; without any, everybody but the blacklisted passes. */
export function passesMembership(
  rules: readonly CmsConditionalRule[],
  value: string | null | undefined,
  readMembers: (rule: CmsConditionalRule) => readonly string[],
): boolean {
  if (rules.length === 0) return true;
  if (!value) return false;
  const holdsValue = (rule: CmsConditionalRule) => readMembers(rule).includes(value);
  if (rules.filter(isBlacklist).some(holdsValue)) return false;
  const whitelist = rules.filter(isWhitelist);
  return whitelist.length === 0 || whitelist.some(holdsValue);
}

/** A blacklist rule admits only customers for whom the fact does not hold. */
export function passesFact(rules: readonly CmsConditionalRule[], holds = false): boolean {
  if (rules.some(isBlacklist)) return !holds;
  return holds || !rules.some(isWhitelist);
}

/** Only whitelist rules limit the time, and the last rule of each name counts. */
export function passesDates(
  rules: readonly CmsConditionalRule[],
  readSeconds: (rule: CmsConditionalRule) => number | undefined,
): boolean {
  const now = Math.floor(backendNow() / 1000);
  const limits = new Map<string, number>();
  for (const rule of rules.filter(isWhitelist)) {
    const seconds = readSeconds(rule);
    if (seconds !== undefined) limits.set(rule.rule, seconds);
  }
  return now >= (limits.get('from') ?? now) && now < (limits.get('expiry') ?? Infinity);
}

export function passesVersion(
  rules: readonly CmsConditionalRule[],
  appVersion: string | undefined,
): boolean {
  if (rules.length === 0) return true;
  const version = coerceVersion(appVersion ?? '');
  if (!version) return false;
  const isReached = ({ list = '' }: CmsConditionalRule) => {
    const minimum = coerceVersion(list);
    return minimum !== undefined && isVersionAtLeast(version, minimum);
  };
  if (rules.filter(isBlacklist).some(isReached)) return false;
  const whitelist = rules.filter(isWhitelist);
  return whitelist.length === 0 || whitelist.some(isReached);
}

export interface FlagConfiguration {
  projectId: string;
  featureFlags: Readonly<Record<string, unknown>>;
}

/** Only a flag that is known to be set against the rule hides the item. */
export function passesFeatureFlags(
  rules: readonly CmsConditionalRule[],
  configuration: FlagConfiguration | undefined,
): boolean {
  const hides = (rule: CmsConditionalRule) => {
    try {
      if (!configuration?.featureFlags) throw new Error('No feature flags');
      if (typeof rule.list !== 'string') throw new Error('No flag is named');
      const [projectId, flagKey = ''] = rule.list.split(',').map((piece) => piece.trim());
      if (projectId !== configuration.projectId) return false;
      const value = ownValue(configuration.featureFlags, flagKey);
      return isBlacklist(rule) ? value === true : isWhitelist(rule) && value === false;
    } catch (error) {
      const reason = error instanceof Error ? error.message : error;
      log.error(`Error parsing feature flag rule: ${JSON.stringify(rule)}`, { error: reason });
      return false;
    }
  };
  return !rules.some(hides);
}
