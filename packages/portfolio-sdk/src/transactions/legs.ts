/*
 * Defines the input that the builders share and turns a transaction's raw legs into detailed ones.
 */
import type { AssetInfo, ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { buildReceiveTotalTransactionDetail, buildSpendTotalTransactionDetail } from './amounts';

/** What every builder starts from. */
export interface BuilderInput {
  transaction: ConsolidatedTransaction;
  receiveAssetInfo?: AssetInfo;
  spendAssetInfo?: AssetInfo;
  quoteAssetInfo?: AssetInfo;
  /**
   * The whole list, for amounts outside the two legs, such as the swept balances in the auxiliary
   * ledger.
   */
  assetInfoList?: readonly AssetInfo[];
}

/**
 * Undefined when the transaction has no receive leg, which the builders use to choose a side.
 */
export const receiveLegOf = ({ transaction, receiveAssetInfo, quoteAssetInfo }: BuilderInput) =>
  transaction.receive &&
  buildReceiveTotalTransactionDetail({
    receive: transaction.receive,
    receiveAssetInfo,
    quoteAssetInfo,
  });

export const spendLegOf = ({ transaction, spendAssetInfo, quoteAssetInfo }: BuilderInput) =>
  transaction.spend &&
  buildSpendTotalTransactionDetail({ spend: transaction.spend, spendAssetInfo, quoteAssetInfo });
