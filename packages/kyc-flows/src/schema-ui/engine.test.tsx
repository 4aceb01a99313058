/*
 * Exercises the schema engine from outside: which screen is drawn, how answers are validated and
 * cleaned, which schemas are reported as unusable, and how variables are filled in. Stub
 * components reduce a rendered screen to a short text, so a layout can be compared with a single
 * string. Most cases are table rows fed to one shared assertion, with small builders for nodes and
 * options keeping each row readable.
 */
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { cleanAnswers, setAnswer, validateAnswers } from './answers';
import type { DataProperties, DataProperty } from './dataSchema';
import { findSchemaProblem } from './findSchemaProblem';
import type { SchemaRenderOptions } from './renderOptions';
import { getActiveScreen, SchemaUI } from './SchemaUI';
import type { UiNode, UiSchema } from './uiSchema';
import { injectValuesToSchema } from './variables';

/**
 * An input prints its full path in brackets, so '[home.zip]' also proves that the parent key was
 * joined on.
 */
const Input = ({ name }: { name: string }) => `[${name}]`;
/**
 * The registry is deliberately small: a node or input that is not listed here draws nothing and
 * counts as unknown to `findSchemaProblem`.
 */
const Components = {
  Layout: ({ children }: { children: ReactNode }) => children,
  Text: ({ i18nKey }: { i18nKey: string }) => i18nKey,
  TextField: Input,
  Checkbox: Input,
  DocumentField: Input,
};

const page = (...children: UiNode[]): UiNode => ({ type: 'screen', children });
const field = (name: string): UiNode => ({ type: 'field', name });
const text = (value: string): UiNode => ({ type: 'text', value });
const line: DataProperty = { type: 'string' };

/**
 * `logicValues` follow the given values, so a row sets both the answers and what conditions see
 * with one entry. `rest` is spread last and can override anything.
 */
const optionsFor = (layout: UiNode[], rest: Partial<SchemaRenderOptions> = {}) =>
  ({
    uiSchema: { 'ui:layout': layout },
    Components,
    values: {},
    logicValues: rest.values ?? {},
    screenIndex: 0,
    parentKey: '',
    ...rest,
  }) as SchemaRenderOptions;

/**
 * Only the text is compared; boxes and screen wrappers leave no trace in it.
 */
const drawn = (...args: Parameters<typeof optionsFor>) =>
  render(<SchemaUI {...optionsFor(...args)} />).container.textContent;

describe('the screen on show', () => {
  const three = [page(text('a')), page(text('b')), page(text('c'))];
  // The document type serves as the field name, so `field('Identity')` places this document.
  const documents = [{ document_type: 'Identity', status: 'completed' }];
  // The field in here is hidden, yet it still counts as placed. If it did not, it would turn up as
  // an orphan on another screen.
  const hidden: UiNode = { type: 'group', props: { hidden: true }, children: [field('city')] };
  const ifIncome: UiNode = {
    type: 'group',
    dependsOn: [{ source: [{ hasValue: 'income' }] }],
    children: [text('income')],
  };
  // Holds while `ok` has no answer, because an absent answer is compared as false.
  const untilTicked: UiNode = {
    type: 'group',
    dependsOn: [{ ok: [{ propertyMatch: { ok: false } }] }],
    children: [text('tick')],
  };
  // Two parts, of which a row lays out only one, show where the other ends up.
  const home: DataProperty = { type: 'object', properties: { city: line, zip: line } };

  // Each row gives a title, the layout, extra options and the expected text. In the
  // finished-document row the middle screen drops out, so index 1 of the remaining two is 'c'. In
  // the last row `zip` comes first because the layout places it, and `city` follows as an orphan.
  test.each<[string, UiNode[], Partial<SchemaRenderOptions>, string]>([
    ['an index past the end', three, { screenIndex: 7 }, 'c'],
    ['a negative index', three, { screenIndex: -1 }, 'a'],
    ['a layout without screens', [text('a'), text('b')], {}, 'ab'],
    [
      'a finished document, which is skipped',
      [page(text('a')), page(field('Identity')), page(text('c'))],
      { documents, screenIndex: 1 },
      'c',
    ],
    ['nothing but finished documents', [page(field('Identity'))], { documents }, '[Identity]'],
    [
      'a finished document beside a question',
      [page(field('Identity'), field('city')), page(text('b'))],
      { documents, properties: { city: line } },
      '[Identity][city]',
    ],
    [
      'an empty screen, and a hidden field that stays placed',
      [page(hidden), page(text('b'))],
      { properties: { city: line } },
      'b',
    ],
    ['an orphan', [page(text('a'))], { properties: { city: line } }, 'a[city]'],
    [
      'hidden orphans',
      [{ ...page(text('a')), props: { hideOrphans: true } }],
      { properties: { city: line } },
      'a',
    ],
    [
      'a condition that holds',
      [page(text('a'), ifIncome)],
      { values: { source: 'income' } },
      'aincome',
    ],
    ['a condition that fails', [page(text('a'), ifIncome)], { values: { source: 'assets' } }, 'a'],
    ['a box that nobody has touched', [page(untilTicked)], {}, 'tick'],
    [
      'the label of a field that is not asked',
      [page(text('a'), { ...text('b'), dependsOnFields: ['city'] })],
      {},
      'a',
    ],
    [
      'the parts of an object',
      [page({ ...field('home'), uiSchema: { 'ui:layout': [field('zip')] } })],
      { properties: { home } },
      '[home.zip][home.city]',
    ],
  ])('with %s', (_, layout, rest, expected) => expect(drawn(layout, rest)).toBe(expected));

  test('is also known outside a screen, and there is none in an empty layout', () => {
    // The index reported is the place in the layout; it equals the requested one here because no
    // screen is dropped.
    expect(getActiveScreen(optionsFor(three, { screenIndex: 1 }))?.index).toBe(1);
    expect(getActiveScreen(optionsFor([]))).toBeUndefined();
  });
});

describe('answers', () => {
  // Each row gives a rule, an answer and the first error expected, undefined meaning none. The
  // rows with false and with 0 guard against taking falsy answers for missing ones. `allowCustom`
  // lets 'b' through although it is not among the choices, and the required document passes
  // without an answer.
  test.each<[DataProperty, unknown, string | undefined]>([
    [line, '', 'required'],
    [line, 3, 'type'],
    [{ type: 'boolean' }, false, undefined],
    [{ type: 'boolean', const: true }, false, 'const'],
    [{ oneOf: [{ const: 'a' }] }, 'b', 'enum'],
    [{ type: 'integer', minimum: 0 }, 0, undefined],
    [{ type: 'integer' }, 1.5, 'type'],
    [{ type: 'number', maximum: 100 }, 101, 'maximum'],
    [{ format: 'date' }, '1990-02-31', 'date'],
    [{ format: 'date', maxDate: '2000-01-01' }, '2000-01-02', 'maxDate'],
    [{ format: 'phone' }, '+12', 'phone'],
    [{ pattern: '^\\d{5}$' }, '1234', 'pattern'],
    [{ type: 'array', items: { enum: ['a'] } }, ['b'], 'enum'],
    [
      { type: 'array', allowCustom: true, items: { type: 'string', enum: ['a'] } },
      ['b'],
      undefined,
    ],
    [{ type: 'document' }, undefined, undefined],
  ])('%j given %j: %s', (property, value, error) => {
    // The property is always required; otherwise the blank text in the first row would simply be
    // accepted.
    const schema = { properties: { it: property }, required: ['it'] };
    expect(validateAnswers(schema, { it: value })[0]?.error).toBe(error);
  });

  test('name the part of a list entry that is missing', () => {
    const items: DataProperty = { type: 'object', properties: { name: line }, required: ['name'] };
    // Only entry 0 receives a name, so the error must point at index 1. It also shows that writing
    // to one entry leaves its neighbour in place.
    const answers = setAnswer({ people: [{}, {}] }, 'people.0.name', 'Sam');
    expect(validateAnswers({ properties: { people: { type: 'array', items } } }, answers)).toEqual([
      { field: 'people.1.name', error: 'required' },
    ]);
  });

  test('are sent trimmed, without what is no longer asked', () => {
    // `employer` is asked only when the job is 'employed'. The answer ' retired ' fails that, so
    // 'Acme' is dropped, while `other` goes because the schema does not know it.
    const properties = {
      job: line,
      employer: { dependsOn: [{ job: [{ hasValue: 'employed' }] }] },
    };
    expect(cleanAnswers({ properties }, { job: ' retired ', employer: 'Acme', other: 1 })).toEqual({
      job: 'retired',
    });
  });

  // The third pattern allows dashes but no blanks: '123 45 6789' has to lose its blanks, while
  // '123-45-6789' fits as typed and keeps its dashes. In the last row even '1234' is too short, so
  // the text goes out unchanged for validation to judge.
  test.each([
    ['^\\d{8}[A-Z]$', '12.345.678-z', '12345678Z'],
    ['^[A-Z]{1,2}\\d{1,2} \\d[A-Z]{2}$', 'ec1 4ab', 'EC1 4AB'],
    ['^\\d{3}-?\\d{2}-?\\d{4}$', '123 45 6789', '123456789'],
    ['^\\d{3}-?\\d{2}-?\\d{4}$', '123-45-6789', '123-45-6789'],
    ['^\\d{5}$', '12 34', '12 34'],
  ])('for the pattern %s, "%s" is sent as "%s"', (pattern, typed, sent) =>
    expect(cleanAnswers({ properties: { it: { pattern } } }, { it: typed })).toEqual({ it: sent }),
  );

  test('cannot reach a prototype by their path', () => {
    setAnswer({}, '__proto__.isAdmin', true);
    // A fresh object would show the property if the write had reached the shared prototype.
    expect({}).not.toHaveProperty('isAdmin');
  });
});

// Only the presence of a problem is compared, not its wording. A missing layout is acceptable as
// long as there are properties to ask for; with neither, the step is a problem. The casts admit
// malformed values that the types would forbid.
test.each<[string, unknown, DataProperties, boolean]>([
  ['a sound step', [page(field('city'))], { city: line }, false],
  ['a step without a layout', undefined, { city: line }, false],
  ['an unknown node', [page({ type: 'video' })], {}, true],
  [
    'an unknown input',
    [page({ ...field('city'), props: { 'ui:component': 'map' } })],
    { city: line },
    true,
  ],
  ['an unknown type', undefined, { city: { type: 'file' as never } }, true],
  ['a pattern that is none', undefined, { city: { pattern: '(' } }, true],
  ['a layout that is no list', { screens: 1 }, { city: line }, true],
  ['a node that is none', [page(null as never)], {}, true],
  ['nothing at all', undefined, {}, true],
])('a problem is looked for in %s', (_, layout, properties, hasProblem) => {
  const uiSchema = { 'ui:layout': layout } as UiSchema;
  expect(findSchemaProblem(uiSchema, properties, Components) !== undefined).toBe(hasProblem);
});

test('variables are filled in, and amounts left alone', () => {
  // A known variable keeps the type of its value, so '$size' becomes the number 6. An unknown '%'
  // name becomes empty text, while '$100' must survive as an amount.
  const values = ['$size', '%name', '%absent', '$100'];
  expect(injectValuesToSchema({ values }, { $size: 6, '%name': 'Spain' })).toEqual({
    values: [6, 'Spain', '', '$100'],
  });
});
