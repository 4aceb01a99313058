/*
 * Tests the form's helpers as plain functions, and renders only `Group` and the phone input. The
 * tables give an input and its expected result, so a new case is mostly a new row. The phone tests
 * run against bare inputs supplied through the context, with a small parent that holds the value
 * as a form would.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { getUserFullName, sanitizeAddressName, truncateEmail } from '../../../../core/utils';
import { type OneFundingInternal, OneFundingInternalContext } from '../../../context';
import { sequenceStateUtils } from './fieldSequence';
import { fitTag } from './fitTag';
import { Group } from './Group';
import { PhoneInputWithCountryCode } from './PhoneInputWithCountryCode';
import {
  findFieldIssue,
  getFieldPreviewValue,
  getKeyboardTypeFromBackendValidationInfo,
  getOptionLabel,
  getValuesToSend,
  type UiFormField,
} from './uiFormFields';

const ROUTING: UiFormField = {
  fieldName: 'routing',
  backendValidationInfo: { type: 'digits', min_length: 9, max_length: 9 },
};

test('values are sent without the blanks in which they were printed', () => {
  const fields: UiFormField[] = [
    ROUTING,
    { fieldName: 'iban' },
    { fieldName: 'address', fieldType: 'cryptoAddress' },
    { fieldName: 'bank', defaultValue: 'First Bank' },
    { fieldName: 'memo' },
    { fieldName: 'hint', isUiOnly: true },
  ];
  // The dash and the blank go because each follows a digit. `bank` is untouched and takes its
  // default, `memo` has neither value nor default and drops out, and `hint` is left out although
  // it was typed.
  const typed = { routing: '123-456 780', iban: 'de02 1203', address: ' bc1q abc\n', hint: 'x' };
  expect(getValuesToSend(fields, typed)).toEqual({
    routing: '123456780',
    iban: 'DE021203',
    address: 'bc1qabc',
    bank: 'First Bank',
  });
});

// "-12345678" has nine characters, so the length alone would let it pass; the check for digits has
// to come first.
test.each([
  ['', { code: 'too_small', minimum: 1 }],
  ['-12345678', { code: 'custom' }],
  ['1234', { code: 'too_small', minimum: 9 }],
  ['1234567890', { code: 'too_big', maximum: 9 }],
  ['123456780', undefined],
])('a routing number "%s"', (value, issue) => {
  expect(findFieldIssue(ROUTING, value)).toEqual(issue);
});

test.each([
  ['+12125550199', undefined],
  ['212 555', { code: 'custom' }],
])('a phone number "%s"', (value, issue) => {
  expect(findFieldIssue({ fieldName: 'phone', fieldType: 'phone' }, value)).toEqual(issue);
});

test('a pattern that can’t be read here refuses nothing', () => {
  const field = { fieldName: 'account', backendValidationInfo: { type: 'string-regex' } };
  // "ab" breaks the first pattern by its small letters. JavaScript can't compile the second, which
  // opens with `(?i)`, so `fits` catches the error and lets the value through.
  const judge = (regex: string) =>
    findFieldIssue(
      { ...field, backendValidationInfo: { ...field.backendValidationInfo, regex } },
      'ab',
    );
  expect(['^[A-Z]+$', '(?i)^[A-Z]+$'].map((regex) => judge(regex)?.code)).toEqual([
    'invalid_format',
    undefined,
  ]);
});

// Only the exact pattern `^[0-9]+$` brings up the number keyboard; one with `{6}` also allows
// nothing but digits, yet isn't recognised.
test.each([
  [{ type: 'digits' }, 'decimal'],
  [{ type: 'string-regex', regex: '^[0-9]+$' }, 'decimal'],
  [{ type: 'string-regex', regex: '^[0-9]{6}$' }, 'text'],
  [undefined, 'text'],
])('the keyboard for %j is %s', (info, keyboard) => {
  expect(getKeyboardTypeFromBackendValidationInfo(info)).toBe(keyboard);
});

test('a choice is previewed by its label, or else as it is', () => {
  const options = [{ value: 'savings', label: 'Savings' }];
  const field = { fieldName: 'type', backendValidationInfo: { type: 'select', options } };
  const preview = (more: Partial<UiFormField>) =>
    getFieldPreviewValue({ ...field, ...more }, getOptionLabel);
  // "other" is missing from the options, so the lookup finds no label and the raw value shows.
  expect(preview({ defaultValue: 'savings' })).toBe('Savings');
  expect(preview({ defaultValue: 'other' })).toBe('other');
  expect(preview({ defaultValue: 'savings', isUiOnly: true })).toBeUndefined();
});

// The code's tag 4242 goes when its address goes and comes back with it, while a typed 17 stays
// beside either address.
test.each([
  ['4242', 'another', ''],
  ['', 'the code’s', '4242'],
  ['17', 'another', '17'],
  ['17', 'the code’s', '17'],
  ['', 'another', ''],
])('the tag %j beside %s address becomes %j', (tag, address, expected) =>
  expect(fitTag(tag, address, { address: 'the code’s', tag: '4242' })).toBe(expected),
);

test('a sequence ends at both ends, and at an empty step', () => {
  const { getInitial, getNext, getPrev } = sequenceStateUtils;
  // The 0 is falsy, so the third step counts as no step and the walk ends after 2.
  const first = getInitial([1, 2, 0]);
  expect(getPrev(first)).toBeUndefined();
  expect(getPrev(getNext(first))).toEqual(first);
  expect(getNext(getNext(first))).toBeUndefined();
  // 9 isn't in the list, so `indexOf` gives -1, and one step on from there is index 0, the first
  // step.
  expect(getNext({ ...first, current: 9 })).toEqual(first);
});

/**
 * Draws "none" where no position was passed, so the text shows which elements the group has
 * touched.
 */
const Member = ({ position = 'none' }: { position?: string }) => `[${position}]`;
/**
 * Draws just as `Member` does but is another component, so `allowedComponents` leaves it out.
 */
const Other = (props: { position?: string }) => Member(props);

test('a group places its members and passes over the rest', () => {
  // `Other` always stands first; if it were counted, a lone member would come out as "bottom"
  // instead of "single".
  const draw = (count: number, enabled = true) =>
    render(
      <Group allowedComponents={[Member]} enabled={enabled}>
        <Other />
        {['a', 'b', 'c'].slice(0, count).map((key) => (
          <Member key={key} />
        ))}
      </Group>,
    ).container.textContent;
  expect(draw(1)).toBe('[none][single]');
  expect(draw(3)).toBe('[none][top][middle][bottom]');
  expect(draw(1, false)).toBe('[none][none]');
});

test('names and e-mail addresses', () => {
  // A name of one or two dots gets a blank in front; three dots are left alone.
  expect(['.', '..', '...'].map(sanitizeAddressName)).toEqual([' .', ' ..', '...']);
  const name = { first_name: 'Ada', middle_name: 'King', last_name: 'Byron' };
  expect(getUserFullName(name, { includeMiddleName: false })).toBe('Ada Byron');
  expect(['123456789@a', '1234567890@a@b', 'no sign anywhere'].map(truncateEmail)).toEqual([
    '123456789@a',
    '123456...890@a@b',
    'no sign anywhere',
  ]);
});

interface ControlProps {
  value: string;
  onChange: (value: string) => void;
}

/**
 * The label is what `getByLabelText` finds. As the dropdown is an input here too, a country is
 * chosen by entering its id.
 */
const control = (name: string) => (props: ControlProps) => (
  <input
    aria-label={name}
    onChange={({ target }) => props.onChange(target.value)}
    value={props.value}
  />
);

const components = {
  DropdownInput: control('Country'),
  TextInput: control('Phone'),
  Layout: ({ children }: { children?: ReactNode }) => children,
};

/**
 * `output` has the implicit role "status", through which the test reads the whole number.
 */
function PhoneField({ first }: { first: string }) {
  const [value, setValue] = useState(first);
  return (
    <OneFundingInternalContext value={{ components } as unknown as OneFundingInternal}>
      <PhoneInputWithCountryCode onChange={(next = '') => setValue(next)} value={value} />
      <output>{value}</output>
    </OneFundingInternalContext>
  );
}

// The three rows start with a full number, with a code alone, and with nothing, where the typed
// number has to bring its own code.
test.each([
  ['+5511912345678', undefined],
  ['+55', '11 91234-5678'],
  ['', '+55 11 91234-5678'],
])('after "%s" and "%s", a look at another country leaves the number as it is', (first, typed) => {
  render(<PhoneField first={first} />);
  const enter = (name: string, value: string) => {
    fireEvent.change(screen.getByLabelText(name), { target: { value } });
    return screen.getByRole('status').textContent;
  };
  // React reports no change when an input is set to the value it already has. The empty field
  // starts at US, so the typed "+55" must have moved it to BR before US is entered below.
  if (typed) enter('Phone', typed);
  // Only the code is checked here, since Brazilian digits needn't make a valid American number.
  // What matters is that they all return with BR.
  expect(enter('Country', 'US')).toMatch(/^\+1/);
  expect(enter('Country', 'BR')).toBe('+5511912345678');
});
