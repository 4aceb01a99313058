import {
  type AssetInfo,
  type ConsolidatedTransaction,
  type ConsolidatedTransactionLeg,
  type getPortfolioTransactionsV2,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { findAssetInfo, findLegAssetInfo } from './amounts';
import { kindOf, readFacts } from './kinds';
import type { BuilderInput } from './legs';
import type { TransactionListItem } from './records';
import { buildBaseTransaction } from './rowBuilders';
import { isConsolidatedSimpleOrderTransaction, isConsolidatedTradeTransaction } from './typeTests';

interface RowInput extends Omit<BuilderInput, 'assetInfoList'> {
  quote: string;
  assetInfo: readonly AssetInfo[];
}

/** Nothing only where nothing moved: a record that its own builder refuses shows plainly. */
export function createTransactionListItem(row: RowInput): TransactionListItem | undefined {
  const input = { ...row, assetInfoList: row.assetInfo };
  const amounts = kindOf(row.transaction).row(input) ?? buildBaseTransaction(input);
  return amounts && { ...readFacts(input), ...amounts, raw: row.transaction };
}

/** One position for each record; that of a record without a row stays empty. */
export function createTransactionsList(
  quote: string,
  transactions: readonly ConsolidatedTransaction[] | undefined,
  assetInfo: readonly AssetInfo[] = [],
): (TransactionListItem | undefined)[] | undefined {
  const quoteAssetInfo = findAssetInfo(assetInfo, quote);
  // A share can have the name of a coin.
  const infoOf = (leg: ConsolidatedTransactionLeg | undefined) =>
    leg?.amount.class === 'equity' ? undefined : findLegAssetInfo(assetInfo, leg);
  return transactions?.map((transaction) =>
    createTransactionListItem({
      quote,
      transaction,
      assetInfo,
      quoteAssetInfo,
      spendAssetInfo: infoOf(transaction.spend),
      receiveAssetInfo: infoOf(transaction.receive),
    }),
  );
}

/** The trades and quoted orders of one page, in its order. */
export const combineAllTradeTransactions = (
  answer: Awaited<ReturnType<typeof getPortfolioTransactionsV2>>,
  quote: string,
  assetInfo: readonly AssetInfo[],
): TransactionListItem[] =>
  selectResult(answer)
    .transactions.flatMap(
      (transaction) => createTransactionListItem({ quote, transaction, assetInfo }) ?? [],
    )
    .filter(
      (row) => isConsolidatedTradeTransaction(row) || isConsolidatedSimpleOrderTransaction(row),
    );
