/*
 * Builds a real store with the auth and account modules and puts a fake `fetch` under it, so that
 * tests run the effects and request code for real. The two bare imports are there for their side
 * effects. A test passes its handlers, signs in through the returned `signIn`, dispatches, and
 * then looks at the state or at the recorded requests.
 */
import '@frontend/monorepo-auth-native-legacy/module';
import './userAccountModule';
import { createStore, moduleManager, VORLAN_IAPI_URL } from '@frontend/app-core';
import {
  authRehydratedSelector,
  type StateWithAuth,
  setAuthenticated,
  setCsrfAuthToken,
} from '@frontend/monorepo-auth-native-legacy';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { type StateWithUserAccount, userAccountRehydratedSelector } from '.';

/**
 * What is left out counts as status 200 and an empty result.
 */
interface Answer {
  status?: number;
  result?: unknown;
}

type Handler = (body: unknown) => Answer | Promise<Answer>;

/**
 * Both parts must be back from the device before a test may change the sign-in.
 */
const isRehydrated = (state: StateWithAuth & StateWithUserAccount) =>
  authRehydratedSelector(state) && userAccountRehydratedSelector(state);

/** A store of its own, and a backend that answers by method and route. */
export function createTestAccount(answers: Record<string, Handler>) {
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  // Has to come before `createStore`, so that the store is made with this test's query client.
  moduleManager.configure({ app: { queryClient }, userAccount: { tarselDomainIds: ['tarsel'] } });
  setZwebRequestConfig({ domain: VORLAN_IAPI_URL, getCsrfAuthToken: () => 'token' });
  const { store } = createStore();

  const requests: string[] = [];
  // The spy stays on the global `fetch` until the test file restores its mocks.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const { pathname } = new URL(String(input), VORLAN_IAPI_URL);
    // The query string is dropped: a request for /preferences with any keys is looked up as "GET
    // /preferences".
    const route = `${init?.method ?? 'GET'} ${pathname.replace('/api/internal', '')}`;
    requests.push(route);
    const body = typeof init?.body === 'string' ? JSON.parse(init.body) : undefined;
    // A route without a handler is answered with 404, which some tests rely on.
    const answer: Handler = answers[route] ?? (() => ({ status: 404 }));
    // A handler that throws makes `fetch` itself reject, as a lost connection does.
    const { status = 200, result = {} } = await answer(body);
    const errors = status === 200 ? [] : [{ type: `Failed with ${status}` }];
    return new Response(JSON.stringify({ result, errors }), { status });
  });

  return {
    store,
    requests,
    async signIn() {
      // What an earlier test left on the device comes back first, and must not stay.
      await waitFor(() => expect(isRehydrated(store.getState())).toBe(true));
      // Signing out first makes the sign-in a real change even if the restored state was already
      // signed in.
      act(() => {
        store.dispatch(setAuthenticated(false));
        store.dispatch(setAuthenticated(true));
        store.dispatch(setCsrfAuthToken('token'));
      });
    },
    signOut: () => store.dispatch(setAuthenticated(false)),
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </Provider>
    ),
  };
}
