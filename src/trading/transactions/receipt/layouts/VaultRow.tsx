/*
 * Shows the vault of a transaction as a receipt row. If the strategy is found among the hybrid
 * strategies, the row can be pressed and opens the panel about that vault. Otherwise it is a plain
 * row with the stored name.
 */
import type { ExtendedConsolidatedTransaction } from '@frontend/portfolio-sdk';
import { useListStrategies } from '@frontend/zweb-internal-handlers';
import { useRootNavigation } from '../../../../base/navigation';
import { getHybridVaultName } from '../hybridVaults';
import { FieldRow } from '../rows/fieldRows';
import { TransactionLabelValueItem } from '../rows/TransactionLabelValueItem';
import { useTranslation } from '../texts';

/** A vault that is no longer offered has only the name that the transaction kept. */
export function VaultRow({
  strategyId,
  vaultName,
}: Pick<ExtendedConsolidatedTransaction, 'strategyId' | 'vaultName'>) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Switched off without a strategy id, as FactsCard puts this row on receipts that have no vault
  // too.
  const { data } = useListStrategies({
    params: { query: { lock_type: ['hybrid'] } },
    options: { enabled: Boolean(strategyId) },
  });
  // Before the list has loaded this is undefined, so the plain row can show first and turn into
  // the pressable one later.
  const vault = data?.items.find(({ id }) => id === strategyId);
  const label = t('EARN_INPUT_FLOW.REVIEW.INFO.HYBRID_VAULT');
  if (!vault) return <FieldRow label={label} value={vaultName} />;
  return (
    <TransactionLabelValueItem
      label={label}
      onPress={() => navigation.navigate('HybridVaultInfoPanel', { vault })}
      showDottedUnderline
      value={getHybridVaultName(vault, t)}
    />
  );
}
