import { fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { renderApp } from '../../../../testing/renderApp';
import { usePlaidLink } from './usePlaidLink';

jest.mock('@frontend/plaid', () => ({
  ...jest.requireActual('@frontend/plaid'),
  isPlaidLinkAvailable: false,
}));

const onCancel = jest.fn();

function LinkButton() {
  const { openPlaidLink } = usePlaidLink({ onCancel });
  return <Text onPress={() => void openPlaidLink()}>Link</Text>;
}

test('a build that can’t link banks says so, and ends what waits for the link', async () => {
  await renderApp(LinkButton);
  fireEvent.click(await screen.findByText('Link'));
  await screen.findByText(/can’t link a bank/);
  expect(onCancel).toHaveBeenCalledTimes(1);
});
