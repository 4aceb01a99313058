/*
 * Runs the transfer through the rendered app against a sandbox backend whose answers can be made
 * to fail. The tests cover a lost answer, a refusal, going back between steps, incomplete broker
 * data and the way in from an asset. Form state and query cache are the app's own shared objects,
 * so tests set, read or clear them directly.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { equitiesAcatsState$ } from '@frontend/equities-acats';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../../base/navigation/navigationRef';
import { queryClient } from '../../../base/queryClient';

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';
const REQUEST = 'POST /equities/acats';
/**
 * Has no assets, so the review shows the row for the whole account.
 */
const FORM = {
  accountName: 'Dana Marsh',
  accountNumber: 'HB-1234567',
  accountNumberValidationPlaceholder: '',
  brokerName: 'Halden Brokerage',
  brokerNumber: '0512',
  isBrokerNumberManuallyEntered: false,
};

const press = async (name: string | RegExp) => fireEvent.click(await screen.findByText(name));

// The sandbox is shared by the tests, so it is reset before each one; a fault set in one must not
// reach the next.
beforeEach(async () => {
  configureContentSdk({ baseUrl: window.location.origin });
  await sandbox.reset();
});

/**
 * Presses twice with no wait in between, as an impatient customer would, so both tests that use it
 * also cover the double press.
 */
async function submitTwice() {
  await renderRoute('EquitiesAcatsStack', { customer, params: { screen: 'EquitiesAcatsReview' } });
  // Signing in has emptied the form.
  equitiesAcatsState$.set(FORM);
  await screen.findByText('The whole account');
  fireEvent.click(screen.getByRole('checkbox'));
  const submit = screen.getByText('Start transfer');
  fireEvent.click(submit);
  fireEvent.click(submit);
}

test('a request whose answer is lost is sent once', async () => {
  await sandbox.fault({ route: REQUEST, loseAnswer: true });
  await submitTwice();
  await screen.findByText('Your transfer is on its way');
  // One call proves two things: the second press sent nothing, and neither did finding out the
  // outcome after the lost answer.
  expect(await sandbox.calls(REQUEST)).toBe(1);
  // The success has emptied the form.
  expect(equitiesAcatsState$.peek().accountNumber).toBe('');
});

test('a refusal says why, and keeps the form', async () => {
  const errors = [{ type: 'Transfer in progress' }];
  await sandbox.fault({ route: REQUEST, status: 400, errors });
  await submitTwice();
  await screen.findByText(/Another transfer is under review/);
  // The form must equal what was entered, so that the customer can try again without typing it
  // anew.
  expect(equitiesAcatsState$.peek()).toEqual(FORM);
});

test('the numbers of shares stay while the list is looked at again', async () => {
  const params = { screen: 'EquitiesAcatsSelectAssets' } as const;
  await renderRoute('EquitiesAcatsStack', { customer, params });
  fireEvent.click(await screen.findByRole('checkbox', { name: /ALDV/ }));
  await press(/^Continue/);
  // A function and not a stored element, because going back removes the field and Continue mounts
  // a new one.
  const field = () => screen.findByLabelText(/Alder/) as Promise<HTMLInputElement>;
  fireEvent.change(await field(), { target: { value: '12' } });
  act(() => navigationRef.current?.goBack());
  await press(/^Continue/);
  expect((await field()).value).toBe('12');
});

test('a broker without a name is left out, and no other with it', async () => {
  // The first record has a number but no name, the second a name but no number. So the second must
  // still be listed, and pressing it must lead to manual entry.
  const dataset = [{ number: { value: '0001' } }, { name: { value: 'Marl Brokerage' } }];
  // Without this, a broker list cached by an earlier test could be used in place of the faulted
  // answer.
  queryClient.clear();
  await sandbox.fault({ route: 'GET /api/consumer/cms', body: { dataset } });
  const params = { screen: 'EquitiesAcatsSelectBroker' } as const;
  await renderRoute('EquitiesAcatsStack', { customer, params });
  await press('Marl Brokerage');
  await waitFor(() => expect(getCurrentRoute()).toBe('EquitiesAcatsEnterBroker'));
});

// The same press leads to the broker list for a customer with a stock account, and to onboarding
// for one without.
test.each([
  ['EquitiesAcatsSelectBroker', []],
  ['KycFlowExecutor', ['noStockAccount' as const]],
])('the way in leads to %s with %j', async (route, situations) => {
  await sandbox.situations({ [customer]: situations });
  await renderRoute('Asset', { customer, params: { assetName: 'FJDL', assetClass: 'equity' } });
  await press('Transfer in');
  const start = await screen.findByText('Transfer stocks in');
  await waitFor(() => {
    // It takes no press before it is known where to go.
    fireEvent.click(start);
    expect(getCurrentRoute()).toBe(route);
  });
});
