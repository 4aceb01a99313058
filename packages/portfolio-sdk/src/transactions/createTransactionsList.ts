import type {
  AssetInfo,
  ConsolidatedTransaction,
  ConsolidatedTransactionAmount,
  ConsolidatedTransactionLeg,
} from '@frontend/zweb-internal-handlers';

export interface ConsolidatedTransactionAmountDetail extends ConsolidatedTransactionAmount {
  assetInfo?: AssetInfo;
}

interface RowAmounts {
  /** What moved. */
  primary: ConsolidatedTransactionAmountDetail;
  /** What it was exchanged for. */
  secondary?: ConsolidatedTransactionAmountDetail;
}

export interface TransactionListItem
  extends RowAmounts,
    Pick<ConsolidatedTransaction, 'status' | 'type' | 'time'> {
  /** Opens the receipt. */
  refId: string;
  spendSubtype?: string;
}

/** A balance that earns or is on hold carries a suffix, such as "ETH.S", which its asset has not. */
export const trimAssetSuffix = (name: string): string => name.replace(/\.[^.]+$/, '');

type AssetIndex = ReadonlyMap<string, AssetInfo>;

/** Of two entries for one asset the first counts. */
const indexAssets = (assetInfo: readonly AssetInfo[]): AssetIndex =>
  new Map([...assetInfo].reverse().map((info) => [info.asset, info]));

function toLegTotal(leg: ConsolidatedTransactionLeg | undefined, assets: AssetIndex) {
  const total = leg?.total ?? leg?.amount;
  if (!total) return undefined;
  // A share can have the name of a coin.
  const assetInfo = total.class === 'equity' ? undefined : assets.get(trimAssetSuffix(total.asset));
  return { ...total, assetInfo };
}

/** A sale is about what was sold, everything else about what came in. */
function toRowAmounts(
  { spend, receive, details }: ConsolidatedTransaction,
  assets: AssetIndex,
): RowAmounts | undefined {
  const legs = details?.core?.trade_type === 'sell' ? [spend, receive] : [receive, spend];
  const [primary, secondary] = legs.flatMap((leg) => toLegTotal(leg, assets) ?? []);
  return primary && { primary, secondary };
}

/** One position for each record; that of a record in which nothing moved stays empty. */
export function createTransactionsList(
  transactions: readonly ConsolidatedTransaction[] | undefined,
  assetInfo: readonly AssetInfo[] = [],
): (TransactionListItem | undefined)[] | undefined {
  const assets = indexAssets(assetInfo);
  return transactions?.map((transaction) => {
    const { status, type, time, ref_id: refId, spend } = transaction;
    const amounts = toRowAmounts(transaction, assets);
    return amounts && { ...amounts, status, type, time, refId, spendSubtype: spend?.subtype };
  });
}
