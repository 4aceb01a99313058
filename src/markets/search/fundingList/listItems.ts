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

const VISIBLE_FIAT = 3;

export const infoOf = ({ sdkAsset }: FundingListItem) => sdkAsset.assetInfo.models.assetInfo;

export function headerOf(item: FundingListItem): keyof HeaderIndexes {
  if (item.sdkAsset.isFiat) return 'fiatHeaderIndex';
  return isTokenizedAsset(infoOf(item)) ? 'tokenizedHeaderIndex' : 'cryptoHeaderIndex';
}

/** Where the first item of each section stands. */
export function calculateHeaderIndexes(items: readonly FundingListItem[]): HeaderIndexes {
  const indexes: HeaderIndexes = {};
  items.forEach((item, index) => {
    indexes[headerOf(item)] ??= index;
  });
  return indexes;
}

/** Currencies with the customer's own first, then coins, then tokenized stocks. */
export function arrangeItems(
  items: readonly FundingListItem[],
  { ownCurrency, showsAllFiat }: { ownCurrency: string; showsAllFiat: boolean },
) {
  const section = (header: keyof HeaderIndexes) =>
    items.filter((item) => headerOf(item) === header);
  const isOwn = ({ sdkAsset }: FundingListItem) => Number(sdkAsset.asset === ownCurrency);
  const fiat = section('fiatHeaderIndex').sort((one, other) => isOwn(other) - isOwn(one));
  const isCut = !showsAllFiat && fiat.length > VISIBLE_FIAT;
  return {
    rows: [
      ...(isCut ? fiat.slice(0, VISIBLE_FIAT) : fiat),
      ...section('cryptoHeaderIndex'),
      ...section('tokenizedHeaderIndex'),
    ],
    /** Missing while no currency is held back. */
    lastVisibleFiatIndex: isCut ? VISIBLE_FIAT - 1 : undefined,
  };
}
