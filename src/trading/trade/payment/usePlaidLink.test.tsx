/*
 * Renders small components in the sandboxed app to check what customers see where Plaid can't link
 * a bank. Linking must fail with a message and a cancellation, no offer may invite to it, and the
 * deposit offered instead depends on the customer's country.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { profileLoaded, renderApp } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { queryClient } from '../../../base/queryClient';
import { BankOffer } from '../define/amountFeedback/BankOffer';
import type { DefineForm } from '../define/form/useDefineForm';
import { useShouldShowRecurringOrderPlaidUpsell } from '../panels/useShouldShowRecurringOrderPlaidUpsell';
import { usePlaidLink } from './usePlaidLink';

// Only the availability flag is replaced; the rest of the module stays real.
jest.mock('@frontend/plaid', () => ({
  ...jest.requireActual('@frontend/plaid'),
  isPlaidLinkAvailable: false,
}));

runSandbox();

const onCancel = jest.fn();

function LinkButton() {
  const { openPlaidLink } = usePlaidLink({ onCancel });
  return <Text onPress={() => void openPlaidLink()}>Link</Text>;
}

test('a build that can’t link banks says so, and ends what waits for the link', async () => {
  await renderApp(LinkButton);
  fireEvent.click(await screen.findByText('Link'));
  await screen.findByText(/bank can’t be linked here/);
  expect(onCancel).toHaveBeenCalledTimes(1);
});

const USD = { asset: 'USD', asset_class: 'currency' };
const BTC = { asset: 'BTC', asset_class: 'currency' };
/**
 * The cast lets the form hold just the two assets of the trade, so a `BankOffer` that reads more
 * of it needs more here.
 */
const form = { trade: { spendAsset: USD, receiveAsset: BTC } } as unknown as DefineForm;
const Offers = () => (
  <>
    <Text>{`upsell: ${useShouldShowRecurringOrderPlaidUpsell().shouldShow}`}</Text>
    <BankOffer form={form} />
  </>
);

test('it invites nobody to link one', async () => {
  const { store } = await renderApp(Offers, { customer: 'empty' });
  await waitFor(() => expect(store.getState().ptl.assets).toBeDefined());
  // Waiting for all fetches to end matters, as an upsell that depends on loaded data might
  // otherwise be missed.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  screen.getByText('upsell: false');
  screen.getByText('Deposit USD');
});

// Reais and pesos arrive as dollars, so those customers are offered their own currency; the Polish
// one is offered dollars directly.
test.each([
  ['brazilian', 'Deposit BRL'],
  ['mexican', 'Deposit MXN'],
  ['polish', 'Deposit USD'],
])('who is %s is offered what brings dollars soonest: %s', async (customer, offer) => {
  await renderApp(Offers, { customer });
  await profileLoaded();
  await screen.findByText(offer);
});
