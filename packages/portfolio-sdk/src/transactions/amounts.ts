import type {
  AssetInfo,
  ConsolidatedTransactionAmount,
  ConsolidatedTransactionLeg,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** Signed as on the wire: negative where it left the account. */
export interface ConsolidatedTransactionAmountDetail extends ConsolidatedTransactionAmount {
  assetInfo?: AssetInfo;
}

type Detail = ConsolidatedTransactionAmountDetail;

/** One leg of a transaction. The quoted figures are the backend's own, at the time of it. */
export interface TransactionTotalDetail {
  amount?: Detail;
  fee?: Detail;
  total?: Detail;
  quotedAmount?: Detail;
  quotedFee?: Detail;
  quotedTotal?: Detail;
}

/** A balance that earns or is on hold carries a suffix, such as "ETH.S", which its asset has not. */
export const trimAssetSuffix = (name: string): string => name.replace(/\.([BFMPS]|HOLD)$/, '');

const indexes = new WeakMap<readonly AssetInfo[], ReadonlyMap<string, AssetInfo>>();

/** By the exact name; of two entries for one asset the first counts. */
export function findAssetInfo(list: readonly AssetInfo[] | undefined, name: string | undefined) {
  if (!list || !name) return undefined;
  let index = indexes.get(list);
  if (!index) {
    index = new Map([...list].reverse().map((info) => [info.asset, info]));
    indexes.set(list, index);
  }
  return index.get(name);
}

export const findLegAssetInfo = (
  list: readonly AssetInfo[] | undefined,
  leg: { amount: ConsolidatedTransactionAmount } | undefined,
) =>
  // The list has no shares, only the coins whose codes some of them have.
  leg && leg.amount.class !== 'equity'
    ? findAssetInfo(list, trimAssetSuffix(leg.amount.asset))
    : undefined;

export const absDecimalText = (amount: string) => new Decimal(amount).abs().toFixed();

/** Named as the customer knows the asset. What follows the dot of a share is its share class. */
export const buildConsolidatedTransactionAmountDetail = (amount: Detail): Detail => ({
  ...amount,
  asset: amount.class === 'equity' ? amount.asset : trimAssetSuffix(amount.asset),
});

function buildTotalDetail(
  leg: ConsolidatedTransactionLeg,
  assetInfo: AssetInfo | undefined,
  quoteAssetInfo: AssetInfo | undefined,
): TransactionTotalDetail {
  const own = (figure: ConsolidatedTransactionAmount | undefined) =>
    figure &&
    buildConsolidatedTransactionAmountDetail({
      ...figure,
      // A fee can be charged in another asset.
      assetInfo: figure.asset === leg.amount.asset ? assetInfo : undefined,
    });
  const quoted = (figure: ConsolidatedTransactionLeg['quoted_amount']) => {
    const asset = quoteAssetInfo?.asset ?? figure?.asset;
    if (!figure || !asset) return undefined;
    return { asset, class: 'currency', amount: figure.amount, assetInfo: quoteAssetInfo };
  };
  return {
    amount: own(leg.amount),
    fee: own(leg.fee),
    total: own(leg.total),
    quotedAmount: quoted(leg.quoted_amount),
    quotedFee: quoted(leg.quoted_fee),
    quotedTotal: quoted(leg.quoted_total),
  };
}

export const buildReceiveTotalTransactionDetail = (input: {
  receive: ConsolidatedTransactionLeg;
  receiveAssetInfo?: AssetInfo;
  quoteAssetInfo?: AssetInfo;
}) => buildTotalDetail(input.receive, input.receiveAssetInfo, input.quoteAssetInfo);

export const buildSpendTotalTransactionDetail = (input: {
  spend: ConsolidatedTransactionLeg;
  spendAssetInfo?: AssetInfo;
  quoteAssetInfo?: AssetInfo;
}) => buildTotalDetail(input.spend, input.spendAssetInfo, input.quoteAssetInfo);

export const legTotal = (leg: TransactionTotalDetail | undefined) => leg?.total ?? leg?.amount;

export const legQuotedTotal = (leg: TransactionTotalDetail | undefined) =>
  leg?.quotedTotal ?? leg?.quotedAmount;
