/*
 * Drives the card and billing address screens through rendered routes against a sandbox, which is
 * reset after each test. The last test mounts a bare form around useAddCard instead, to see which
 * payment method the store ends up with.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { profileLoaded, renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { navigationRef } from '../../base/navigation';
import { store } from '../../base/store/store';
import {
  ptlPaymentMethodSelector,
  setPtlLastUsedPaymentMethod,
} from '../../trading/trade/ptlSlice';
import { useAddCard } from './addCard/useAddCard';

const sandbox = runSandbox();
afterEach(() => sandbox.reset());

// The sandbox clock moves the opposite way: for 20 it gets -1,200,000 ms, which leaves the device
// 20 minutes ahead of it.
test.each([20, -20])('a card can be typed in by a clock that is %i minutes fast', async (fast) => {
  await sandbox.advanceClock(-fast * 60_000);
  await renderRoute('AddCardPciVault', { customer: 'dutch' });
  await screen.findByTitle('Card details');
});

test('a billing address in another country is chosen, saved and shown', async () => {
  await renderRoute('AddCardPciVault', { customer: 'dutch' });
  // A label may match several elements, so the first one is pressed.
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
  // The search has to be gone before the test goes on with the address form.
  await waitFor(() => expect(screen.queryByPlaceholderText('Search countries')).toBeNull());
  // German postal codes have five digits, so these four are turned down and the address isn't
  // saved.
  await type('Postal code', '0410');
  fireEvent.click(screen.getByText('Save address'));
  await screen.findByText(/isn’t a postal code/);
  // The spaces have to be trimmed on saving, or the pattern below, which ends right after the
  // code, wouldn't match.
  await type('Postal code', ' 04109 ');
  fireEvent.click(screen.getByText('Save address'));
  await screen.findByDisplayValue(/Leipzig, 04109$/);
});

function Form() {
  const [isAdded, setIsAdded] = useState(false);
  const { add } = useAddCard({ onAdded: () => setIsAdded(true) });
  return <Text onPress={() => add('token')}>{isAdded ? 'Added' : 'Add'}</Text>;
}

test.each([
  ['is told pays next', { id: 'card' }, { type: 'creditCard', id: 'card' }],
  ['is told nowhere leaves no older method to pay in its place', {}, undefined],
])('a new card whose id %s', async (_, result, paysNext) => {
  await sandbox.fault({ route: 'POST /deposits/credit-card', body: { result, errors: [] } });
  // With the list of methods failing, the id of the new card can come only from the answer to the
  // POST.
  await sandbox.fault({ route: 'GET /instant/pay', status: 500 });
  await renderApp(() => null, { customer: 'dutch', routes: { Form } });
  await profileLoaded();
  act(() => {
    // Set before Form mounts, so the hook takes the bank for the older method. If the answer tells
    // no id, the bank is still the last used one at the end, and undefined is chosen instead of
    // it.
    store.dispatch(setPtlLastUsedPaymentMethod({ type: 'achPlaid', id: 'bank' }));
    navigationRef.current?.navigate('Form' as never);
  });
  fireEvent.click(await screen.findByText('Add'));
  await screen.findByText('Added');
  expect(ptlPaymentMethodSelector(store.getState())).toEqual(paysNext);
});
