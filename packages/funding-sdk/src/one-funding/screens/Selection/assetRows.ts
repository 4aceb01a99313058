import { getCommonAssetName, getLocalizedCurrencyName } from '@frontend/formatting-core';
import { commonFormatter, getBig } from '../../../core/utils';
import { useFundingSDKFormatAmountFn } from '../../context';
import type { AssetListRow } from '../../data/assetLists/assetListOrder';
import { useAssetListAssets } from '../../data/assetLists/useAssetListAssets';

/** The backend names currencies in English only. */
export function nameOf({ sdkAsset: { asset, assetInfo, isFiat } }: AssetListRow, locale: string) {
  const code = getCommonAssetName(asset);
  const currency = isFiat ? getLocalizedCurrencyName(locale, code) : code;
  return currency === code
    ? (assetInfo.models.assetInfo.name ?? asset)
    : currency.charAt(0).toUpperCase() + currency.slice(1);
}

/** Whoever types a whole code means that asset, so it comes first. */
export function searchAssetRows(
  rows: AssetListRow[],
  query: string,
  locale: string,
): AssetListRow[] {
  const term = query.trim().toLowerCase();
  const codeOf = (row: AssetListRow) => getCommonAssetName(row.sdkAsset.asset).toLowerCase();
  const found = rows.filter((row) =>
    `${codeOf(row)} ${nameOf(row, locale).toLowerCase()}`.includes(term),
  );
  return found.sort((one, other) => Number(codeOf(other) === term) - Number(codeOf(one) === term));
}

/** What is held of an asset, and its worth. */
export function useHoldingLabels() {
  const formatAmountFn = useFundingSDKFormatAmountFn({ isOwn: true });
  const { quoteCurrency } = useAssetListAssets().data;
  const format = (amount: string, asset: string) =>
    formatAmountFn(amount, asset, commonFormatter, 'formattedAmountWithAsset');

  return ({ sdkAsset: { asset }, portfolioDetail: { balance, value } }: AssetListRow) => {
    if (!balance || !getBig(balance)?.gt(0)) return {};
    const held = format(balance, asset);
    // The amount of the currency would only repeat its value.
    return value && quoteCurrency && quoteCurrency !== asset
      ? { rightLabel: format(value, quoteCurrency), rightSubLabel: held }
      : { rightLabel: held };
  };
}
