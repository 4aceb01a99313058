/*
 * Drives the funding screens against the sandbox: a test renders a route for a sandbox customer,
 * fills fields by label, presses texts, then checks what is shown, which route is current or how
 * many requests were counted. `add` opens the form for a new withdrawal address, `saveWallet`
 * fills it in and submits it, and `flowEnds` waits for the return to `HomeTabs`. Situations and
 * faults live in the one shared `sandbox`, so they must be set before the step that should meet
 * them. The hook before each test clears them and turns the v1 experiments off.
 */
import { METHOD_NAMES, type WithdrawalEntrypointPayload } from '@frontend/funding-sdk';
import { setLocalExperiments } from '@frontend/statsig';
import { submitAddressVerification } from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { getStringAsync } from 'expo-clipboard';
import { addressOn, NETWORKS } from '../../../sandbox/features/funding/catalogue/networks';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../base/navigation/navigationRef';

jest.mock('expo-clipboard', () => ({
  ...jest.requireActual('expo-clipboard'),
  getStringAsync: jest.fn(),
}));

const sandbox = runSandbox();

/**
 * The three experiments move together, so a test never runs on a mixture of the two APIs.
 */
const switchToV1 = (isOn: boolean) =>
  setLocalExperiments({
    funding_api_v1_shadow: isOn,
    funding_api_v1_switchover: isOn,
    funding_api_v0_kill: isOn,
  });

beforeEach(async () => {
  // One test below switches v1 on, and without this line that choice would carry over into the
  // tests after it.
  switchToV1(false);
  await sandbox.reset();
});

const DEMO = 'demo@vorlan.test';
const CREATE = 'POST /withdrawals/addresses';
const BITCOIN = { asset: 'BTC', network: 'Bitcoin', method: 'Bitcoin' };

/**
 * Waits for the text and takes the last match where several elements show it. With no match
 * `findAllByText` rejects, so the cast doesn't hide an undefined element.
 */
const press = async (text: string) =>
  fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement);

async function fill(values: Record<string, string | undefined>) {
  // Fields are filled one after another in key order, each awaited, because a field may only
  // appear once the screen has moved on.
  for (const [label, value] of Object.entries(values))
    fireEvent.change(await screen.findByLabelText(label), { target: { value } });
}

const add = (payload: WithdrawalEntrypointPayload, customer = DEMO) =>
  renderRoute('OneFunding', {
    customer,
    params: { entrypointDescriptor: { type: 'addWithdrawalAddress', payload } },
  });

/**
 * The button is a parameter because an organization member gets 'Request approval' instead of
 * 'Save'. This returns right after the press, so the caller has to wait for the outcome.
 */
async function saveWallet(customer = DEMO, button = 'Save') {
  await add(BITCOIN, customer);
  await fill({ Address: addressOn(NETWORKS.bitcoin, 'new'), 'Name for this address': 'New' });
  await press(button);
}

const flowEnds = () => waitFor(() => expect(getCurrentRoute()).toBe('HomeTabs'));

test('another network’s address is refused before anything is sent', async () => {
  await add({ asset: 'XRP' });
  await fill({ Address: addressOn(NETWORKS.ethereum, 'new') });
  await press('Save');
  await screen.findByText('This isn’t an address on XRP Ledger');
  // The message alone could also come from a refused request; the count of 0 shows that the app
  // decided by itself.
  expect(await sandbox.calls(CREATE)).toBe(0);
});

test('a wallet of one’s own needs no tag, and whoever sends to an exchange is told of it', async () => {
  await add({ asset: 'XRP' });
  await screen.findByText(/^Destination tag: enter it if the recipient gave you one/);
  await fill({ Address: addressOn(NETWORKS.xrp, 'own'), 'Name for this address': 'Own' });
  await press('Save');
  await flowEnds();
});

test('the tag of one code is not kept for the address of the next, and a typed one is', async () => {
  const [first, next] = ['new', 'next'].map((name) => addressOn(NETWORKS.xrp, name));
  const paste = async (text: string) => {
    // The mocked clipboard answers once, so each press of 'Paste' needs its own text.
    jest.mocked(getStringAsync).mockResolvedValueOnce(text);
    await press('Paste');
  };
  const shows = (tag: string) =>
    waitFor(() => expect(screen.getByLabelText('Destination tag')).toHaveProperty('value', tag));
  await add({ asset: 'XRP' });
  await paste(`ripple:${first}?dt=4242`);
  await shows('4242');
  // This code has no `dt`, so the 4242 that came with the first address has to go, or money for
  // `next` would carry a stranger's tag.
  await paste(`ripple:${next}`);
  await shows('');
  await paste(`ripple:${first}?dt=4242`);
  await shows('4242');
  // The same holds for typing over the address. Typing the first one again brings 4242 back, as
  // that tag belongs to that address.
  await fill({ Address: next ?? '' });
  await shows('');
  await fill({ Address: first ?? '' });
  await shows('4242');
  await paste(`ripple:${next}`);
  await shows('');
  // A tag typed by hand belongs to the customer: 17 outlives the paste of `first`, even though
  // 4242 was read for that address earlier.
  await fill({ 'Destination tag': '17' });
  await paste(`${first}`);
  // The field already shows 17, so the next check would pass too early without first waiting for
  // the pasted address.
  await screen.findByDisplayValue(first ?? '');
  await shows('17');
});

test('an address whose answer is lost is found, and not saved twice', async () => {
  await sandbox.fault({ route: CREATE, loseAnswer: true });
  await saveWallet();
  await flowEnds();
  // One call means that the app looked the address up after losing the answer, instead of sending
  // it again.
  expect(await sandbox.calls(CREATE)).toBe(1);
});

test('an older address without the tag does not pass for the new one', async () => {
  const fillIn = async (fields: Record<string, string>) => {
    await add({ asset: 'XRP' });
    const address = addressOn(NETWORKS.xrp, 'exchange');
    await fill({ Address: address, 'Name for this address': 'Exchange', ...fields });
  };
  await fillIn({});
  await press('Save');
  await flowEnds();
  // As if another device had saved the older one.
  await sandbox.fault({ route: 'GET /withdrawals/addresses', body: { result: [] } });
  // While the list is answered as empty, the form can't know of the older address. The fault ends
  // before saving, so a lookup after the 409 does find it.
  await fillIn({ 'Destination tag': '17' });
  await sandbox.endFaults();
  const errors = [{ type: 'Address name taken', field: 'name' }];
  // Address and name equal the saved entry and only the tag, 17, differs. Were the two taken for
  // the same, the flow would end instead of showing the name error.
  await sandbox.fault({ route: CREATE, status: 409, errors });
  await press('Save');
  await screen.findByText('You already use this name');
});

test.each([false, true])('an untrusted device confirms by e-mail (newer API: %s)', async (isV1) => {
  switchToV1(isV1);
  await sandbox.situations({ [DEMO]: ['untrustedDevice'] });
  await saveWallet();
  await press('Confirm by e-mail instead');
  await screen.findByText('Send the e-mail again');
  // The fault lasts for one request, so it hits the resend and not the first save.
  await sandbox.fault({ route: CREATE, errors: [{ type: 'Too many requests' }], times: 1 });
  await press('Send the e-mail again');
  await screen.findByText(/^Too many attempts/);
  const [mail] = await sandbox.outbox();
  // Stands in for opening the link in the mail: only its query is used, on the sandbox's own
  // route. Without a mail `new URL` throws and the test stops here.
  await fetch(`${location.origin}/sandbox/confirm-address${new URL(mail?.link ?? '').search}`);
  await flowEnds();
  // The first save and the refused resend make two; confirming through the link adds none.
  expect(await sandbox.calls(CREATE)).toBe(2);
});

test('a method that asks for a step-up gets one', async () => {
  await sandbox.situations({ 'totp@vorlan.test': ['addressStepUp'] });
  await saveWallet('totp@vorlan.test');
  // No button is pressed afterwards, so the complete code has to submit itself.
  await fill({ Code: '123456' });
  await flowEnds();
});

test.each([
  ['addressStepUp', 'Save', 'Set up two-factor authentication first'],
  ['organizationMember', 'Request approval', 'Waiting for approval'],
] as const)(
  'in the situation %s the customer is told why not yet',
  async (situation, button, text) => {
    await sandbox.situations({ [DEMO]: [situation] });
    await saveWallet(DEMO, button);
    await screen.findByText(text);
  },
);

test('who lacks the second factor for an address is led to where it is set up, and back', async () => {
  await sandbox.situations({ [DEMO]: ['addressStepUp'] });
  await saveWallet();
  await press('Go to security settings');
  await waitFor(() => expect(getCurrentRoute()).toBe('SecurityScreen'));
  act(() => navigationRef.current?.goBack());
  // The name typed before the detour is still there, so the form kept its draft.
  await screen.findByDisplayValue('New');
});

test('field by field, back leads to the step before, and a refused IBAN to its own', async () => {
  await add({ asset: 'USD', method: METHOD_NAMES.BANK_TRANSFER_SWIFT });
  await screen.findByDisplayValue('Dana Marsh');
  await press('Continue');
  await fill({ 'Bank name': 'Bank' });
  act(() => navigationRef.current?.goBack());
  await screen.findByDisplayValue('Dana Marsh');
  await press('Continue');
  await screen.findByDisplayValue('Bank');
  // The IBAN has the right shape but the wrong check digits: modulo 97 it leaves 96, not 1. The
  // form still goes on to the name, and the refusal follows only after 'Save'.
  await fill({
    'Bank name': 'Bank',
    BIC: 'lstbde8l',
    'Account number or IBAN': 'DE02 1203 0000 0000 2020 15',
  });
  await press('Continue');
  await fill({ 'Name for this account': 'Abroad' });
  await press('Save');
  await screen.findByText(/^Account number or IBAN isn’t valid/);
  // Read without waiting: the step that holds the field has to be on screen together with the
  // error.
  screen.getByText('Enter the account’s details');
});

test('a bank account with other details has to be confirmed anew', async () => {
  const payload = { asset: 'USD', method: METHOD_NAMES.ACH };
  const params = { entrypointDescriptor: { type: 'withdraw', payload } } as const;
  await renderRoute('OneFunding', { customer: DEMO, params });
  await press('Everyday checking');
  await screen.findByText('Choose an account');
  fireEvent.click(await screen.findByLabelText('More options'));
  await press('Edit');
  fireEvent.change(await screen.findByDisplayValue('004417823'), { target: { value: '55501234' } });
  await press('Save');
  await screen.findByText('Send the e-mail again');
  // The mail has to name the new number, so that the customer confirms what was entered and not
  // the old account.
  expect((await sandbox.outbox())[0]?.text).toContain('55501234');
});

describe('a held deposit', () => {
  const email = 'history@vorlan.test';
  const params = { eligibilityId: 'AV-40417', asset: 'ETH', network: 'Ethereum' };
  async function choose(proof: string) {
    await renderRoute('DepositAddressVerification', { customer: email, params });
    await press('My own wallet');
    await press(proof);
  }

  test('is released by a declaration, signed with the second factor of one’s choice', async () => {
    await choose('Declare it');
    // Both factors are added before 'Confirm' asks for one, so that there is another method to
    // change to.
    await sandbox.control('addSecondFactor', { email, slot: 'main' });
    await sandbox.control('addSecondFactor', { email, slot: 'main', type: 'password' });
    await press('I own this wallet, and I alone control it.');
    await press('Confirm');
    await press('Use another method');
    await press('Second password');
    await fill({ 'Second password': 'wrong' });
    await press('Continue');
    await screen.findByText('That isn’t right. Please try again.');
    await press('Use another method');
    await press('Authenticator app');
    await fill({ Code: '123456' });
    await screen.findByText('Your deposit is no longer on hold.');
  });

  test('can be finished on the web, and the app notices', async () => {
    const open = jest.spyOn(window, 'open').mockReturnValue(null);
    await choose('Sign a message');
    await press('Continue');
    await press('Finish on the web');
    await waitFor(() => expect(open).toHaveBeenCalled());
    const query = new URL(String(open.mock.calls[0]?.[0])).searchParams;
    open.mockRestore();
    expect(Object.fromEntries(query)).toMatchObject({ ...params, funding: 'deposit' });
    // Plays the part of the web page by submitting past the app's own screen, so 'Verified' can
    // only appear if the app notices by itself.
    await submitAddressVerification({
      payload: {
        user_address: query.get('address') ?? '',
        user_address_classification: 'private',
        verification: { method: 'digital_signature', signature: `0x${'ab'.repeat(65)}` },
      },
    });
    await screen.findByText('Address verified');
  });

  test('stays held while the signature does not fit', async () => {
    await choose('Sign a message');
    await press('Continue');
    await fill({ Signature: '0x12' });
    const route = 'POST /travel-rule/verification';
    // Only the first 'Verify' meets the 500. The second reaches the sandbox's check, which refuses
    // `0x12`, so a failure and a refusal are seen to give different messages.
    await sandbox.fault({ route, status: 500, errors: [{ type: 'Internal error' }], times: 1 });
    await press('Verify');
    await screen.findByText('That didn’t work. Please try again.');
    await press('Verify');
    await screen.findByText('This signature doesn’t fit the address.');
    await fill({ Signature: `0x${'ab'.repeat(65)}` });
    await press('Verify');
    await screen.findByText('Address verified');
  });
});
