/*
 * Decides whether a rule, written as nested data, holds for a set of facts. evaluate walks the
 * rule recursively: a list is evaluated item by item, an object is one operator with its
 * arguments, and anything else stands for itself. Ordinary operators receive arguments that are
 * already evaluated, while quantifiers evaluate their second argument once per item.
 * matchesJsonLogic reduces the outcome to a boolean.
 */
import { isRecord } from '@frontend/guards';
import { getLogger } from '@frontend/logger';
import { getFieldIfExists, isString } from './values';

const logger = getLogger('jsonLogic');

/**
 * An empty list counts as false, unlike in plain JavaScript, so a "missing" that finds nothing is
 * not met.
 */
const isTrue = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value));

/**
 * Compares as text, so 1 equals "1". Undefined and null are alike, but neither equals an empty
 * text.
 */
const isAlike = ([first, second]: unknown[]) => String(first ?? null) === String(second ?? null);

/** The empty name stands for the data itself, as an item of a list is. */
const lookUp = (data: unknown, name: unknown) =>
  name === '' || name == null ? data : getFieldIfExists(data, String(name));

/**
 * Reads pairs of condition and outcome, with an optional last value as the "else". From [false,
 * "a", true, "b", "c"] the first pair is dropped and "b" is returned. With nothing left the result
 * is null.
 */
const choose = ([condition, outcome, ...others]: unknown[]): unknown => {
  if (outcome === undefined) return condition ?? null;
  return isTrue(condition) ? outcome : choose(others);
};

/**
 * Arguments are evaluated before an operator runs, so no branch is skipped: an unknown operator in
 * a branch that isn't chosen still makes the rule fail.
 */
const OPERATORS: Record<string, (values: unknown[], data: unknown) => unknown> = {
  // Ends in null rather than undefined, since choose takes an undefined outcome for the end of its
  // list.
  var: ([name, fallback], data) => lookUp(data, name) ?? fallback ?? null,
  // Only null, undefined and empty text are missing; 0 and false are present. Names may come as
  // separate arguments or as one list.
  missing: (names, data) => names.flat().filter((name) => (lookUp(data, name) ?? '') === ''),
  if: choose,
  '?:': choose,
  '==': isAlike,
  '!=': (values) => !isAlike(values),
  '===': ([first, second]) => first === second,
  '!==': ([first, second]) => first !== second,
  '!': ([value]) => !isTrue(value),
  '!!': ([value]) => isTrue(value),
  and: (values) => values.every(isTrue) && values.at(-1),
  or: (values) => values.find(isTrue) ?? values.at(-1),
  in: ([part, whole]) =>
    isString(whole) ? whole.includes(String(part)) : Array.isArray(whole) && whole.includes(part),
  merge: (values) => values.flat(),
  cat: (values) => values.join(''),
  // Cutting in two steps lets a negative length drop characters from the end: "abcdef" with 1 and
  // -2 gives "bcdef" and then "bcd".
  substr: ([text, start, length]) =>
    String(text)
      .slice(Number(start))
      .slice(0, length === undefined ? undefined : Number(length)),
};

/** These try their second argument on each item of their first. */
const QUANTIFIERS: Record<string, (verdicts: boolean[]) => boolean> = {
  some: (verdicts) => verdicts.includes(true),
  none: (verdicts) => !verdicts.includes(true),
  // The length check is needed because an empty list would otherwise satisfy the condition.
  all: (verdicts) => verdicts.length > 0 && !verdicts.includes(false),
};

function evaluate(rule: unknown, data: unknown): unknown {
  if (Array.isArray(rule)) return rule.map((item) => evaluate(item, data));
  if (!isRecord(rule)) return rule;
  // Only the first key of an object is read. An empty object gets an empty name, which is in
  // neither table and so throws below.
  const [name = '', given] = Object.entries(rule)[0] ?? [];
  // Lets a single argument be written without a list around it.
  const values = [given].flat();
  // An own-property check keeps inherited names such as "constructor" from passing as operators.
  if (Object.hasOwn(QUANTIFIERS, name)) {
    // A null list counts as empty and a single value as a list of one. Each item then becomes the
    // data of the second argument, so the outer facts can't be reached from there.
    const items = [evaluate(values[0], data) ?? []].flat();
    return QUANTIFIERS[name]?.(items.map((item) => isTrue(evaluate(values[1], item))));
  }
  if (!Object.hasOwn(OPERATORS, name)) throw new Error(`Unknown operator "${name}"`);
  return OPERATORS[name]?.(
    values.map((value) => evaluate(value, data)),
    data,
  );
}

/** JSON logic without its arithmetic, since the facts are texts. A rule that can't be read is not met. */
export function matchesJsonLogic(rule: unknown, facts: Record<string, unknown>): boolean {
  try {
    return isTrue(evaluate(rule, facts));
  } catch (error) {
    logger.warn('A rule could not be read', { error });
    return false;
  }
}
