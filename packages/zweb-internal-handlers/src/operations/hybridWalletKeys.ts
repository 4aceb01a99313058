import { operation } from '../operation';
import { payload } from '../row';
import { resultOf } from '../selectors';
import * as shape from '../shape';

/** Asks for the key of a wallet. Only what its owner signs then brings it. */
export const { prepareHybridWalletExport, prepareHybridWalletExportCacheKeys } = operation(
  'prepareHybridWalletExport',
  {
    module: 'earnings',
    method: 'POST',
    route: '/earn/hybrid/wallets/{address}/export/prepare',
    query: ['account_id', 'preferred_asset_name'],
    /** In base64: the key is encrypted for its holder. */
    body: payload<{ recipient_public_key: string }>(),
    /** A request to the wallet service, as JSON text. */
    select: resultOf(shape.record({ wallet_request: shape.text })),
  },
);

/** From then on the wallet is the customer's own, and no vault uses it any more. */
export const { exportHybridWallet, exportHybridWalletCacheKeys } = operation('exportHybridWallet', {
  module: 'earnings',
  method: 'POST',
  route: '/earn/hybrid/wallets/{address}/export',
  query: ['account_id', 'preferred_asset_name'],
  /** An account with a second factor proves it too: the signature takes no more than an e-mail. */
  body: payload<{ wallet_request: string; signature: string; step_up?: string }>(),
  /** Both in base64. */
  select: resultOf(shape.record({ enc: shape.text, ciphertext: shape.text })),
});
