/*
 * Runs gifts, cards, stock transfers, promotions and spins through takesEffectOnce, which opens
 * the screen, takes the steps, counts the records, presses the last button under a fault and
 * counts again. An entry's `records` decides what that count sees. The stock transfer gives none,
 * so its effect of 2 is counted in transaction ids. Entries that include a reload also say where
 * the result shows afterwards.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { equitiesAcatsState$ } from '@frontend/equities-acats';
import {
  getPortfolioTransactionsV2,
  getSpinHistory,
  getUserQards,
  listIncentivePlans,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { screen } from '@testing-library/react';
import { at, tick } from './steps';
import { RELOAD, takesEffectOnce } from './takesEffectOnce';

/**
 * Serves both as the way in and as the place to look after a reload, so the same receipt has to
 * tell the cancellation.
 */
const openGift = at('TransactionReceipt', { id: 'T00153-HISTORY' });
const openOffer = at('UserActivationIncentiveDetails', { incentiveId: 'bitcoin_boost' });

/**
 * Opens the review straight away and fills the shared form state behind it, instead of walking the
 * earlier screens. The order matters: values set before the sign-in would be lost.
 */
async function reviewStockTransfer(customer: string) {
  await at('EquitiesAcatsStack', { screen: 'EquitiesAcatsReview' } as never)(customer);
  // Signing in has emptied the form.
  equitiesAcatsState$.set({
    accountName: 'Dana Marsh',
    accountNumber: 'HB-1234567',
    accountNumberValidationPlaceholder: '',
    brokerName: 'Halden Brokerage',
    brokerNumber: '0512',
    isBrokerNumberManuallyEntered: false,
  });
  // Holds the steps back until the review shows the filled form; the checkbox is ticked next.
  await screen.findByText('The whole account');
}

beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));

takesEffectOnce({
  'a gift called back': {
    customer: 'history@vorlan.test',
    open: openGift,
    steps: ['Cancel transfer'],
    press: 'Yes, cancel it',
    request: 'DELETE /p2p/transfers/{id}',
    // Pairs the id with the status because cancelling keeps the id. A pair whose status changes
    // counts as one gone and one added, and the larger of the two, 1, is the effect.
    records: async () =>
      selectResult(await getPortfolioTransactionsV2({ query: {} })).transactions.map(
        ({ ref_id, details }) => [ref_id, details?.core?.status],
      ),
    done: /StatusCancelled/,
    reopened: { open: openGift, shows: /StatusCancelled/ },
    faults: ['a 500', RELOAD],
  },
  'a payment card': {
    open: at('VorlanCardOnboarding'),
    press: 'Get virtual card',
    request: 'POST /qard/orders',
    records: async () => selectResult(await getUserQards()).cards,
    done: /Your card is ready/,
    notDone: /We don’t know how/,
    faults: ['a 500'],
  },
  'stocks from another broker': {
    open: reviewStockTransfer,
    steps: [tick],
    press: 'Start transfer',
    request: 'POST /equities/acats',
    effect: 2,
    done: /Your transfer is on its way/,
    reopened: { open: at('TransactionsHistory'), shows: /HTWF/ },
    faults: ['a 500', RELOAD],
  },
  'a promotion': {
    customer: 'collector@vorlan.test',
    open: openOffer,
    press: 'Join',
    request: 'POST /rewards/incentives/{planName}/enroll',
    // The whole list is wrapped as a single record, so joining counts as 1 however many fields of
    // the plans change with it.
    records: async () => [selectResult(await listIncentivePlans())],
    done: /Trade for Bitcoin/,
    reopened: { open: openOffer, shows: /Trade for Bitcoin/ },
    faults: ['a 500', RELOAD],
  },
  'a spin': {
    open: at('SpinGame'),
    press: 'Or launch with a tap',
    request: 'PUT /rewards/spin_to_win/spin',
    // Counts spins by their keys, so a second spin under a new key would raise the count to 2.
    records: async () => Object.keys(selectResult(await getSpinHistory()).spins),
    done: /Next spin in/,
    reopened: { open: at('SpinGameCalendar'), shows: /Next spin in/ },
    faults: ['a 500', RELOAD],
  },
});
