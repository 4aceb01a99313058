/*
 * Describes deposits that go through a customer's bank, as a table that reachesItsEnds turns into
 * one test for each pair of way and ending. Each way opens its method and takes its shared steps,
 * and the chosen ending then goes on with its own. BLIK and Interac take their endings from
 * approved, while the others spell theirs out. Importing from ./provider also mocks the opening of
 * provider pages for these tests, so the last answer given decides what such a page returns.
 */
import { METHOD_NAMES as NAMES } from '@frontend/funding-sdk';
import { fireEvent, screen } from '@testing-library/react';
import { enter, openFunding } from '../roads';
import { shows, tick } from '../steps';
import { answer, approved } from './provider';
import { later, MINUTE_MS, reachesItsEnds } from './reachesItsEnds';

// An ending without leaves expects no new entry in the history and an unchanged balance, as where
// open banking or Etana is refused. An answer has to come before the button that opens the page,
// because the mock reads it at that moment. With Etana the amount travels in the answer: 640
// arrives, while 20 is first shown as on its way and then fails as below the minimum. The wait for
// that text keeps the clock from moving before the deposit is there.
reachesItsEnds({
  'a deposit by BLIK': {
    customer: 'polish@vorlan.test',
    open: openFunding('depositAsset', 'PLN', NAMES.ADYEN_BLIK),
    steps: [
      ...enter('200'),
      () => shows(/Create a BLIK code/),
      async () =>
        fireEvent.change(await screen.findByRole('textbox'), { target: { value: '777123' } }),
      'Continue',
      'Confirm deposit',
      () => shows(/Open my bank/),
    ],
    endings: approved('Open my bank', {
      refused: /wasn’t approved/,
      left: /Approve the payment in your bank’s app/,
      expired: /wasn’t approved/,
    }),
  },
  'a deposit by Interac': {
    situations: ['canadian'],
    open: openFunding('depositAsset', 'CAD', NAMES.INTERAC_E_TRANSFER),
    steps: [...enter('75'), 'Confirm deposit', () => shows(/Continue with Interac/)],
    endings: approved('Continue with Interac', {
      refused: /wasn’t approved/,
      left: /Continue with Interac/,
      expired: /wasn’t approved/,
    }),
  },
  'a deposit from a linked bank': {
    open: openFunding('depositAsset', 'USD', NAMES.PLAID_US_DEPOSIT),
    steps: [...enter('75'), tick],
    endings: {
      arrives: {
        by: ['Confirm deposit'],
        says: /is in your portfolio/,
        leaves: 'arrived',
        receipt: /Meadow Savings/,
      },
    },
  },
  'a deposit by open banking': {
    customer: 'totp@vorlan.test',
    open: openFunding('depositAsset', 'EUR', NAMES.BANKING_CIRCLE_PLAID_EU_PLAID),
    // The instant transfer, which is chosen at first, is never on its way.
    steps: [/^Polder Bank/, /^SEPA Instant/, 'SEPA', ...enter('120'), 'Confirm deposit'],
    endings: {
      arrives: {
        by: ['Succeed', () => shows(/on its way/), later(MINUTE_MS)],
        says: /is in your portfolio/,
        leaves: 'arrived',
      },
      'is returned': {
        situations: ['failingDeposits'],
        by: ['Succeed', () => shows(/on its way/), later(MINUTE_MS)],
        says: /wasn’t added to your balance/,
        leaves: 'failed',
        receipt: /returned it/,
      },
      'is refused': { by: ['Fail'], says: /wasn’t approved/ },
    },
  },
  'a deposit from Etana': {
    customer: 'yen@vorlan.test',
    open: openFunding('depositAsset', 'USD', NAMES.ETANA_CUSTODY),
    endings: {
      'is refused': { by: [answer('refuse'), 'Continue to Etana'], says: /Nothing was released/ },
      arrives: {
        by: [
          answer('approve&amount=640'),
          'Continue to Etana',
          () => shows(/is on its way/),
          later(MINUTE_MS),
        ],
        says: /is in your portfolio/,
        leaves: 'arrived',
      },
      'is turned away': {
        by: [
          answer('approve&amount=20'),
          'Continue to Etana',
          () => shows(/is on its way/),
          later(MINUTE_MS),
        ],
        says: /didn’t arrive/,
        leaves: 'failed',
        receipt: /below the minimum/,
      },
    },
  },
});
