/*
 * Builds the detailed record of one transaction. The asset details are looked up first, then the
 * entry for the transaction's type makes the amounts, and the facts that all types share are laid
 * over them.
 */
import type { AssetInfo, ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { findAssetInfo, findLegAssetInfo, legTotal } from './amounts';
import { buildExtendedBaseTransaction } from './extendedBuilders';
import { kindOf, readFacts } from './kinds';
import type { BuilderInput } from './legs';
import type { ExtendedConsolidatedTransaction } from './records';

/** Nothing only where nothing moved: a record that its own builder refuses shows plainly. */
export function buildExtendedConsolidatedTransaction(
  input: BuilderInput & { quote: string },
): ExtendedConsolidatedTransaction | undefined {
  const { transaction } = input;
  // A builder gives undefined when a leg it needs is missing, such as a dust sweep without a
  // receive leg. The base builder then works from whichever leg there is.
  const built = kindOf(transaction).extended(input) ?? buildExtendedBaseTransaction(input);
  const total = legTotal(built);
  // The spread order matters: facts replace builder fields of the same name, and total replaces
  // both.
  return (
    total && {
      ...built,
      ...readFacts(input),
      total,
      auxiliaryLedger: transaction.auxiliary_ledger,
    }
  );
}

export const createExtendedConsolidatedTransaction = (
  quote: string,
  transaction: ConsolidatedTransaction | undefined,
  assetInfoList?: readonly AssetInfo[],
) =>
  transaction &&
  buildExtendedConsolidatedTransaction({
    quote,
    transaction,
    receiveAssetInfo: findLegAssetInfo(assetInfoList, transaction.receive),
    spendAssetInfo: findLegAssetInfo(assetInfoList, transaction.spend),
    quoteAssetInfo: findAssetInfo(assetInfoList, quote),
    assetInfoList,
  });
