/*
 * Runs a few deposits with the gates of the newer funding API switched on, through the same
 * reachesItsEnds as the other ways. The gates are set once before the first test and set to false
 * after the last, so they hold for all the tests here.
 */
import { METHOD_NAMES as NAMES } from '@frontend/funding-sdk';
import { setLocalExperiments } from '@frontend/statsig';
import { enter, openFunding } from '../roads';
import { shows, tick } from '../steps';
import { answer } from './provider';
import { reachesItsEnds, type Way } from './reachesItsEnds';

const GATES = ['funding_api_v1_shadow', 'funding_api_v1_switchover', 'funding_api_v0_kill'];

const switchTo = (isNewer: boolean) =>
  setLocalExperiments(Object.fromEntries(GATES.map((gate) => [gate, isNewer])));

beforeAll(() => switchTo(true));
afterAll(() => switchTo(false));

/**
 * Wraps one list of steps as a lone arriving ending. The steps are optional in Way but required in
 * an ending, hence the fallback to an empty list.
 */
const arrives = (by: Way['steps'], says: RegExp): Way['endings'] => ({
  arrives: { by: by ?? [], says, leaves: 'arrived' },
});

// Its records tell neither a fee in per cent nor the accounts that are linked in the same place.
reachesItsEnds({
  'by the newer API, a deposit by card': {
    open: openFunding('depositAsset', 'USD', NAMES.CARD_PAY_DEPOSIT),
    steps: [/••••4242/, ...enter('75'), () => shows(/You receive\$73\.12/)],
    endings: arrives(['Confirm deposit'], /\$73\.12 is in your portfolio/),
  },
  'by the newer API, a deposit by PayPal': {
    open: openFunding('depositAsset', 'USD', NAMES.PAYPAL),
    steps: [answer('approve'), 'Connect PayPal', ...enter('75')],
    endings: arrives(['Confirm deposit'], /is in your portfolio/),
  },
  'by the newer API, a deposit from a linked bank': {
    open: openFunding('depositAsset', 'USD', NAMES.PLAID_US_DEPOSIT),
    steps: [...enter('75'), tick],
    endings: arrives(['Confirm deposit'], /is in your portfolio/),
  },
});
