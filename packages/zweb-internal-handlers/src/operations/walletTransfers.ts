import { operation } from '../operation';
import { payload } from '../row';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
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

const walletTransfer = shape.record({
  request_id: shape.text,
  from_account_id: shape.text,
  to_account_id: shape.text,
  asset: shape.text,
  amount: shape.decimal,
  status: shape.oneOf<'pending' | 'complete' | 'failed'>(),
  /** Of its transaction in the main account. */
  ref_id: shape.text,
});
export type WalletTransfer = TypeOf<typeof walletTransfer>;

export const { createWalletTransfer } = operation('createWalletTransfer', {
  module: 'walletAccounts',
  method: 'POST',
  route: '/wallet-accounts/transfers',
  query: ['preferred_asset_name'],
  csrf: 'TRANSFERS',
  body: payload<WalletTransferRequest>(),
  select: resultOf(walletTransfer),
});

export const { listWalletTransfers } = operation('listWalletTransfers', {
  module: 'walletAccounts',
  method: 'GET',
  route: '/wallet-accounts/transfers',
  query: ['request_id', 'preferred_asset_name'],
  select: resultOf(shape.completeList(walletTransfer)),
});
