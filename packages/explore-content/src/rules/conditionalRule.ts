/** One visibility rule of a content record. Which argument it carries depends on its kind. */
export interface CmsConditionalRule {
  /** "whitelist" admits only the customers it describes, "blacklist" turns them away. */
  policy: string;
  rule: string;
  list?: string;
  countries?: readonly string[];
  states?: readonly string[];
  date?: string;
  platformList?: string;
  appLocales?: readonly string[];
  experiment?: { name: string; variant: string };
}

export type RuleField = keyof CmsConditionalRule;
export type HasField = (rule: CmsConditionalRule, field: RuleField) => boolean;

export const fieldExists: HasField = (rule, field) => Object.hasOwn(rule, field);

export const fieldIsFilled: HasField = (rule, field) => {
  const value = rule[field];
  return Array.isArray(value) ? value.length > 0 : Boolean(value);
};

/** The rules of one kind that count: those that have every field the kind reads. */
export const selectRules = (
  rules: unknown,
  names: readonly string[],
  fields: readonly RuleField[],
  has: HasField,
): CmsConditionalRule[] =>
  Array.isArray(rules)
    ? rules.filter(
        (rule) => names.includes(rule?.rule) && fields.every((field) => has(rule, field)),
      )
    : [];

export const isBlacklist = ({ policy }: CmsConditionalRule) => policy === 'blacklist';
export const isWhitelist = ({ policy }: CmsConditionalRule) => policy === 'whitelist';

export const splitList = (list: string): string[] =>
  list
    .split(',')
    .map((piece) => piece.trim())
    .filter(Boolean);
