import '@frontend/monorepo-auth-native-legacy/module';
import { createStore, droplet$, moduleManager } from '@frontend/app-core';
import { setAuthenticated, setCsrfAuthToken } from '@frontend/monorepo-auth-native-legacy';
import { flags$, getNumberFlag } from '@frontend/monorepo-feature-flags-legacy';
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';
import { QueryClient } from '@tanstack/react-query';
import { createAuthenticatedZwebQueryObservable, featureFlags$, getFeatureFlag$ } from '.';

jest.useFakeTimers();
const settle = () => jest.advanceTimersByTimeAsync(10);

const featureFlags = defineFlags({ observedLimit: 3 });

declare global {
  interface DeclaredFlags extends FlagsOf<typeof featureFlags> {}
}

const queryClient = new QueryClient();
moduleManager.defineModule('test', () => ({ featureFlags }));
moduleManager.configure({ app: { queryClient } });
const { store } = createStore();

test("a signed-in query follows what its options read, and keeps nothing of the last customer's", async () => {
  const quote$ = droplet$('USD');
  let customer = '';
  const asked: string[] = [];
  const data$ = createAuthenticatedZwebQueryObservable(() => {
    const field = `${customer} ${quote$.get()}`;
    return { queryKey: [field], queryFn: async () => ({ [field]: asked.push(field) }) };
  }, 'merge');
  const signIn = (name: string) => {
    customer = name;
    store.dispatch(setAuthenticated(true));
    store.dispatch(setCsrfAuthToken('csrf'));
    return settle();
  };
  data$.subscribe(() => {});
  await settle();
  expect([data$.get(), asked]).toEqual([undefined, []]);

  await signIn('first');
  expect(data$.get()).toEqual({ 'first USD': 1 });
  quote$.set('EUR');
  await settle();
  expect(data$.get()).toEqual({ 'first EUR': 2 });

  store.dispatch(setAuthenticated(false));
  expect(data$.get()).toBeUndefined();
  await queryClient.invalidateQueries();
  await signIn('second');
  expect(data$.get()).toEqual({ 'second EUR': 3 });
});

test('flags follow the flag service, whether or not anybody listens', () => {
  const changes: boolean[] = [];
  featureFlags$('unifiedEquitiesHoldex').subscribe((value) => changes.push(value));
  const limit$ = getFeatureFlag$('observedLimit', getNumberFlag);
  expect(limit$.get()).toBe(3);

  flags$.observedLimit?.set({ value: 5 });
  flags$.unifiedEquitiesHoldex?.set({ value: true });
  expect([limit$.get(), changes]).toEqual([5, [true]]);
});
