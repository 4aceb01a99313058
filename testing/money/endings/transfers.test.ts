/*
 * Covers deposits that the customer sends from elsewhere after the app has shown an address, a
 * reference, a code or account details. The steps of a way lead to those details, and its ending
 * then has the sandbox backend play the payer before a clock moves on. Two clocks matter here:
 * later advances the backend alone, while muchLater also moves the app's own time and runs its
 * overdue timers, so that details expire on screen.
 */
import { METHOD_NAMES as NAMES } from '@frontend/funding-sdk';
import { encodeDepositRequest } from '@frontend/zweb-internal-handlers';
import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { encodeLightningRequest } from '../../../sandbox/features/funding/lightningRequests';
import type { Backend } from '../../../sandbox/testing/steer';
import { enter, openFunding } from '../roads';
import { fill, type Steps, shows } from '../steps';
import { DEMO, later, MINUTE_MS, muchLater, reachesItsEnds, type Way } from './reachesItsEnds';

interface Transfer {
  email?: string;
  asset: string;
  amount: string;
  method?: string;
}
/**
 * The transfer is spread after the default, so its own email wins: SEPA reaches the Dutch
 * customer, while BILL, which names none, goes to DEMO. The email must be that of the way's
 * customer, or the money lands with somebody else.
 */
const send = (transfer: Transfer) => (backend: Backend) =>
  backend.control('sendDeposit', { email: DEMO, ...transfer });

/** Money that comes by itself, while its details are shown. */
const transferred = (transfer: Transfer, tooLittle: string): Way['endings'] => ({
  arrives: {
    by: [send(transfer), () => shows(/is on its way/), later(MINUTE_MS)],
    says: /is in your portfolio/,
    leaves: 'arrived',
  },
  'is turned away': {
    by: [send({ ...transfer, amount: tooLittle }), () => shows(/on its way/), later(MINUTE_MS)],
    says: /didn’t arrive/,
    leaves: 'failed',
    receipt: /The amount was below the minimum/,
  },
});

const payLightningRequest = (backend: Backend) =>
  backend.control('payLightningRequest', { email: DEMO });

/** An amount that the customer's bank sends to details, which hold for a while. */
function paidToDetails(email: string, details: RegExp): Way['endings'] {
  // Gives back a step instead of paying at once, so the payment happens when the ending is walked.
  // pay() leaves isRefused undefined, and pay(true) asks for a refusal.
  const pay = (isRefused?: boolean) => (backend: Backend) =>
    backend.control('payLatamDeposit', { email, isRefused });
  // Both endings demand that the details leave the screen once the payment is settled. Only the
  // backend's clock moves by the minute, so they cannot go merely because the app's time ran out.
  return {
    arrives: {
      by: [pay(), later(MINUTE_MS)],
      says: /is in your portfolio/,
      saysNoMore: details,
      leaves: 'arrived',
    },
    'is refused': {
      by: [pay(true), later(MINUTE_MS)],
      says: /didn’t arrive/,
      saysNoMore: details,
      leaves: 'failed',
      receipt: /an account that isn’t in your name/,
    },
  };
}

/** Longer than a PIX code holds, and less than a session. */
const expire = muchLater(11 * MINUTE_MS);

/**
 * The order is the point: the payment is made first and the time runs out after it. The screen
 * must then tell of the arrival and not of an expiry.
 */
const atTheLastMoment = (pay: Steps[number]): Way['endings'][string] => ({
  by: [pay, expire],
  says: /is in your portfolio/,
  saysNoMore: /expired/,
  leaves: 'arrived',
});

/** The backend's own request holds longer than a session, and stays open to be paid. */
const createdLongAgo = async (backend: Backend) => {
  const payload = { asset: 'BTC', method: NAMES.BITCOIN_LIGHTNING, amount: '0.001' };
  // Made before the fault is set, so that a request is on the backend's side for
  // payLightningRequest to pay.
  await encodeDepositRequest({ query: {}, payload });
  // Dated 55 minutes back, the request is 66 minutes old once expire has added its 11. The way
  // counts on it running out between these two ages. The amount must equal the one typed in the
  // steps.
  const request = encodeLightningRequest(new Decimal('0.001'), Date.now() - 55 * MINUTE_MS);
  const body = { result: { deposit_request: request }, errors: [] };
  await backend.fault({ route: 'POST /deposits/request', body });
};

/**
 * One record serves as customer, method and transfer, which keeps the three in agreement.
 */
const SEPA = { email: 'dutch@vorlan.test', asset: 'EUR', method: NAMES.BANKING_CIRCLE_SEPA };
const BILL = { asset: 'CAD', method: NAMES.BILL_PAY_APAYLO };

// The last argument of transferred is an amount that gets turned away: a bill payment of 200
// arrives, one of 5 does not. PIX adds two endings about expiry to those of paidToDetails, and the
// one that is never paid must leave no entry behind.
reachesItsEnds({
  'a European bank transfer': {
    customer: SEPA.email,
    open: openFunding('depositAsset', 'EUR', SEPA.method),
    steps: ['I understand', () => screen.findByText('Reference')],
    endings: transferred({ ...SEPA, amount: '200' }, '0.5'),
  },
  'a bill payment': {
    situations: ['canadian'],
    open: openFunding('depositAsset', 'CAD', BILL.method),
    steps: ['I understand', () => shows(/Apaylo Finance/)],
    endings: transferred({ ...BILL, amount: '200' }, '5'),
  },
  'a deposit of coins': {
    open: openFunding('depositAsset', 'XLM'),
    steps: ['I understand', () => screen.findByTestId('DepositQRCode')],
    endings: transferred({ asset: 'XLM', amount: '50' }, '0.5'),
  },
  'a deposit by Lightning': {
    open: openFunding('depositAsset', 'BTC', NAMES.BITCOIN_LIGHTNING),
    steps: [
      () => shows(/Create request/),
      ...'0.001',
      'Create request',
      () => screen.findByTestId('DepositQRCode'),
    ],
    endings: {
      arrives: {
        by: [payLightningRequest],
        says: /is in your portfolio/,
        leaves: 'arrived',
      },
    },
  },
  'a deposit by a Lightning request that soon expires': {
    open: openFunding('depositAsset', 'BTC', NAMES.BITCOIN_LIGHTNING),
    steps: [
      createdLongAgo,
      () => shows(/Create request/),
      ...'0.001',
      'Create request',
      () => screen.findByTestId('DepositQRCode'),
    ],
    endings: {
      'is made at the last moment': atTheLastMoment(payLightningRequest),
      'is never made': { by: [expire], says: /This request has expired.*Create a new request/ },
    },
  },
  'a bank transfer': {
    open: openFunding('depositAsset', 'USD', NAMES.FEDWIRE),
    steps: ['I understand', () => screen.findByText('Reference')],
    endings: transferred({ asset: 'USD', amount: '200', method: NAMES.FEDWIRE }, '0.5'),
  },
  'a deposit by PIX': {
    customer: 'brazilian@vorlan.test',
    open: openFunding('depositAsset', 'BRL'),
    steps: [
      'I understand',
      fill('CPF or CNPJ', '111.444.777-35'),
      'Continue',
      ...enter('500', 'Get PIX code'),
      () => shows(/Copy PIX code/),
    ],
    endings: {
      ...paidToDetails('brazilian@vorlan.test', /Copy PIX code|Pay within/),
      'is made at the last moment': atTheLastMoment((backend) =>
        backend.control('payLatamDeposit', { email: 'brazilian@vorlan.test' }),
      ),
      'is never made': { by: [expire], says: /expired.*Get new details/ },
    },
  },
  'a deposit by SPEI': {
    customer: 'mexican@vorlan.test',
    open: openFunding('depositAsset', 'MXN'),
    steps: [
      'I understand',
      fill('CURP or RFC', 'GODE561231GR8'),
      'Continue',
      ...enter('900', 'Get SPEI details'),
      () => shows(/Pay within/),
    ],
    endings: paidToDetails('mexican@vorlan.test', /Pay within|Beneficiary/),
  },
  'a deposit in Argentine pesos': {
    customer: 'argentinian@vorlan.test',
    open: openFunding('depositAsset', 'ARS'),
    steps: [
      'I understand',
      fill('CUIT or CUIL', '20-12345678-6'),
      fill('CBU, CVU or alias', 'mi.alias.banco'),
      'Continue',
      ...enter('90000'),
      () => shows(/Pay within/),
    ],
    endings: paidToDetails('argentinian@vorlan.test', /Pay within|Beneficiary/),
  },
});
