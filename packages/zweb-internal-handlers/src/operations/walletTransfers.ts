import { operation } from '../operation';
import { payload } from '../row';
import { resultOf } from '../selectors';
import type { Shape, TypeOf } from '../shape';
import * as shape from '../shape';

/** Between two wallet accounts of one customer. */
export interface WalletTransferRequest {
  /** The app's own name for it: a second request of that name moves nothing. */
  request_id: string;
  from_account_id: string;
  to_account_id: string;
  asset: string;
  amount: string;
}

const text = shape.optional(shape.text);

const walletTransfer = shape.record({
  /** By which it is found again. */
  request_id: shape.optional(shape.text, 'none'),
  from_account_id: text,
  to_account_id: text,
  asset: text,
  amount: shape.optional(shape.decimal),
  status: shape.oneOf<'pending' | 'complete' | 'failed'>(),
  /** Of its transaction in the main account. */
  ref_id: text,
});
export type WalletTransfer = TypeOf<typeof walletTransfer>;

/** What the answer doesn't tell, the list does. */
const acceptedTransfer: Shape<WalletTransfer | undefined> = shape.optional(walletTransfer);

export const { createWalletTransfer } = operation('createWalletTransfer', {
  module: 'walletAccounts',
  method: 'POST',
  route: '/wallet-accounts/transfers',
  query: ['preferred_asset_name'],
  csrf: 'TRANSFERS',
  body: payload<WalletTransferRequest>(),
  select: resultOf(acceptedTransfer),
});

export const { listWalletTransfers } = operation('listWalletTransfers', {
  module: 'walletAccounts',
  method: 'GET',
  route: '/wallet-accounts/transfers',
  query: ['request_id', 'preferred_asset_name'],
  select: resultOf(shape.list(walletTransfer)),
});
