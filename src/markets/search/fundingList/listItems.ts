import { isTokenizedAsset } from '@frontend/trade-foundation';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';

/** What the list reads of an asset that can be deposited or withdrawn. */
export interface FundingListItem {
  sdkAsset: {
    asset: string;
    assetClass: string;
    isFiat: boolean;
    assetInfo: { models: { assetInfo: AssetInfo } };
  };
}

export interface HeaderIndexes {
  fiatHeaderIndex?: number;
  cryptoHeaderIndex?: number;
  tokenizedHeaderIndex?: number;
}

export const infoOf = ({ sdkAsset }: FundingListItem) => sdkAsset.assetInfo.models.assetInfo;

export function headerOf(item: FundingListItem): keyof HeaderIndexes {
  if (item.sdkAsset.isFiat) return 'fiatHeaderIndex';
  return isTokenizedAsset(infoOf(item)) ? 'tokenizedHeaderIndex' : 'cryptoHeaderIndex';
}

const SECTIONS = ['fiatHeaderIndex', 'cryptoHeaderIndex', 'tokenizedHeaderIndex'] as const;

/** A search finds the best match first, of whatever kind. */
export const groupBySection = (items: readonly FundingListItem[]): FundingListItem[] =>
  SECTIONS.flatMap((section) => items.filter((item) => headerOf(item) === section));

/** Where the first item of each section stands. */
export function calculateHeaderIndexes(items: readonly FundingListItem[]): HeaderIndexes {
  const indexes: HeaderIndexes = {};
  items.forEach((item, index) => {
    indexes[headerOf(item)] ??= index;
  });
  return indexes;
}
