import type { KycCondition, KycFieldTest } from '@frontend/zweb-internal-handlers';

export type Condition = KycCondition;

type Values = Record<string, unknown>;

/** A tick box that nobody has touched is not ticked; a list has a value if it holds it. */
const isAnswer = (answer: unknown, expected: unknown) =>
  Array.isArray(answer) ? answer.includes(expected) : (answer ?? false) === expected;

const passes = (test: KycFieldTest, field: string, values: Values) =>
  'hasValue' in test
    ? isAnswer(values[field], test.hasValue)
    : Object.entries(test.propertyMatch).every(([name, value]) => isAnswer(values[name], value));

/** Every named field must pass one of its tests. */
export const conditionsHold = (conditions: readonly Condition[] = [], values: Values): boolean =>
  conditions
    .flatMap((condition) => Object.entries(condition))
    .every(([field, tests]) => tests.some((test) => passes(test, field, values)));
