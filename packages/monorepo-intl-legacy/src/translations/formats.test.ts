/** @jest-environment node */
import { formats } from './formats';

test.each([
  ['apple', 'en-US', {}, 'an apple'],
  ['Yield', undefined, undefined, 'an Yield'],
  ['banana', 'en', {}, 'a banana'],
  ['Apfel', 'de', {}, 'Apfel'],
  ['Apfel', 'de-DE', { yes: ' ein ', no: 'x' }, 'ein Apfel'],
])('"%s" in %s with %j gets its article', (word, language, options, text) => {
  expect(formats.startsWithVowel(word, language, options)).toBe(text);
});

test('capitalize lowers the rest of the text', () => {
  expect(formats.capitalize('hELLO')).toBe('Hello');
});
