import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { readPhoneNumber, useTypedPhoneNumber } from './phone';

test.each([
  ['(212) 555-0199', 'US', '+12125550199', 'US'],
  ['1 212 555 0199', 'US', '+12125550199', 'US'],
  ['07400 123456', 'GB', '+447400123456', 'GB'],
  ['0171 1234567', 'DE', '+491711234567', 'DE'],
  ['06 12 34 56 78', 'FR', '+33612345678', 'FR'],
  ['+49 171 1234567', 'US', '+491711234567', 'DE'],
  [' \u202a+49 171 1234567\u202c\n', 'US', '+491711234567', 'DE'],
  ['0049 171 1234567', 'FR', '+491711234567', 'DE'],
  ['011 49 171 1234567', 'US', '+491711234567', 'DE'],
  ['+1 212 555 0199', undefined, '+12125550199', 'US'],
])('"%s" typed in %s is %s', (typed, country, international, of) =>
  expect(readPhoneNumber(typed, country)).toMatchObject({ international, country: of }),
);

test.each([
  ['+2125550199', 'US'],
  ['212 555', 'US'],
  ['(212) 555-0199', undefined],
  ['call me', 'US'],
  ['', 'US'],
])('"%s" typed in %s is no number', (typed, country) =>
  expect(readPhoneNumber(typed, country)).toBeUndefined(),
);

test('a field keeps the text as it is typed, and writes a number that it is given', () => {
  const { result } = renderHook(() => {
    const [value, onChange] = useState('+442079460018');
    const field = useTypedPhoneNumber({ value, onChange, country: 'US', form: 'national' });
    return { value, ...field };
  });
  expect(result.current.text).toBe('020 7946 0018');
  act(() => result.current.onType('(212) 555'));
  expect(result.current).toMatchObject({ text: '(212) 555', value: '(212) 555' });
  act(() => result.current.onType('(212) 555-0199'));
  expect(result.current).toMatchObject({ text: '(212) 555-0199', value: '+12125550199' });
});
