/*
 * Plays a customer who is about to finish a step on something that another device removes
 * meanwhile, and checks where the app leads them. The table `CHANGES` describes the cases in which
 * the last request is refused with a 404, and one shared test runs them all. Two longer tests for
 * a card and a bank account set no such refusal and rely on how the sandbox itself answers. Every
 * test starts from a reset backend and ends with toasts and screens cleared, so that no message is
 * left for the next.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import {
  deleteCreditCard,
  deleteNotificationThread,
  deleteWithdrawalAddress,
  getMarketAlertTriggers,
  removePlaidAccount,
  selectResult,
  setMarketAlertTriggerState,
} from '@frontend/zweb-internal-handlers';
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { askAsTest } from './browserFetch';
import { enter, openFunding } from './money/roads';
import { at, fill, findButton, type Steps, shows, take } from './money/steps';
import { runSandbox } from './runSandbox';

const backend = runSandbox();
beforeEach(() => backend.reset());
afterEach(() => {
  ToastService.remove();
  cleanup();
});

/**
 * One row of the table below, whose key becomes the name of its test. Without a `customer`, the
 * demo customer is used.
 */
interface Change {
  customer?: string;
  open: (customer: string) => Promise<unknown>;
  /** From there to the last step. */
  steps: Steps;
  /** What another device does meanwhile. */
  remove: () => Promise<unknown>;
  /**
   * The label of the button that sends the last request. It must be on the screen once `steps` are
   * done, as it is looked up before the removal.
   */
  press: string;
  /** The request that is then refused. */
  route: string;
  /** Of the screen that the customer is led back to. */
  told: RegExp;
}

/**
 * Archives every alert, not just the one that is open. The list is then empty, as the “No price
 * alerts” in both expected texts demands.
 */
async function removeAlerts() {
  const { items } = selectResult(await getMarketAlertTriggers({ query: {} }));
  const ids = items.map(({ id }) => id);
  await setMarketAlertTriggerState({ payload: { ids, state: 'archived' } });
}

/**
 * Takes the last of the buttons with this label. `findAllByLabelText` rejects when there is none,
 * so the cast never covers an undefined.
 */
const openMenu = async () =>
  fireEvent.click((await screen.findAllByLabelText('More options')).at(-1) as HTMLElement);
const openOptions = async () => fireEvent.click(await screen.findByLabelText(/^Options for/));

const CHANGES: Record<string, Change> = {
  'a price alert changed': {
    open: at('ManageAlerts'),
    steps: ['Rises to $6,000.00', 'Change the price'],
    remove: removeAlerts,
    press: 'Set alert',
    route: 'PUT /markets/alerts',
    told: /No price alerts.*no longer there/,
  },
  'a price alert deleted': {
    open: at('ManageAlerts'),
    steps: ['Rises to $6,000.00'],
    remove: removeAlerts,
    press: 'Delete alert',
    route: 'POST /markets/alerts/state',
    told: /No price alerts.*Alert deleted/,
  },
  'a notification thread deleted': {
    open: at('NotificationThreadDetail', { threadId: 'rewards' }),
    steps: [() => screen.findAllByText(/^You earned/), 'Delete'],
    // What is expected here is an absence: neither the thread's text nor a message that deleting
    // failed. For the customer the thread is gone, as they wished, whoever deleted it.
    remove: () => deleteNotificationThread({ path: { threadId: 'rewards' } }),
    press: 'Delete',
    route: 'DELETE /notifications/{threadId}',
    told: /^(?!.*You earned)(?!.*couldn’t delete)/s,
  },
  'a second factor described': {
    customer: 'totp@vorlan.test',
    open: at('SecurityScreen'),
    steps: ['Authenticator app', openOptions, 'Edit description', fill('Description', 'My phone')],
    // Nothing is deleted in this case. The list of second factors is answered as empty instead, so
    // the app finds none when it asks again.
    remove: () =>
      backend.fault({ route: 'GET /account/settings/mfa', body: { result: { main: [] } } }),
    press: 'Save',
    route: 'PUT /account/settings/mfa/{id}/{variant}',
    told: /no longer there/,
  },
  'a withdrawal address renamed': {
    open: openFunding('withdraw', 'BTC', 'Bitcoin'),
    steps: [openMenu, 'Rename', fill('Name for this address', 'Vault')],
    // The pattern for this case looks for the wallet's name only after “Choose an address”, so the
    // list that the customer returns to must no longer offer it.
    remove: () =>
      deleteWithdrawalAddress({
        path: { id: 'Phone wallet' },
        query: { asset: 'BTC', method: 'Bitcoin' },
      }),
    press: 'Save',
    route: 'PUT /withdrawals/addresses/{id}',
    told: /Choose an address(?!.*Phone wallet).*no longer there/,
  },
};

test.each(Object.entries(CHANGES))(
  '%s, though another device has removed it',
  async (_name, { customer = 'demo@vorlan.test', open, steps, remove, press, route, told }) => {
    await open(customer);
    await take(steps, backend);
    // The order matters from here on. The button is held while the thing still exists, then the
    // thing is removed, and only then is the refusal set, since `remove` may send requests of its
    // own that an earlier refusal could catch.
    const button = await findButton(press);
    await askAsTest(remove);
    await backend.fault({ route, status: 404, errors: [{ type: 'Not found' }] });
    fireEvent.click(button);
    await shows(told);
  },
);

test('a deposit by a card that another device has removed leads back to the choice of a method', async () => {
  await openFunding('depositAsset', 'USD', METHOD_NAMES.CARD_PAY_DEPOSIT)('demo@vorlan.test');
  await take([/••••4242/, ...enter('75')], backend);
  const button = await findButton('Confirm deposit');
  // The card goes after the amount is entered and the confirming button is found, so the deposit
  // is sent for a card that the screen still shows. The final pattern then wants the choice of
  // cards without the number 4242.
  await askAsTest(() => deleteCreditCard({ path: { cardId: 'card-demo' } }));
  fireEvent.click(button);
  await take(['Choose another way to pay'], backend);
  await shows(/Choose a card(?!.*4242)/);
});

test('a withdrawal to a bank account that another device has unlinked asks for another one', async () => {
  await openFunding('withdraw', 'USD', METHOD_NAMES.PLAID_US_WITHDRAWAL_RTP)('demo@vorlan.test');
  await take(enter('203'), backend);
  const button = await findButton('Confirm withdrawal');
  // These name the linked bank account to remove, which the withdrawal on the screen has to be
  // using for the message to appear.
  const payload = { item_id: 'item-demo', account_id: 'bank-demo' };
  await askAsTest(() => removePlaidAccount({ payload }));
  fireEvent.click(button);
  await shows(/no longer linked.*Choose another destination/);
});
