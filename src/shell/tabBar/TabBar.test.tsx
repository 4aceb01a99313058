/*
 * Renders the tab bar inside a real bottom tab navigator and checks both of its forms, which a
 * feature flag chooses between. The tests of whole bars go through renderTabs, whose extra routes
 * decide where a press can lead, and read the outcome from the screen. The last two tests call the
 * style functions directly with plain numbers, so they need no keyboard or animation.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { TabActions, useRoute } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { navigationRef } from '../../base/navigation/navigationRef';
import { TabBarPlaceHolder } from '../../components/TabBar/TabBarPlaceHolder';
import { getContainerStyle, getCrossFadeStyle } from './revamped/orvaxInputStyles';
import { TabBar } from './TabBar';

runSandbox();

const Tab = createBottomTabNavigator();
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={(props) => <TabBar {...props} />}>
    <Tab.Screen name="Home" component={TabBarPlaceHolder} />
  </Tab.Navigator>
);
/**
 * Prints the params a route received, so a test can read what the navigation passed on. Without
 * params it renders nothing.
 */
const Params = () => <>{JSON.stringify(useRoute().params)}</>;

const renderTabs = (isRedesigned: boolean, routes = {}) => {
  // The flags must be set before rendering, because the bar picks its form as it renders.
  setMockedFlags({ agenticUIRedesignEnabled: isRedesigned, tabBarTradeButton: false });
  return renderApp(Tabs, { routes });
};
const placeHolderHeight = () => screen.getByTestId('TabBarPlaceHolder').style.height;

test('without the assistant, the redesigned bar offers no field for it', async () => {
  await renderTabs(true);
  expect(screen.getAllByRole('tab')).toHaveLength(1);
  expect(screen.getByRole('button', { name: 'Trade' })).toBeTruthy();
  // The trade button lies over the row as a sibling of the tab list, so the list itself must hold
  // no button.
  expect(within(screen.getByRole('tablist')).queryByRole('button')).toBeNull();
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(placeHolderHeight()).toBe('138px');
});

test('the legacy bar has its buttons, and room is left for them', async () => {
  await renderTabs(false, { SignInRouter: () => 'Signing in' });
  expect(placeHolderHeight()).toBe('130px');
  // The buttons come from a module that loads once the app is idle, so the test has to wait for
  // them.
  fireEvent.click(await screen.findByRole('button', { name: 'Sell' }));
  await screen.findByText('Signing in');
});

test('with the assistant there, the redesigned bar hands it the message', async () => {
  // Registering the route is what makes the field appear. The first test leaves it out and finds
  // no textbox.
  await renderTabs(true, { Orvax: Params });
  fireEvent.change(screen.getByRole('textbox'), { target: { value: ' What is staking? ' } });
  fireEvent.click(screen.getByRole('button', { name: 'Send' }));
  await screen.findByText('{"message":"What is staking?"}');
});

test('a tab opens without the link that once led into it', async () => {
  await renderApp(() => (
    <Tab.Navigator tabBar={(props) => <TabBar {...props} />}>
      <Tab.Screen name="Home" component={TabBarPlaceHolder} />
      <Tab.Screen name="Explore" component={Params} />
    </Tab.Navigator>
  ));
  // Jumping with params does what a link into the tab would do: they stay on the route while other
  // tabs are open.
  act(() => navigationRef.current?.dispatch(TabActions.jumpTo('Explore', { tab: 'stock' })));
  await screen.findByText('{"tab":"stock"}');
  fireEvent.click(screen.getByRole('tab', { name: 'Home' }));
  fireEvent.click(screen.getByRole('tab', { name: 'Explore' }));
  // A press on a tab navigates by name alone, which must drop the old params.
  await waitFor(() => expect(screen.queryByText('{"tab":"stock"}')).toBeNull());
});

test.each([
  ['closed', { progress: 0, height: -300 }, 0, 0],
  ['half open', { progress: 0.5, height: -300 }, -120, 6],
  ['lower than the bar', { progress: 1, height: -40 }, 0, 12],
])('the input bar, with the keyboard %s', (_name, keyboard, offset, widening) => {
  // Half open, a keyboard of 300 with 60 below the bar gives 0.5 * (-300 + 60) = -120. One of 40
  // doesn't reach the bar, as -40 + 60 is above zero, so the bar stays where it is.
  const { transform, paddingHorizontal, marginHorizontal } = getContainerStyle(keyboard, 60);
  expect(transform[0]?.translateY).toBeCloseTo(offset);
  expect(paddingHorizontal).toBeCloseTo(widening);
  expect(marginHorizontal).toBeCloseTo(-widening);
});

test('halfway, the send button and its counterpart look alike', () => {
  // The scale runs from 0.8 to 1, so halfway it is 0.8 + 0.2 * 0.5 = 0.9.
  expect(getCrossFadeStyle(0.5)).toEqual({ opacity: 0.5, transform: [{ scale: 0.9 }] });
});
