import { appReady, setQuote } from '@frontend/app-core';
import { act, waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { signIn } from '../../../testing/signIn';
import { queryClient } from '../../base/queryClient';
import { RouterStartupEffects } from './RouterStartupEffects';

runSandbox();

test('the customer’s data is fetched ahead once, and only after the sign-in', async () => {
  const requests = jest.spyOn(globalThis, 'fetch');
  const count = (path: string) =>
    requests.mock.calls.filter(([url]) => String(url).includes(path)).length;
  const counts = () => ['/portfolio/detail', '/portfolio/summary', '/instant/pay'].map(count);
  const settle = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));

  const { store } = await renderApp(RouterStartupEffects);
  act(() => void store.dispatch(appReady()));
  await settle();
  expect(counts()).toEqual([0, 0, 0]);

  await act(() => signIn());
  await waitFor(() => expect(counts()).toEqual([1, 1, 1]));
  await settle();

  // Only the trade screens' balances follow the currency.
  act(() => void store.dispatch(setQuote('EUR')));
  await settle();
  expect(counts()).toEqual([2, 1, 1]);
});
