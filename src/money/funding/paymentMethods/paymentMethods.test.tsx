/*
 * Checks which add button the footer picks, as a table over getAddButton alone, and the removal of
 * a card through the rendered page. The sandbox is shared by the tests and reset after each of
 * them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getAddButton } from './SettingsFooter';

const sandbox = runSandbox();
afterEach(() => sandbox.reset());

const card = (enabled: boolean) => ({
  creditCard: { method: 'creditCard', add_cards: { enabled } },
});
const BANK = { achPlaid: { method: 'achPlaid' } };
const SEPA = { sepaDirectDebitAdyen: { method: 'sepaDirectDebitAdyen' } };

test.each([
  [{ ...card(true), ...BANK }, 'US', 'any'],
  [{ ...card(true), ...BANK }, 'GB', 'card'],
  [{ ...card(true), ...SEPA }, 'DE', 'any'],
  [{ ...card(false), ...SEPA }, 'DE', undefined],
  [{ ...card(false), ...BANK }, 'US', 'bank'],
  [{ achPlaid: { method: 'achPlaid', disabled: true } }, 'US', undefined],
])('%j of a customer in %s offer to add: %s', (methods, country, button) => {
  expect(getAddButton(methods, country)).toBe(button);
});

test('a card whose removal fails stays, and can be removed again', async () => {
  await renderRoute('PaymentMethodsSettings', { customer: 'demo' });
  const remove = async () => {
    fireEvent.click(await screen.findByLabelText('Remove Visa ••••4242'));
    fireEvent.click(await screen.findByText('Remove'));
  };
  // A single fault makes the first deletion fail and lets the second through, so one test covers
  // both the message and the retry.
  await sandbox.fault({ route: 'DELETE /deposits/credit-card/{cardId}', status: 503, times: 1 });
  await remove();
  await screen.findByText('We couldn’t remove Visa ••••4242. Try again.');
  await remove();
  // A string matches an element's whole text, so a notice such as 'Remove Visa ••••4242?' does not
  // count as the card's row. The other card must still be there.
  await waitFor(() => expect(screen.queryByText('••••4242')).toBeNull());
  expect(screen.getByText('••••3220')).toBeTruthy();
});
