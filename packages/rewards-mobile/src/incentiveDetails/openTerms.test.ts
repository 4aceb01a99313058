/*
 * Checks that openTerms keeps the path of an address on the public web host, opens /legal for one
 * on another host, and adds utm_source=app to both.
 */
import { PUBLIC_WEB_HOST } from '@frontend/linking';
import { waitFor } from '@testing-library/react';
import { openTerms } from './TermsAndConditions';

test.each([
  [`${PUBLIC_WEB_HOST}/offer`, '/offer'],
  ['https://partner.example/terms', '/legal'],
])('the terms at %s open %s', async (address, page) => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  openTerms(address);
  // openTerms isn't awaited, so the test waits for the window call before it reads the address.
  await waitFor(() => expect(open).toHaveBeenCalled());
  expect(open.mock.calls.at(-1)?.[0]).toBe(`${PUBLIC_WEB_HOST}${page}?utm_source=app`);
  open.mockRestore();
});
