/*
 * Describes deposits by card, phone wallet, PayPal, iDEAL and Ivy, and lets reachesItsEnds walk
 * each to its ends. Those approved on a provider's page get their outcome from answer, either
 * directly or through approved.
 */
import { METHOD_NAMES as NAMES } from '@frontend/funding-sdk';
import { enter, openFunding } from '../roads';
import { answer, approved } from './provider';
import { reachesItsEnds } from './reachesItsEnds';

// A declined card and a wallet that is called off have no leaves, so neither may add an entry or
// move the balance. PayPal is answered before Connect PayPal, since connecting opens the page. For
// iDEAL and Ivy no expired text is given, so the text for leaving must still show after 11
// minutes.
reachesItsEnds({
  'a deposit by card': {
    open: openFunding('depositAsset', 'USD', NAMES.CARD_PAY_DEPOSIT),
    steps: [/••••4242/, ...enter('75')],
    endings: {
      arrives: {
        by: ['Confirm deposit'],
        says: /is in your portfolio/,
        leaves: 'arrived',
        receipt: /••••/,
      },
    },
  },
  'a deposit by a declined card': {
    open: openFunding('depositAsset', 'USD', NAMES.CARD_PAY_DEPOSIT),
    steps: [/••••0002/, ...enter('75')],
    endings: { 'is refused': { by: ['Confirm deposit'], says: /didn’t approve/ } },
  },
  'a deposit by a phone’s wallet': {
    open: openFunding('depositAsset', 'USD', NAMES.WALLET_PAY_DEPOSIT),
    steps: [...enter('75'), 'Confirm deposit'],
    endings: {
      arrives: { by: ['Pay'], says: /is in your portfolio/, leaves: 'arrived' },
      'is called off': { by: ['Cancel'], says: /Confirm deposit/ },
    },
  },
  'a deposit by PayPal': {
    customer: 'dutch@vorlan.test',
    open: openFunding('depositAsset', 'EUR', NAMES.PAYPAL),
    steps: [answer('approve'), 'Connect PayPal', ...enter('75')],
    endings: {
      arrives: { by: ['Confirm deposit'], says: /is in your portfolio/, leaves: 'arrived' },
    },
  },
  'a deposit by iDEAL': {
    customer: 'dutch@vorlan.test',
    open: openFunding('depositAsset', 'EUR', NAMES.IDEAL),
    steps: enter('75'),
    endings: approved('Confirm deposit', {
      refused: /didn’t approve the payment/,
      left: /left before approving/,
    }),
  },
  'a deposit by Ivy': {
    customer: 'dutch@vorlan.test',
    open: openFunding('depositAsset', 'EUR', NAMES.IVY_DEPOSIT),
    steps: enter('75'),
    endings: approved('Confirm deposit', {
      refused: /didn’t approve/,
      left: /left before approving/,
    }),
  },
});
