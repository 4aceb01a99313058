import { isRecord } from '@frontend/guards';
import { isString } from './values';

const isTrue = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value));

const isAlike = ([first, second]: unknown[]) => String(first ?? null) === String(second ?? null);

const OPERATORS: Partial<
  Record<string, (values: unknown[], facts: Record<string, unknown>) => unknown>
> = {
  var: ([name, fallback], facts) => facts[String(name)] ?? fallback ?? null,
  '==': isAlike,
  '!=': (values) => !isAlike(values),
  '===': ([first, second]) => first === second,
  '!==': ([first, second]) => first !== second,
  '!': ([value]) => !isTrue(value),
  '!!': ([value]) => isTrue(value),
  and: (values) => values.every(isTrue),
  or: (values) => values.some(isTrue),
  in: ([part, whole]) =>
    isString(whole) ? whole.includes(String(part)) : Array.isArray(whole) && whole.includes(part),
};

function evaluate(rule: unknown, facts: Record<string, unknown>): unknown {
  if (Array.isArray(rule)) return rule.map((item) => evaluate(item, facts));
  if (!isRecord(rule)) return rule;
  const [name = '', values] = Object.entries(rule)[0] ?? [];
  const operator = Object.hasOwn(OPERATORS, name) ? OPERATORS[name] : undefined;
  return operator?.(
    [values].flat().map((value) => evaluate(value, facts)),
    facts,
  );
}

/** The part of JSON logic that compares texts. A missing rule or an unknown operator is false. */
export const matchesJsonLogic = (rule: unknown, facts: Record<string, unknown>): boolean =>
  isTrue(evaluate(rule, facts));
