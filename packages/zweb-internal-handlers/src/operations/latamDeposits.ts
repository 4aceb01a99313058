import { operation } from '../operation';
import { payload } from '../row';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import type { DirectFundingDepositRequest } from './directFunding';

/** Without it, the transfer needs none. */
const text = shape.optional(shape.text, 'none');

const fields = shape.record({
  status: shape.optional(shape.text),
  /** When the details, and the rate that goes with them, end; none where they last. */
  expire_time: text,
  alias: text,
  account_number: text,
  beneficiary_name: text,
  bank_name: text,
  reference: text,
  /** Of a PIX payment, in place of an account: what its QR code says. */
  pix_code: text,
  /** What will reach the balance. */
  credited: shape.optional(shape.record({ asset: shape.text, amount: shape.amount })),
});
export type LatamDepositDetails = TypeOf<typeof fields>;

/** They are for nothing unless they say where to send the money. */
const details = shape.refined(fields, ({ alias, account_number, pix_code }) =>
  Boolean(alias || account_number || pix_code),
);

/** Where to send one amount, at one rate. The same `request_id` gives the same details again. */
export const { createLatamDepositRequest } = operation('createLatamDepositRequest', {
  module: 'directFunding',
  method: 'POST',
  route: '/direct-funding/deposit/details',
  query: ['account_id', 'preferred_asset_name'],
  body: payload<DirectFundingDepositRequest & { request_id: string }>(),
  select: resultOf(details),
});
