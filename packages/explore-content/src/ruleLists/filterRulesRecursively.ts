import { isObject } from '@frontend/guards';
import type { CmsConditionalRule } from '../rules/conditionalRule';
import { RULE_TYPE_SUPPORT } from '../rules/ruleNames';

interface FilterSettings<Item> {
  dataset: readonly Item[] | null | undefined;
  /** Whether the present customer may see an item with these rules. */
  applyRuleFilters: (rules: readonly CmsConditionalRule[]) => boolean;
  includeDrafts?: boolean;
}

const supportedTypes = new Set(
  Object.keys(RULE_TYPE_SUPPORT).filter((type) => RULE_TYPE_SUPPORT[type]),
);

const isUnsupported = (rule: unknown) =>
  isObject(rule) && 'rule' in rule && !supportedTypes.has(String(rule.rule));

/** A copy of the dataset without the items, at any depth, that the customer may not see. */
export function filterRulesRecursively<Item>({
  dataset,
  applyRuleFilters,
  includeDrafts = false,
}: FilterSettings<Item>): Item[] {
  const stays = (entry: unknown): boolean => {
    if (!isObject(entry)) return true;
    if (entry.draft === true && !includeDrafts) return false;
    const rules = entry.conditional_rules;
    if (!Array.isArray(rules) || rules.length === 0) return true;
    return !rules.some(isUnsupported) && applyRuleFilters(rules);
  };
  const copy = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.filter(stays).map(copy);
    if (!isObject(value)) return value;
    return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, copy(member)]));
  };
  return Array.isArray(dataset) ? (copy(dataset) as Item[]) : [];
}
