/** @jest-environment node */
import { sanitizeWholeNumberInput, transliterateToASCII } from './inputRules';

test.each([
  ["  José  O'Brien-Smith ", 'Jose OBrienSmith'],
  ['A - B', 'A B'],
  ['ﬁ', 'fi'],
  ['ß', ''],
  ['Ana\t\nLee', 'Ana Lee'],
  ['Ana\u00a0Lee', 'Ana Lee'],
  ['李小龙', ''],
  [undefined, ''],
])('the name %j reads %j', (name, expected) => {
  expect(transliterateToASCII(name)).toBe(expected);
});

test.each([
  ['1,200', '1200'],
  ['007', '7'],
  ['000', ''],
  ['3.7', '37'],
  [12, ''],
  [undefined, ''],
])('the number %j reads %j', (value, expected) => {
  expect(sanitizeWholeNumberInput(value)).toBe(expected);
});
