import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';

const sandbox = runSandbox();
afterEach(() => sandbox.reset());

test.each([20, -20])('a card can be typed in by a clock that is %i minutes fast', async (fast) => {
  await sandbox.advanceClock(-fast * 60_000);
  await renderRoute('AddCardPciVault', { customer: 'dutch' });
  await screen.findByTitle('Card details');
});

test('a billing address in another country is chosen, saved and shown', async () => {
  await renderRoute('AddCardPciVault', { customer: 'dutch' });
  const open = async (field: string) =>
    fireEvent.click((await screen.findAllByLabelText(field))[0] as HTMLElement);
  await open('Billing address');
  const type = async (label: string, value: string) =>
    fireEvent.change(await screen.findByLabelText(label), { target: { value } });
  await type('Street and number', 'Markt 1');
  await type('City', 'Leipzig');
  await open('Country');
  fireEvent.change(await screen.findByPlaceholderText('Search countries'), {
    target: { value: 'germ' },
  });
  fireEvent.click(await screen.findByText('Germany'));
  await waitFor(() => expect(screen.queryByPlaceholderText('Search countries')).toBeNull());
  await type('Postal code', '0410');
  fireEvent.click(screen.getByText('Save address'));
  await screen.findByText(/isn’t a postal code/);
  await type('Postal code', ' 04109 ');
  fireEvent.click(screen.getByText('Save address'));
  await screen.findByDisplayValue(/Leipzig, 04109$/);
});
