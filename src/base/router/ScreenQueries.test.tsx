/*
 * Lets time pass over two tabs and a component outside them, and checks which queries are read
 * again. Each query logs its name when asked, and `take` empties that log, so every expectation
 * covers only what happened since the one before. The steps build on each other: the age of an
 * answer at one step follows from when an earlier step had it read.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render } from '@testing-library/react';
import { followOtherWindows } from '../platform';
import { ScreenQueries } from './ScreenQueries';

const MINUTE_MS = 60_000;

const asked: string[] = [];
const take = () => asked.splice(0).sort();

const useRead = (name: string, options = {}) =>
  useQuery({
    queryKey: [name],
    queryFn: () => {
      asked.push(name);
      return name;
    },
    staleTime: 5000,
    ...options,
  });

/**
 * One query for each rule: soon stale, stale after ten minutes, never stale, and switched off.
 */
function Portfolio() {
  useRead('balances');
  useRead('assets', { staleTime: 10 * MINUTE_MS });
  useRead('quote', { staleTime: 'static' });
  useRead('unwanted', { enabled: false });
  return null;
}

function History() {
  useRead('transactions');
  return null;
}

/**
 * Drawn outside `ScreenQueries`, so its query belongs to no screen and is left alone until it is
 * five minutes old.
 */
function Bell() {
  useRead('notices');
  return null;
}

const Tabs = createBottomTabNavigator();
const navigation = createNavigationContainerRef<{ Portfolio: undefined; History: undefined }>();

const open = (name: 'Portfolio' | 'History') => act(async () => navigation.navigate(name));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * The last millisecond lets the reread run, which `ScreenQueries` puts off with a timer of 0.
 */
async function leaveAppFor(ms: number) {
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    fireEvent(document, new Event('visibilitychange'));
    await wait(state === 'hidden' ? ms : 1);
  }
}

// The clock is faked together with the timers, so the ages of answers grow with `wait`.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a screen that is shown again, or for long, reads anew what is stale and in use there, once', async () => {
  followOtherWindows(jest.fn());
  render(
    <QueryClientProvider client={new QueryClient()}>
      <Bell />
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator screenLayout={({ children }) => <ScreenQueries>{children}</ScreenQueries>}>
          <Tabs.Screen component={Portfolio} name="Portfolio" />
          <Tabs.Screen component={History} name="History" />
        </Tabs.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  await wait(1);
  expect(take()).toEqual(['assets', 'balances', 'notices', 'quote']);
  // Balances are stale after 5 seconds, but a screen keeps its answers for 30, so 10 seconds away
  // ask for nothing.
  await leaveAppFor(10_000);
  expect(take()).toEqual([]);
  await leaveAppFor(MINUTE_MS);
  expect(take()).toEqual(['balances']);
  // Takes the balances past their `staleTime` of 5 seconds. The change elsewhere lifts only the 30
  // seconds' grace, and a query that isn't stale would still be left out.
  await wait(10_000);
  // Another tab of the browser has changed something.
  fireEvent(window, new StorageEvent('storage', { key: 'lastChange' }));
  await leaveAppFor(1000);
  expect(take()).toEqual(['balances']);

  await open('History');
  await wait(1);
  expect(take()).toEqual(['transactions']);
  // The queries of Portfolio carry another screen's id and wait until that tab is opened again.
  await leaveAppFor(MINUTE_MS);
  expect(take()).toEqual(['transactions']);
  await open('Portfolio');
  await wait(1);
  expect(take()).toEqual(['balances']);

  await leaveAppFor(60 * MINUTE_MS);
  expect(take()).toEqual(['assets', 'balances', 'notices']);

  // The screen stays shown now, so only the interval of five minutes can ask: four fall short and
  // the fifth completes it. The assets, good for ten, stay out.
  await wait(4 * MINUTE_MS);
  expect(take()).toEqual([]);
  await wait(MINUTE_MS);
  expect(take()).toEqual(['balances', 'notices']);
});
