import { getLocalReports } from '@frontend/monitoring';
import { configure, fireEvent, render, screen, within } from '@testing-library/react-native';
import { DEMO_PASSWORD } from '../../sandbox/seeds/customers';
import App from '../../src';

configure({ asyncUtilTimeout: 60_000 });

const press = async (name: string, inside: string) =>
  fireEvent.press(await within(await screen.findByTestId(inside)).findByRole('button', { name }));

test('the app starts, signs a customer in and shows their portfolio', async () => {
  render(<App />);
  await press('Sign in', 'WelcomeScreen');
  fireEvent.changeText(await screen.findByLabelText('E-mail or username'), 'demo@vorlan.test');
  fireEvent.changeText(screen.getByLabelText('Password'), DEMO_PASSWORD);
  await press('Sign in', 'sign-in');
  await screen.findByTestId('HomeScreen');

  fireEvent.press(screen.getByRole('tab', { name: 'Portfolio' }));
  expect(await screen.findByTestId('Holding-BTC')).toHaveTextContent(/\$[\d,]+\.\d\d/);
  expect(getLocalReports()).toEqual([]);
});
