import type { HybridWallet } from '@frontend/zweb-internal-handlers';
import { hashOf } from '../../seeds/seedEvents';
import { movesOf, type Saver } from './book';
import { strategiesFor } from './strategies';

/** The customer gets one with their first vault. */
export function hybridWalletsOf(saver: Saver): HybridWallet[] {
  const hasVault = strategiesFor(saver.customer).some(
    (strategy) => strategy.lock_type.type === 'hybrid' && movesOf(saver, strategy).length > 0,
  );
  if (!hasVault) return [];
  const address = `0x${hashOf(`vaults of ${saver.customer.accountId}`).slice(0, 40)}`;
  return [{ network: 'ethereum', wallet: { address, state: 'ready' } }];
}
