/*
 * Takes one customer through the hook with the flag off, then on while signed out, then signed in.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { act, renderHook, waitFor } from '@testing-library/react';
import { setAccountSettings, useIsTarsel } from '..';
import { createTestAccount } from '../testAccount';

const settings = {
  account_id: 'AA11',
  analytics_cookie: 'hash',
  access_flags: { tfa_funds_add: false, tfa_funds_withdraw: false },
};

test('the entity is told by the location before the sign-in and by the domain after it', async () => {
  const { store, requests, signIn, wrapper } = createTestAccount({
    'GET /meta/geo': () => ({ result: { cc: 'DE' } }),
  });
  const { result, rerender } = renderHook(useIsTarsel, { wrapper });
  expect(result.current).toBe(false);
  // With the flag off the location query is disabled, so no request goes out.
  expect(requests).toEqual([]);

  setMockedFlags({ isTarselPostRemediation: true });
  rerender();
  await waitFor(() => expect(result.current).toBe(true));
  await signIn();
  // The location is still DE, but it no longer counts after the sign-in.
  await waitFor(() => expect(result.current).toBe(false));
  // Only the added domain_id turns the answer to true.
  const tarselSettings = { ...settings, domain_id: 'tarsel' };
  act(() => {
    store.dispatch(setAccountSettings(tarselSettings));
  });
  await waitFor(() => expect(result.current).toBe(true));
});
