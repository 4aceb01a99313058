import type { EntrypointDescriptor } from '../../../core/types';

/** All other kinds are deposits. */
export const WITHDRAWAL_ENTRYPOINTS: readonly EntrypointDescriptor['type'][] = [
  'withdraw',
  'withdrawCrypto',
  'withdrawFiat',
  'addWithdrawalAddress',
];
