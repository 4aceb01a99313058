/*
 * Describes withdrawals of coins, to banks and as cash, and has reachesItsEnds follow each to its
 * ends. Most share the endings of withdrawn, which confirms, waits until the app has accepted, and
 * then advances the backend's clock by three minutes. A withdrawal lowers the balance while it is
 * still under way, and must have given everything back once it has failed or been cancelled.
 */
import { METHOD_NAMES as NAMES } from '@frontend/funding-sdk';
import { screen } from '@testing-library/react';
import { enter, openFunding } from '../roads';
import { fill, shows } from '../steps';
import { later, MINUTE_MS, reachesItsEnds, type Way } from './reachesItsEnds';

/** An instant one may have ended by then. */
const accepted = () => shows(/on its way|We’ve sent|back in your/);

/**
 * The pattern passed in concerns the arriving end alone, where it names the destination. A
 * returned withdrawal must say on its receipt that it was returned, whatever is passed.
 */
const withdrawn = (receipt?: RegExp): Way['endings'] => ({
  arrives: {
    by: ['Confirm withdrawal', accepted, later(3 * MINUTE_MS)],
    says: /We’ve sent/,
    leaves: 'arrived',
    receipt,
  },
  'is returned': {
    situations: ['failingWithdrawals'],
    by: ['Confirm withdrawal', accepted, later(3 * MINUTE_MS)],
    says: /back in your/,
    leaves: 'failed',
    receipt: /returned it/,
  },
});

// Receipts are matched on part of the destination: 9719 are the last digits of the CLABE typed in
// the steps. Cash is already sent by the shared steps, so waiting for the customer needs no
// further step. Its wait for $3.99, the part of 103.99 above 100, holds back the next Continue
// until that figure is shown. For the collected cash any text on screen will do, as the entry,
// receipt and notification decide.
reachesItsEnds({
  'a withdrawal of coins': {
    open: openFunding('withdraw', 'ETH', 'Ether (Hex)'),
    steps: enter('0.1'),
    endings: {
      ...withdrawn(/Ethereum/),
      'waits for an approval': {
        situations: ['organizationMember'],
        by: ['Confirm withdrawal'],
        says: /approv/,
        leaves: 'under way',
      },
    },
  },
  'a withdrawal to a bank': {
    open: openFunding('withdraw', 'USD', NAMES.ACH),
    steps: enter('50'),
    endings: withdrawn(/Everyday checking •••• 7823/),
  },
  'an instant withdrawal': {
    open: openFunding('withdraw', 'USD', NAMES.PLAID_US_WITHDRAWAL_RTP),
    steps: enter('50'),
    endings: withdrawn(/Meadow Savings •••• 6021/),
  },
  'a withdrawal by PIX': {
    customer: 'brazilian@vorlan.test',
    open: openFunding('withdraw', 'BRL', NAMES.PAYAMIGO_PIX),
    steps: [
      'I understand',
      fill('CPF or CNPJ', '111.444.777-35'),
      'Continue',
      fill('CPF or CNPJ', '111.444.777-35'),
      'Continue',
      ...enter('500'),
    ],
    endings: withdrawn(/111/),
  },
  'a withdrawal by SPEI': {
    customer: 'mexican@vorlan.test',
    open: openFunding('withdraw', 'MXN', NAMES.PAYAMIGO_SPEI),
    steps: [
      'I understand',
      fill('CURP or RFC', 'GODE561231GR8'),
      'Continue',
      fill('CLABE', '032180000118359719'),
      'Continue',
      ...enter('900'),
    ],
    endings: withdrawn(/9719/),
  },
  'a withdrawal in Argentine pesos': {
    customer: 'argentinian@vorlan.test',
    open: openFunding('withdraw', 'ARS', NAMES.PAYAMIGO_AR_OBT),
    steps: [
      'I understand',
      fill('CUIT or CUIL', '20-12345678-6'),
      fill('CBU, CVU or alias', 'mi.alias.banco'),
      'Continue',
      ...enter('90000'),
    ],
    endings: withdrawn(/mi\.alias\.banco/),
  },
  'a European withdrawal': {
    customer: 'totp@vorlan.test',
    open: openFunding('withdraw', 'EUR', NAMES.BANKING_CIRCLE_SEPA),
    steps: enter('50'),
    endings: withdrawn(),
  },
  'cash to pick up': {
    open: openFunding('withdrawFiat', 'USD', NAMES.MONEYGRAM),
    steps: [
      'Continue',
      ...enter('103.99'),
      () => screen.findByText('$3.99'),
      'Continue',
      'I agree',
      'Confirm and send',
      () => shows(/Find a location/),
    ],
    endings: {
      'waits for the customer': { by: [], says: /You can collect/, leaves: 'under way' },
      'is collected': { by: [later(31 * MINUTE_MS)], says: /./, leaves: 'arrived' },
      'is called off': {
        by: ['View receipt or cancel', 'Cancel transfer', 'Yes, cancel it'],
        says: /Transfer cancelled/,
        leaves: 'cancelled',
      },
    },
  },
});
