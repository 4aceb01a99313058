/*
 * Renders the code screen with a login that rejects, and checks which message the customer then
 * reads. A WrongCodeError has to blame the code, while a plain network error has to say that the
 * code could not be checked.
 */
import { WrongCodeError } from '@frontend/embedded-wallet';
import { fireEvent, screen } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { WalletCodeScreen } from './WalletCodeScreen';

test.each([
  [new WrongCodeError(), /That code isn’t right/],
  [new Error('Network request failed'), /We couldn’t check that code/],
])('%s is told as what it is', async (error, text) => {
  await renderApp(() => (
    <WalletCodeScreen
      body=""
      email="ana@vorlan.test"
      loginWithCode={() => Promise.reject(error)}
      onEntered={jest.fn()}
      sender={{ isPending: false, sendCode: async () => 'ana@vorlan.test' }}
    />
  ));
  // Nothing is pressed after this: filling the input is what starts the login.
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '123456' } });
  expect(await screen.findByText(text)).toBeTruthy();
});
