/** @jest-environment node */
import { renderString } from './renderString';

const plain = (template: string, variables = {}) =>
  renderString(template, variables, {}, { autoescape: false });

const variables = {
  countryCode: 'BE',
  tier: 3,
  name: '',
  tabs: { value: ['crypto', 'stock'] },
  draft: { value: false },
};

test.each([
  ['No template at all', 'No template at all'],
  ['In {{ countryCode }}, tier {{tier}}', 'In BE, tier 3'],
  ['{{ missing }}{{ missing.member }}|', '|'],
  ['{{ tabs.value[1] }} {{ tabs["value"][0] | upper }}', 'stock CRYPTO'],
  ['{{ missing | default("there") }}', 'there'],
  [`{{ "a \\"quoted\\" }} text" }}`, 'a "quoted" }} text'],
  ['{{draft.value==false and "crypto" in tabs.value}}', 'true'],
  ['{{ "bundle" in tabs.value or tier > 3 }}', 'false'],
  ['{{ not (countryCode in ["BE", "NL"]) }}', 'false'],
  ['{{ tier not in [1, 2] and tier >= 3 and tier != 4 }}', 'true'],
  ['{{ "three" < tier }}', 'false'],
  ['{{ "yes" if name else "no" }}', 'no'],
  ['{% if tier == 1 %}one{% elif tier == 3 %}three{% else %}other{% endif %}!', 'three!'],
  ['{% if name %}{% if tier %}a{% endif %}{% else %}{% if tier %}b{% endif %}{% endif %}', 'b'],
])('renders %s', (template, expected) => {
  expect(plain(template, variables)).toBe(expected);
});

test.each([
  '{{ constructor }}',
  '{{ __proto__ }}',
  '{{ tabs.constructor.name }}',
  '{{ tabs["__proto__"].toString }}',
  '{{ countryCode.constructor }}',
  '{{ tabs.value.map }}',
])('reads nothing beyond the own members of the variables: %s', (template) => {
  expect(plain(template, variables)).toBe('');
});

test.each([
  '{{ tabs.constructor.constructor("return 1")() }}',
  '{{ tier = 4 }}',
  '{{ tier | constructor }}',
  '{{ tabs }}',
  '{{ tier',
  '{{ "open }}',
  '{{ }}',
  '{% if tier %}open',
  '{% if tier %}{% else %}a{% else %}b{% endif %}',
  '{% endif %}',
  '{% %}',
])('refuses what it cannot render: %s', (template) => {
  expect(() => plain(template, variables)).toThrow();
});

test('values are made safe for markup unless the caller shows plain text', () => {
  const value = { value: `<b title="x">&'` };
  expect(renderString('<i>{{ value }}</i>', value)).toBe(
    '<i>&lt;b title=&quot;x&quot;&gt;&amp;&#39;</i>',
  );
  expect(plain('{{ value }}', value)).toBe(value.value);
});
