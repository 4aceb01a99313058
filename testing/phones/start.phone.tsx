import { getLocalReports } from '@frontend/monitoring';
import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import CookieManager from '@preeternal/react-native-cookie-manager';
import {
  configure,
  fireEvent,
  render,
  screen,
  waitFor,
  within,
} from '@testing-library/react-native';
import { getBadgeCountAsync } from 'expo-notifications';
import { DEMO_PASSWORD } from '../../sandbox/seeds/customers';
import App from '../../src';

configure({ asyncUtilTimeout: 60_000 });

const press = async (name: string, inside: string) =>
  fireEvent.press(await within(await screen.findByTestId(inside)).findByRole('button', { name }));

// Before the app starts, which goes on loading behind the later tests, and needs its session.
test('the session cookie can be removed', async () => {
  await sessionService.setSessionCookie('secret');
  await sessionService.setSessionCookie(null);
  expect(await sessionService.getSessionCookie()).toBeUndefined();
});

test('the app starts, signs a customer in and shows their portfolio', async () => {
  const { unmount } = render(<App />);
  // The app goes on by itself, on answers and timers that no step of the test sets off.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await press('Sign in', 'WelcomeScreen');
  fireEvent.changeText(await screen.findByLabelText('E-mail or username'), 'demo@vorlan.test');
  fireEvent.changeText(screen.getByLabelText('Password'), DEMO_PASSWORD);
  await press('Sign in', 'sign-in');
  await screen.findByTestId('HomeScreen');
  await waitFor(async () => expect(await getBadgeCountAsync()).toBe(0));

  fireEvent.press(screen.getByRole('tab', { name: 'Portfolio' }));
  expect(await screen.findByTestId('Holding-BTC')).toHaveTextContent(/\$[\d,]+\.\d\d/);

  // Android makes the screens anew for another size of text, and the scripts go on.
  unmount();
  render(<App />);
  await screen.findByTestId('HomeScreen');
  expect(getLocalReports()).toEqual([]);
  expect((await CookieManager.get(sessionService.vorlanUrl)).vorlan_device?.value).toHaveLength(43);
});

test('an uncaught error is reported, and still reaches the platform', () => {
  const error = new Error('Uncaught');
  expect(() => ErrorUtils.getGlobalHandler()(error, true)).toThrow(error);
  expect(getLocalReports().at(-1)).toMatchObject({
    level: 'fatal',
    exception: { values: [{ value: 'Uncaught' }] },
  });
});
