/*
 * Orders the rows of the asset search list. The comparator chains primitive comparisons, each of
 * which returns 0 on a tie and so hands over to the next.
 */
import type { FundingSDKAsset } from '../../../core/types';
import { parseNumber } from '../../../core/utils';

export interface AssetListRow {
  sdkAsset: FundingSDKAsset;
  /** Decimal texts; absent where the customer holds none. */
  portfolioDetail: {
    balance?: string;
    value?: string;
    /** What is neither locked, nor in a bundle, nor promised to an order. */
    available?: string;
  };
}

export function sortFnForPrimitive<Value extends number | string | boolean>(
  a: Value,
  b: Value,
): number {
  if (a > b) return 1;
  return a < b ? -1 : 0;
}

export const sortFnForPrimitiveDesc: typeof sortFnForPrimitive = (a, b) => sortFnForPrimitive(b, a);

const worthOf = ({ portfolioDetail }: AssetListRow) => parseNumber(portfolioDetail.value) ?? 0;

/**
 * An unranked asset is placed just behind the other: beside rank 5 it counts as 6. Two unranked
 * ones both get 1 and tie.
 */
const rankBeside = (asset: FundingSDKAsset, other: FundingSDKAsset) =>
  asset.marketCapRank ?? (other.marketCapRank ?? 0) + 1;

/**
 * FX assets come first, then the higher worth, the better rank, and the greater number of methods.
 */
export function sortFnForAssetSearchList(one: AssetListRow, other: AssetListRow): number {
  const [a, b] = [one.sdkAsset, other.sdkAsset];
  return (
    sortFnForPrimitiveDesc(Boolean(a.isFxAsset), Boolean(b.isFxAsset)) ||
    sortFnForPrimitiveDesc(worthOf(one), worthOf(other)) ||
    sortFnForPrimitive(rankBeside(a, b), rankBeside(b, a)) ||
    sortFnForPrimitiveDesc(a.noOfMethods, b.noOfMethods)
  );
}
