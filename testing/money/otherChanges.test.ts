/*
 * Covers changes to alerts, addresses, notifications, cards and sign-in, each of which must take
 * effect once although its answers never arrive. `CHANGES` describes them without faults, and the
 * call at the end gives all of them the same one. `records` reads the state back from the server,
 * or from the outbox where the effect is a mail. Where nothing can be counted, `effect` is 0 and
 * the text on the screen decides.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { setLocalExperiments } from '@frontend/statsig';
import {
  getDepositAddresses,
  getMarketAlertTriggers,
  getTravelRuleEligibility,
  instantMethods,
  listAscendoAccounts,
  listTwoFactorConfigurations,
  listUserNotifications,
  listWithdrawalAddresses,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen } from '@testing-library/react';
import { DEMO_PASSWORD } from '../../sandbox/seeds/customers';
import { steer } from '../../sandbox/testing/steer';
import { openRoute } from '../../src/base/navigation/openRoute';
import { renderRoute } from '../renderApp';
import { setLastPrices } from '../setLastPrices';
import { openFunding } from './roads';
import { at, fill, tick } from './steps';
import { type MoneyAction, takesEffectOnce } from './takesEffectOnce';

/**
 * The origin is passed as a function, so it is looked up when needed and not while the module
 * loads. `outbox` serves both as a record of mails sent and as the source of the reset link.
 */
const { outbox } = steer(() => window.location.origin);

/**
 * Whole rows and not ids, because renaming an address changes a row but neither its id nor the
 * number of rows.
 */
const listAddresses = async () => selectResult(await listWithdrawalAddresses({ query: {} }));
/**
 * Several such buttons may be in the tree, and the last one is pressed. `findAllByLabelText` fails
 * when there is none, so the cast can't hide a missing button.
 */
const openMenu = async () =>
  fireEvent.click((await screen.findAllByLabelText('More options')).at(-1) as HTMLElement);

const openOptions = async () => fireEvent.click(await screen.findByLabelText(/^Options for/));

const listThreads = async () =>
  selectResult(await listUserNotifications({ query: {} })).items ?? [];
/**
 * Asset and method have to match those that the two deposit screens are opened with. Both ways of
 * creating an address are checked against this one list.
 */
const listDepositAddresses = async () =>
  selectResult(await getDepositAddresses({ query: { asset: 'BTC', method: 'Bitcoin' } }));

/**
 * The two experiments belong together and are always moved as a pair.
 */
const switchToNewerFunding = (isOn: boolean) =>
  setLocalExperiments({ funding_api_v1_switchover: isOn, funding_api_v0_kill: isOn });
// An experiment stays set after the test that set it, so without this the later entries would run
// in the newer way too.
afterEach(() => switchToNewerFunding(false));

/**
 * Does what following the mailed link would do. The key is the last part of the link's path, so a
 * link ending in "/reset/abc" gives "abc". It works only after a step that has sent the mail.
 */
async function openResetLink() {
  const [mail] = await outbox();
  const params = { key: mail?.link?.split('/').at(-1) ?? '' };
  act(() => void openRoute('SignInRouter', { screen: 'CreateNewPasswordLoading', params }));
}

/** What changes something else than money, and has to be looked up after a lost answer. */
const CHANGES: Record<string, Omit<MoneyAction, 'faults'>> = {
  'a price alert': {
    // The last price has to be set before the screen opens: "+5%" of 160 is 168, the figure that
    // `done` waits for.
    open(customer) {
      setLastPrices({ 'SOL/USD': 160 });
      return at('PriceAlertCreation', { asset: 'SOL', navigateOnClose: 'ManageAlerts' })(customer);
    },
    press: '+5%',
    request: 'POST /markets/alerts',
    records: async () => selectResult(await getMarketAlertTriggers({ query: {} })).items,
    done: /Rises to \$168/,
  },
  'a price alert changed': {
    open: at('ManageAlerts'),
    steps: ['Rises to $6,000.00', 'Change the price'],
    press: 'Set alert',
    request: 'PUT /markets/alerts',
    // Changing an alert leaves the number of alerts as it was, so nothing is counted and `done`
    // alone decides.
    records: async () => [],
    effect: 0,
    done: /Your alert is changed/,
  },
  'a price alert deleted': {
    open: at('ManageAlerts'),
    steps: ['Rises to $6,000.00'],
    press: 'Delete alert',
    request: 'POST /markets/alerts/state',
    // The same list as for a new alert, only here it gets shorter.
    records: async () => selectResult(await getMarketAlertTriggers({ query: {} })).items,
    done: /Alert deleted/,
  },
  'a second factor described': {
    customer: 'totp@vorlan.test',
    open: at('SecurityScreen'),
    steps: ['Authenticator app', openOptions, 'Edit description', fill('Description', 'My phone')],
    press: 'Save',
    request: 'PUT /account/settings/mfa/{id}/{variant}',
    records: async () => selectResult(await listTwoFactorConfigurations()).main,
    done: /Description saved/,
  },
  'a funded account activated': {
    // Both the experiment and the price must be set before the screen is rendered, or the button
    // to press would not be there.
    async open(customer, backend) {
      setLocalExperiments({ consumer_props: true });
      await backend.control('movePrice', { asset: 'BTC', to: '90000' });
      return at('Props')(customer);
    },
    press: 'Activate my funded account',
    request: 'POST /ascendo/v1/accounts/{accountId}/activation',
    // The number of accounts as the only element: going from two accounts to three turns [2] into
    // [3].
    records: async () => [selectResult(await listAscendoAccounts()).length],
    done: /Funded account/,
  },
  'a notification thread deleted': {
    open: at('NotificationThreadDetail', { threadId: 'rewards' }),
    steps: [() => screen.findAllByText(/^You earned/), 'Delete'],
    press: 'Delete',
    request: 'DELETE /notifications/{threadId}',
    records: listThreads,
    done: /^(?!.*You earned)/s,
    notDone: /couldn’t delete/,
  },
  'all notifications cleared': {
    // The flag chooses the view with threads, so it comes before rendering. `done` here matches
    // only when "You earned" stands nowhere in the text, and its `s` flag lets the dot run across
    // line breaks.
    open(customer) {
      setMockedFlags({ notificationsThreadedView: 'Variant' });
      return at('Notifications')(customer);
    },
    steps: ['Clear all'],
    press: 'Clear all',
    request: 'DELETE /notifications',
    // Clearing removes many threads in one go. As a count in a list, that is one element that
    // changes, from [5] to [0], and not five that vanish.
    records: async () => [(await listThreads()).length],
    done: /^(?!.*You earned)/s,
    notDone: /couldn’t delete/,
  },
  'a deposit address created': {
    open: openFunding('depositAsset', 'BTC', 'Bitcoin'),
    steps: ['I understand', 'Your addresses'],
    press: 'Create a new address',
    request: 'POST /deposits/addresses',
    records: listDepositAddresses,
    done: /^(?!.*Create a new address)/s,
  },
  'a deposit address created in the newer way': {
    // Turned on before the screen is rendered, so that the form uses the newer request. Steps,
    // button and records equal those of the entry above, which shows that both ways lead to the
    // same result.
    open(customer) {
      switchToNewerFunding(true);
      return openFunding('depositAsset', 'BTC', 'Bitcoin')(customer);
    },
    steps: ['I understand', 'Your addresses'],
    press: 'Create a new address',
    request: 'POST /funding/v1/deposit-address',
    records: listDepositAddresses,
    done: /^(?!.*Create a new address)/s,
  },
  'a withdrawal address renamed': {
    open: openFunding('withdraw', 'BTC', 'Bitcoin'),
    steps: [openMenu, 'Rename', fill('Name for this address', 'Vault')],
    press: 'Save',
    request: 'PUT /withdrawals/addresses/{id}',
    records: listAddresses,
    done: /Vault/,
  },
  'a withdrawal address deleted': {
    open: openFunding('withdraw', 'BTC', 'Bitcoin'),
    steps: [openMenu, 'Delete'],
    press: 'Delete',
    request: 'DELETE /withdrawals/addresses/{id}',
    records: listAddresses,
    done: /deleted/,
  },
  'a card removed': {
    open: at('PaymentMethodsSettings'),
    steps: ['Remove Visa ••••4242'],
    press: 'Remove',
    request: 'DELETE /deposits/credit-card/{cardId}',
    records: async () => selectResult(await instantMethods()),
    done: /was removed/,
  },
  'a wallet declared': {
    customer: 'history@vorlan.test',
    open: at('DepositAddressVerification', {
      eligibilityId: 'AV-40417',
      asset: 'ETH',
      network: 'Ethereum',
    } as never),
    steps: ['My own wallet', 'Declare it', tick],
    press: 'Confirm',
    request: 'POST /travel-rule/verification',
    // A declaration adds no row; it changes the state of this one case. So the case itself is
    // wrapped in a list, and its id must be the one the screen is opened with.
    records: async () => [
      selectResult(await getTravelRuleEligibility({ query: { eligibility_id: 'AV-40417' } })),
    ],
    done: /no longer on hold/,
    // The way to sign a message "costs nothing".
    notDone: /didn’t work|couldn’t/,
  },
  'a username sent': {
    // Rendered directly and without a customer, as nobody is signed in at this point. The other
    // sign-in entries do the same.
    open: () =>
      renderRoute('SignInRouter', { params: { screen: 'SignInForgotUsername' } as never }),
    steps: [fill('E-mail', 'demo@vorlan.test')],
    press: 'Send e-mail',
    request: 'POST /recovery/username',
    records: outbox,
    done: /may be on its way/,
    notDone: /couldn’t send|wasn’t sent/,
  },
  'a reset link sent': {
    open: () =>
      renderRoute('SignInRouter', { params: { screen: 'SignInForgotPassword' } as never }),
    steps: [fill('E-mail', 'demo@vorlan.test')],
    press: 'Send link',
    request: 'POST /recovery/password',
    records: outbox,
    done: /may be on its way/,
    notDone: /couldn’t send|wasn’t sent/,
  },
  'a password reset': {
    // Walks the whole road: ask for the link, wait until the mail is confirmed as sent, then open
    // the link's screen. The wait matters, because `openResetLink` reads the outbox at once and
    // does not try again.
    open: () =>
      renderRoute('SignInRouter', { params: { screen: 'SignInForgotPassword' } as never }),
    steps: [
      fill('E-mail', 'demo@vorlan.test'),
      'Send link',
      () => screen.findByText('Check your e-mail'),
      openResetLink,
      fill('New password', 'seven-league-b00ts'),
      fill('Repeat the password', 'seven-league-b00ts'),
    ],
    press: 'Save password',
    request: 'POST /account/password/reset',
    // A password can't be read back, so there is nothing to count. The screen can't know the
    // outcome either, which is why `done` expects it to say that the password "may already be
    // saved".
    records: async () => [],
    effect: 0,
    done: /may already be saved/,
  },
  'a sign-up': {
    // The mail with the code is the trace that a sign-up leaves, so the outbox is what gets
    // compared.
    open: () => renderRoute('AccountCreation', { params: { screen: 'OnboardingEmail' } as never }),
    steps: [fill('E-mail', 'new@example.test'), fill('Password', 'seven-league-b00ts')],
    press: 'Continue',
    request: 'POST /account',
    records: outbox,
    done: /Enter the code/,
  },
  'a new approval mail': {
    // This customer's sign-in stops at the approval of the device, where the first mail has been
    // asked for already. The press asks for another.
    open: () => renderRoute('SignInRouter', { params: { screen: 'SignIn' } as never }),
    steps: [
      fill('E-mail or username', 'device@vorlan.test'),
      fill('Password', DEMO_PASSWORD),
      'Sign in',
      () => screen.findByText('Approve this device'),
    ],
    press: 'Send the e-mail again',
    request: 'POST /devices/approval/email',
    records: outbox,
    done: /may be on its way/,
    notDone: /couldn’t send|wasn’t sent/,
  },
  'a new activation code': {
    // Goes through a sign-up first, because a code can only be sent again once an account waits
    // for it.
    open: () => renderRoute('AccountCreation', { params: { screen: 'OnboardingEmail' } as never }),
    steps: [
      fill('E-mail', 'new@example.test'),
      fill('Password', 'seven-league-b00ts'),
      'Continue',
      () => screen.findByText(/^Enter the code/),
    ],
    press: 'Send the e-mail again',
    request: 'POST /account/activate/resend',
    records: outbox,
    done: /may be on its way/,
    notDone: /couldn’t send|wasn’t sent/,
  },
};

// Adds the fault to each entry. The type of `CHANGES` leaves `faults` out, so an entry can't
// choose its own and a new one is covered without further work.
takesEffectOnce(
  Object.fromEntries(
    Object.entries(CHANGES).map(([name, change]) => [
      name,
      { ...change, faults: ['every answer lost'] },
    ]),
  ),
);
