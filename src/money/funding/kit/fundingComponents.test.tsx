/*
 * Tests the kit's components as the app binds them, with real routes and a sandbox backend.
 * Components are rendered through renderApp, panels through renderRoute with the params that a
 * caller would pass. The code prompt and the clipboard are replaced by mocks, so that a test can
 * decide their outcome and see what they were given. After each test the recorded calls are
 * cleared and the sandbox is reset.
 */
import { setNumberFormatSetting } from '@frontend/app-core';
import type { FundingSDKListItem, TfaPromptHandle } from '@frontend/funding-sdk';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { createRef, useState } from 'react';
import { renderApp, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { askForSlotCode } from '../../../customer/security/stepUp/prompts';
import { fundingComponents as Kit } from './fundingComponents';

jest.mock('../../../customer/security/stepUp/prompts', () => ({ askForSlotCode: jest.fn() }));

const writeText = jest.fn(async (_text: string) => {});
Object.assign(navigator, { clipboard: { writeText } });

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';

// Clearing drops recorded calls but keeps implementations, so writeText still resolves in the next
// test. The returned promise makes Jest wait for the reset.
afterEach(() => {
  jest.clearAllMocks();
  return sandbox.reset();
});

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

/**
 * The numbers of decimals differ so that the test can tell them apart: four in general, but two
 * for sending.
 */
const assetInfo = {
  asset: 'USD',
  decimals: 4,
  display_decimals: 2,
  fundingDecimals: 2,
  isFiat: true,
};
/**
 * The keyboard is optional in the components' type, so an empty component stands in to satisfy it.
 */
const { AmountJumboInputKeyboard: Keyboard = () => null } = Kit;

function Amount() {
  const [value, onChange] = useState('');
  return (
    <>
      <Kit.AmountJumboInput {...{ value, assetInfo }} />
      <Keyboard {...{ value, assetInfo, onChange }} />
    </>
  );
}

test('the keypad writes the amount, up to the decimals that the asset can be sent in', async () => {
  await renderApp(Amount, { customer });
  await screen.findByTestId('FundingAmount');
  act(() => {
    // The keys arrive one at a time. The final 9 would be a third decimal and is refused, which
    // leaves 1250.75.
    for (const key of '1250.759') fireEvent.keyDown(document.body, { key });
  });
  expect(screen.getByTestId('FundingAmount').textContent).toBe('$1,250.75');
});

test("a currency's sign stands where the chosen number format has it", async () => {
  const { store } = await renderApp(
    () => <Kit.CurrencyValue {...{ assetInfo }} formattedValue="33,33" />,
    { customer },
  );
  act(() => void store.dispatch(setNumberFormatSetting('de-DE')));
  // The German format puts the sign after the number, with a no-break space between them.
  expect(document.body.textContent).toContain('33,33\u00a0$');
});

test("a row's menu acts on that row without choosing it", async () => {
  const item: FundingSDKListItem = {
    type: 'ManualTransferMethods',
    data: { sdkMethods: [] },
    itemTitle: 'Cold wallet',
  };
  const [onItemPress, rename] = [jest.fn(), jest.fn()];
  await renderApp(
    () => (
      <Kit.SDKGroupedListItems
        itemActions={[{ id: 'rename', label: 'Rename', eventHandler: rename }]}
        onItemPress={onItemPress}
        sdkGroupedListItems={[{ groupTitle: '', items: [item] }]}
      />
    ),
    { customer },
  );
  await press('More options');
  fireEvent.click(await screen.findByText('Rename'));
  expect(rename).toHaveBeenCalledWith(item);
  expect(onItemPress).not.toHaveBeenCalled();
});

// The label shows "DE89 37" with a space, while copyText holds the value that has to reach the
// clipboard.
test('bank details copy the plain value, and a row with children opens them', async () => {
  const iban = {
    label: 'IBAN',
    secondaryLabel: 'DE89 37',
    value: { text: '', copyText: 'DE8937' },
  };
  const children = [{ groupTitle: '', items: [{ label: 'Daily limit', value: '$10,000' }] }];
  const items = [{ groupTitle: '', items: [iban, { label: 'Limits', children }] }];
  await renderRoute('FundingSDKGroupedInfoItemsPanel', { customer, params: { items } });
  await press('Copy IBAN');
  expect(writeText).toHaveBeenCalledWith('DE8937');
  await press('Limits');
  await screen.findByText('$10,000');
});

test('an address that could not be copied is not called copied', async () => {
  writeText.mockRejectedValueOnce(new Error('denied'));
  const params = { address: 'bc1qv0rlan5x8w2k7m3t', asset: 'BTC', network: 'Bitcoin' };
  await renderRoute('CryptoFullAddressPanel', { customer, params });
  expect((await screen.findByTestId('CryptoFullAddress')).textContent).toBe(params.address);
  await press('Copy address');
  // Waits for some message first. Without that, the next check would pass simply because nothing
  // had appeared yet.
  await screen.findByText(/copied|copy/i, { selector: '[role=alert] *' });
  expect(screen.queryByText('Address copied')).toBeNull();
});

test('"Learn more" leads on once, after the sheet has closed', async () => {
  const onLearnMore = jest.fn();
  const params = { description: 'Holds protect you.', learnMoreText: 'Learn more', onLearnMore };
  await renderRoute('InfoPopoverPanel', { customer, params });
  const button = await screen.findByText('Learn more');
  fireEvent.click(button);
  // The second click comes before the sheet has closed and must not lead on again.
  fireEvent.click(button);
  expect(onLearnMore).not.toHaveBeenCalled();
  await waitFor(() => expect(onLearnMore).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('Holds protect you.')).toBeNull();
});

test('deposits and withdrawals ask for a funding code from the moment there is one', async () => {
  const [withdrawal, deposit] = [createRef<TfaPromptHandle>(), createRef<TfaPromptHandle>()];
  // Runs inside act and gives back the prompt's answer, because asking can update state.
  const ask = (prompt: typeof deposit) => act(async () => prompt.current?.getOtpOrStepUp());
  await renderApp(
    () => (
      <>
        <Kit.TfaPromptByRef ref={withdrawal} context="Funding" mode="withdraw" />
        <Kit.TfaPromptByRef ref={deposit} context="Funding" mode="deposit" />
      </>
    ),
    { customer },
  );
  // The ref is empty until the prompt has mounted, and asking through an empty one would give
  // undefined.
  await waitFor(() => expect(withdrawal.current).not.toBeNull());
  expect(await ask(withdrawal)).toEqual({ status: 'NotRequired' });
  // Asked too often: what was known a moment ago still holds.
  await sandbox.fault({ route: 'GET /account/settings', status: 429 });
  expect(await ask(withdrawal)).toEqual({ status: 'NotRequired' });
  await sandbox.endFaults();

  // The factor is added while both prompts stay mounted, so an earlier "NotRequired" must not be
  // reused.
  await sandbox.control('addSecondFactor', { email: customer, slot: 'funds' });
  // The answers are used up in order: the deposit gets the dismissal, the withdrawal after it the
  // code.
  jest
    .mocked(askForSlotCode)
    .mockResolvedValueOnce({ status: 'dismissed' })
    .mockResolvedValueOnce({ status: 'submitted', otp: '123456', otp_id: 'app' });
  expect(await ask(deposit)).toEqual({ status: 'RequiredButDismissed' });
  expect(await ask(withdrawal)).toEqual({
    status: 'RequiredAndSubmitted',
    otp: '123456',
    otp_id: 'app',
  });
});
