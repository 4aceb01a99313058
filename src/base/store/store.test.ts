/*
 * Checks that a change reaches the device within the event of leaving the page.
 */
import { persistentStorage } from '@frontend/storage';
import { waitFor } from '@testing-library/react';
import { setBalancesVisible } from '../preferences/preferencesSlice';
import { store } from './store';

test('what the customer changed last is stored as they leave the page', async () => {
  // Until the stored state is restored, redux-persist writes no changes.
  await waitFor(() => expect(store.getState().app._persist.rehydrated).toBe(true));
  store.dispatch(setBalancesVisible(false));
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  // Read without an await, since the flush has to write synchronously.
  expect(persistentStorage.getString('persist:app')).toContain('"areBalancesVisible":"false"');
});
