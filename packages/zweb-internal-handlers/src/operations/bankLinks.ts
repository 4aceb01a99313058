import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { acceptedTransfer } from './fundingRecords';
import type { FundingSecondFactor } from './withdrawals';

export interface DepositOrder {
  asset: string;
  /** All that is drawn, with its fee. */
  amount: string;
  /** Made by the app. The same id never deposits twice, and finds the status of a lost answer. */
  request_id: string;
}

export interface LinkedAccountReference {
  item_id: string;
  account_id: string;
}

const POST = { module: 'deposits', method: 'POST', query: ['account_id'] } as const;

/** Only what leads on to the first of its accounts: the link itself has been made. */
const linkedBank = shape.record({
  item_id: shape.text,
  accounts: shape.list(shape.record({ account_id: shape.text })),
});

const linkToken = shape.record({ link_token: shape.text });

export const { createPlaidLinkToken } = operation('createPlaidLinkToken', {
  ...POST,
  route: '/deposits/plaid/link-token',
  body: payload<{ asset: string; item_id?: string; android_package_name?: string }>(),
  select: resultOf(linkToken),
});

export const { exchangePlaidPublicToken } = operation('exchangePlaidPublicToken', {
  ...POST,
  route: '/deposits/plaid/exchange',
  body: payload<{ asset: string; public_token: string; item_id?: string }>(),
  select: resultOf(shape.record({ bank: linkedBank })),
});

export const { removePlaidAccount } = operation('removePlaidAccount', {
  ...POST,
  route: '/deposits/plaid/remove-account',
  body: payload<LinkedAccountReference>(),
  select: withoutContent,
});

export const { createPlaidDeposit } = operation('createPlaidDeposit', {
  ...POST,
  route: '/deposits/plaid',
  body: payload<
    DepositOrder & LinkedAccountReference & FundingSecondFactor & { auto_convert_to?: string }
  >(),
  select: resultOf(acceptedTransfer),
});

const institution = shape.record({ institution_id: shape.text, name: shape.text });
export type PlaidInstitution = TypeOf<typeof institution>;

export const { listPlaidInstitutions, useListPlaidInstitutions } = query('listPlaidInstitutions', {
  module: 'deposits',
  method: 'GET',
  route: '/deposits/plaid/institutions',
  query: ['asset'],
  select: resultOf(shape.list(institution)),
});

/** Moves nothing yet: its token lets the customer consent to this one payment at their bank. */
export const { createPlaidPaymentConsent } = operation('createPlaidPaymentConsent', {
  ...POST,
  route: '/deposits/plaid/payment-consents',
  body: payload<
    DepositOrder & {
      method: string;
      institution_id: string;
      scheme: string;
      android_package_name?: string;
    }
  >(),
  select: resultOf(linkToken),
});

export const { executePlaidPayment } = operation('executePlaidPayment', {
  ...POST,
  route: '/deposits/plaid/payments',
  body: payload<{ public_token: string } & FundingSecondFactor>(),
  select: resultOf(acceptedTransfer),
});

/** The deposit stays pending until the customer answers it at its `payment_url`. */
export const { createInteracRequest } = operation('createInteracRequest', {
  ...POST,
  route: '/deposits/interac',
  body: payload<DepositOrder & FundingSecondFactor>(),
  select: resultOf(acceptedTransfer),
});
