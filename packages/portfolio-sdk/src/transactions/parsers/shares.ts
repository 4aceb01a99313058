/*
 * Flattens the details of dividends, stock splits and share transfers between brokers into records
 * for display. Dividends also look up asset information in the caller's list. A split takes the
 * whole transaction, because its share counts come from the spend and receive legs and not from
 * the details.
 */
import type { AssetInfo, ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import {
  absDecimalText,
  buildConsolidatedTransactionAmountDetail,
  findAssetInfo,
} from '../amounts';
import { coreOf, type Details } from './details';

/** The asset whose holding paid a dividend. */
export interface DividendTriggerAsset {
  asset: string;
  class: string;
  name?: string;
  displayDecimals?: number;
  decimals?: number;
  virtual?: boolean;
}

export function parseDividendTransactionDetails(
  type: string,
  details: Details,
  assetInfoList?: readonly AssetInfo[],
) {
  const { trigger_asset: trigger, per_share_amount: perShare } = coreOf(details);
  const info = findAssetInfo(assetInfoList, trigger?.asset);
  // Without a trigger asset this stays undefined; with one that the list lacks, asset and class
  // are kept and the looked-up members are undefined.
  const trigger_asset: DividendTriggerAsset | undefined = trigger && {
    asset: trigger.asset,
    class: trigger.class,
    name: info?.name,
    displayDecimals: info?.display_decimals,
    decimals: info?.decimals,
    virtual: info?.virtual,
  };
  // Only a per-share amount of class 'equity' makes a stock dividend, so a missing amount counts
  // as cash.
  return {
    type,
    dividend_type: perShare?.class === 'equity' ? ('stock' as const) : ('cash' as const),
    trigger_asset,
    per_share_amount:
      perShare &&
      buildConsolidatedTransactionAmountDetail({
        ...perShare,
        assetInfo: findAssetInfo(assetInfoList, perShare.asset),
      }),
  };
}

export type DividendTransactionDetails = ReturnType<typeof parseDividendTransactionDetails>;

/**
 * The spend leg is negative, so the sign is dropped; a missing leg or amount gives an empty text.
 */
const sharesOf = (leg: ConsolidatedTransaction['spend']) =>
  leg?.amount?.amount ? absDecimalText(leg.amount.amount) : '';

export function parseStockSplitTransactionDetails(transaction: ConsolidatedTransaction) {
  const core = coreOf(transaction.details);
  const before = sharesOf(transaction.spend);
  const after = sharesOf(transaction.receive);
  // Guards the division below against an empty count and against zero. From 0.0000001 to 0.0000003
  // shares the rate is 3; without a usable count it is 0.
  const hasRate = after !== '' && before !== '' && before !== '0';
  return {
    type: transaction.type,
    action_type: core.action_type ?? 'split',
    activity_status: core.activity_status ?? 'executed',
    split_direction: core.split_direction ?? 'forward',
    shares_before_split: before,
    shares_after_split: after,
    rate_per_share: hasRate ? Decimal.div(after, before).toNumber() : 0,
  };
}

export type StockSplitTransactionDetails = ReturnType<typeof parseStockSplitTransactionDetails>;

export function parseAcatsTransferTransactionDetails(type: string, details: Details) {
  const core = coreOf(details);
  // Either the text 'full' or an object with a `partial` member. Anything but 'full' is reported
  // as partial, a missing value included, and the asset count can then still be undefined.
  const transfer = core.transfer_type;
  return {
    type,
    brokerName: core.broker_name ?? '',
    brokerNumber: core.broker_number ?? '',
    accountNumber: core.account_number ?? '',
    customerFullName: core.customer_full_name ?? '',
    transferType: transfer === 'full' ? ('full' as const) : ('partial' as const),
    assetCount: transfer === 'full' ? undefined : transfer?.partial?.asset_count,
  };
}

export type AcatsTransferTransactionDetails = ReturnType<
  typeof parseAcatsTransferTransactionDetails
>;
