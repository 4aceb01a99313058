import { type InitialState, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configure, getConfig, render, waitFor } from '@testing-library/react';
import '../src/shell/startup/request';
import { appReady } from '@frontend/app-core';
import { accountProfileLoadedSelector } from '@frontend/monorepo-user-account-legacy';
import type { ComponentType, ReactNode } from 'react';
import { getCurrentRoute, navigationRef } from '../src/base/navigation/navigationRef';
import type { RootParamList } from '../src/base/navigation/routes';
import { queryClient } from '../src/base/queryClient';
import { FeatureStack } from '../src/base/router/FeatureStack';
import { persistor, store } from '../src/base/store/store';
import { AppProviders } from '../src/shell/providers/AppProviders';

import { FeatureStartups } from '../src/shell/router/FeatureStartups';
import { HomeTabs } from '../src/shell/router/HomeTabs';
import { nameRouteBy } from './describePage';
import { endVisit, signIn } from './signIn';

nameRouteBy(getCurrentRoute);

// The test page never finishes loading a font.
jest.mock('expo-font', () => ({
  ...jest.requireActual('expo-font'),
  useFonts: () => [true, null],
}));

// A button learns that it is enabled in an effect, which runs after the page has changed. A test
// that pressed as soon as it found the change would now and then be quicker than any finger.
const { asyncWrapper } = getConfig();
const scheduler = jest.requireActual('scheduler');
configure({
  async asyncWrapper(wait) {
    const found = await asyncWrapper(wait);
    await new Promise<void>((afterEffects) =>
      scheduler.unstable_scheduleCallback(scheduler.unstable_NormalPriority, () => afterEffects()),
    );
    return found;
  },
});

// A session's token is written a second after the sign-in, and the page may be gone by then.
afterAll(async () => {
  persistor.pause();
  await persistor.flush();
});

/** Comes after the sign-in, and with it whatever is offered only to some customers. */
export const profileLoaded = () =>
  waitFor(() => expect(accountProfileLoadedSelector(store.getState())).toBe(true));

interface RenderOptions {
  /** The demo customer who is signed in; without one, nobody is. */
  customer?: string;
  /** Other routes of the stack, which the screen may lead to. */
  routes?: Record<string, ComponentType>;
  params?: object;
}

const Stack = createNativeStackNavigator();

async function startVisit(customer: string | undefined): Promise<void> {
  // The backend's answers come when they come, also between two steps of a test: no `act` holds them.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await endVisit();
  queryClient.clear();
  if (customer) await signIn(customer);
}

async function renderVisit(customer: string | undefined, stack: ReactNode, state?: InitialState) {
  await startVisit(customer);
  const view = render(
    <AppProviders>
      <NavigationContainer initialState={state} ref={navigationRef}>
        {stack}
      </NavigationContainer>
    </AppProviders>,
  );
  await waitFor(() => expect(navigationRef.current?.isReady()).toBe(true));
  return { ...view, store };
}

/**
 * Renders a component as the first of a stack of its own, inside the app's providers, with the real
 * store and query cache. The test file calls `runSandbox()` for the backend.
 */
export const renderApp = (
  Screen: ComponentType,
  { customer, routes, params }: RenderOptions = {},
) =>
  renderVisit(
    customer,
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Screen" component={Screen} initialParams={params} />
      {Object.entries(routes ?? {}).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>,
  );

const Blank = () => null;

/**
 * Opens a route in the app's own navigators, without the start-up prompts. Only the features that
 * the test gets to are loaded: unless it asks for the tabs, a blank screen stands for them.
 */
export function renderRoute<Name extends keyof RootParamList>(
  name: Name,
  { customer, params }: { customer?: string; params?: RootParamList[Name] } = {},
) {
  const isTabs = name === 'HomeTabs';
  return renderVisit(
    customer,
    <FeatureStack homeTabs={isTabs ? HomeTabs : Blank} initialRouteName="HomeTabs" name="root" />,
    { routes: [...(isTabs ? [] : [{ name: 'HomeTabs' }]), { name, params }] },
  );
}

/** Opens the app anew, on blank tabs, with what it tells by itself at its start. */
export async function relaunch(customer: string) {
  const view = await renderVisit(
    customer,
    <>
      <FeatureStack homeTabs={Blank} initialRouteName="HomeTabs" name="root" />
      <FeatureStartups />
    </>,
  );
  store.dispatch(appReady());
  return view;
}
