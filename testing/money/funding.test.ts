/*
 * Checks that a withdrawal, transfer or deposit happens once even when its answer is slow, fails,
 * gets lost or the app is loaded anew. Each entry describes the road to the button, the request to
 * disturb and the text that proves success, and `takesEffectOnce` runs them. Most also give
 * `records`, which reads back what is on file. Shared parts are spread in, so an entry that
 * differs must name its own value after the spread.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk';
import {
  getWithdrawalStatus,
  listDepositStatus,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { screen } from '@testing-library/react';
import { enter, openFunding } from './roads';
import { at } from './steps';
import { RELOAD, takesEffectOnce } from './takesEffectOnce';

// Stands in for the page on which a customer would approve a payment. The deposits depend on it,
// as `listPaid` counts only those that have succeeded.
jest.mock('../../packages/linking/src/openProviderPage', () =>
  jest.requireActual('./approvingProvider'),
);

// Outside a development build, nothing could be approved.
jest.mock('../../packages/linking/src/providerStandIn', () => ({
  ...jest.requireActual('../../packages/linking/src/providerStandIn'),
  standInForProvider: (page: object) => page,
}));

/**
 * Ids alone, since the other fields of a withdrawal may change while it is still the same one.
 */
const listWithdrawals = async () => selectResult(await getWithdrawalStatus()).map(({ id }) => id);
/** Without the customer's approval, one that is on record has paid nothing. */
const listPaid = (asset: string) => async () =>
  selectResult(await listDepositStatus({ query: { asset } }))
    .filter(({ status }) => status === 'Success')
    .map(({ id }) => id);

/**
 * Crypto and cash go out through the same request and the same list.
 */
const WITHDRAW = { request: 'POST /withdrawals', records: listWithdrawals };
const DEPOSIT = {
  press: 'Confirm deposit',
  request: 'POST /direct-funding/deposit',
  done: /is in your portfolio/,
};
/**
 * `listPaid` asks for a single asset, so the currency here has to be the one that the deposit's
 * screen is opened with.
 */
const IN_DOLLARS = { ...DEPOSIT, records: listPaid('USD') };
const IN_EUROS = { ...DEPOSIT, customer: 'dutch@vorlan.test', records: listPaid('EUR') };

// For cash, 103.99 is typed and the wait for $3.99 makes sure that the fee is known before going
// on. The iDEAL entry replaces the shared `request` with the PUT, and the last entry disturbs the
// GET of the payment page instead, when the approval has already been given.
takesEffectOnce({
  'a crypto withdrawal': {
    open: openFunding('withdraw', 'ETH', 'Ether (Hex)'),
    steps: enter('0.1'),
    press: 'Confirm withdrawal',
    ...WITHDRAW,
    done: /Your withdrawal is on its way/,
    faults: [RELOAD],
  },
  'cash to pick up': {
    open: openFunding('withdrawFiat', 'USD', METHOD_NAMES.MONEYGRAM),
    steps: [
      'Continue',
      ...enter('103.99'),
      () => screen.findByText('$3.99'),
      'Continue',
      'I agree',
    ],
    press: 'Confirm and send',
    ...WITHDRAW,
    done: /Find a location/,
    faults: [RELOAD],
  },
  'a transfer to another account': {
    open: at('WalletTransfer'),
    steps: enter('25'),
    press: 'Confirm transfer',
    request: 'POST /wallet-accounts/transfers',
    done: /You moved \$25.00/,
    reopened: { open: at('WalletTransfer'), shows: /Your last transfer went through/ },
    faults: ['a 500', RELOAD],
  },
  'a deposit by card': {
    open: openFunding('depositAsset', 'USD', METHOD_NAMES.CARD_PAY_DEPOSIT),
    steps: [/••••4242/, ...enter('75')],
    ...IN_DOLLARS,
    faults: ['a 500', RELOAD],
  },
  'a deposit by PayPal': {
    open: openFunding('depositAsset', 'EUR', METHOD_NAMES.PAYPAL),
    steps: ['Connect PayPal', ...enter('75')],
    ...IN_EUROS,
    faults: ['a 500', RELOAD],
  },
  'a deposit by iDEAL': {
    open: openFunding('depositAsset', 'EUR', METHOD_NAMES.IDEAL),
    steps: enter('75'),
    ...IN_EUROS,
    request: 'PUT /direct-funding/deposit',
    // After a 500, the deposit follows by itself: the bank has paid.
    faults: ['a slow answer', 'a lost answer', RELOAD],
  },
  'a deposit by Ivy': {
    open: openFunding('depositAsset', 'EUR', METHOD_NAMES.IVY_DEPOSIT),
    steps: enter('75'),
    ...IN_EUROS,
    faults: ['a slow answer', 'a 500', 'a lost answer'],
  },
  'a deposit that the customer has approved at the bank': {
    open: openFunding('depositAsset', 'EUR', METHOD_NAMES.IVY_DEPOSIT),
    steps: enter('75'),
    ...IN_EUROS,
    request: 'GET /sandbox/payment/{token}',
    faults: [RELOAD],
  },
});
