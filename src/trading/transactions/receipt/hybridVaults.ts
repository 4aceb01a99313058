/*
 * Turns the vault type of an earn strategy into the texts and the provider that the app shows for
 * it. The exported getters all go through one table, and the allowed text keys are typed from that
 * table too. Callers pass in their own translate function, so nothing here is a hook.
 */
import type { Translate } from '@frontend/monorepo-intl-legacy';
import { lookUp } from '@frontend/portfolio-sdk';
import type { EarnStrategy } from '@frontend/zweb-internal-handlers';

export type HybridVault = Pick<EarnStrategy, 'lock_type'>;

const VAULTS = {
  balanced: { key: 'BALANCED_VAULT', provider: 'Chaos Labs' },
  frontier_high_yield: { key: 'FRONTIER_HIGH_YIELD_VAULT', provider: 'Sentora' },
  high_yield: { key: 'HIGH_YIELD_VAULT', provider: 'Chaos Labs' },
} as const;

type Key = (typeof VAULTS)[keyof typeof VAULTS]['key'];

const find = ({ lock_type }: HybridVault) => lookUp(VAULTS, lock_type.vault_type ?? '');

/**
 * A type that is not in the table is worded as the high yield vault, so the name, title and
 * description always have a key.
 */
const keyOf = (vault: HybridVault) => (find(vault) ?? VAULTS.high_yield).key;

export const getHybridVaultName = (
  vault: HybridVault,
  t: Translate<`EARN.SELECT_STRATEGY.${Key}`>,
) => t(`EARN.SELECT_STRATEGY.${keyOf(vault)}`);

export const getHybridVaultDetailedName = (
  vault: HybridVault,
  t: Translate<`EARN.HYBRID_STRATEGY_INFO_SHEET.${Key}_TITLE`>,
) => t(`EARN.HYBRID_STRATEGY_INFO_SHEET.${keyOf(vault)}_TITLE`);

export const getHybridVaultDescription = (
  vault: HybridVault,
  t: Translate<`EARN.HYBRID_STRATEGY_INFO_SHEET.${Key}_DESCRIPTION`>,
) => t(`EARN.HYBRID_STRATEGY_INFO_SHEET.${keyOf(vault)}_DESCRIPTION`);

/**
 * There is no fallback here: an unknown type gives undefined, not the provider of the high yield
 * vault.
 */
export const getHybridVaultProvider = (vault: HybridVault) => find(vault)?.provider;
