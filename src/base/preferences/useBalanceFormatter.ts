import {
  type AssetFormatterOptions,
  DEFAULT_OBSCURE_MASK,
  type FormattableValue,
  type FormattedAssetReference,
  useAssetFormatter,
  usePtlAssetFormatter,
} from '@frontend/formatting-core';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from './preferencesSlice';

/** Amounts that the customer can hide; in the display currency without an asset. */
export const useBalanceFormatter = (
  asset?: FormattedAssetReference,
  options?: AssetFormatterOptions,
) => useAssetFormatter(asset, { ...options, isOwn: true });

/** The same with the digits in which the asset is traded. */
export function useTradedAmountFormatter(asset: FormattedAssetReference) {
  const format = usePtlAssetFormatter(asset);
  const isHidden = !useSelector(balancesVisibilitySelector);
  return (value: FormattableValue): string => (isHidden ? format.obscure(value) : format(value));
}

/** For amounts that come as a text. */
export function useHideableText() {
  const isHidden = !useSelector(balancesVisibilitySelector);
  return (text: string): string => (isHidden ? DEFAULT_OBSCURE_MASK : text);
}

/** Amounts with a currency's sign or code, which a message of the backend has in its words. */
const AMOUNTS = /([$€£¥]\s?)\d[\d.,]*|\d[\d.,]*(?=\s(?:[A-Z][A-Z0-9]{1,9}x?\b|[€£]))/g;

export const hideAmounts = (text: string): string =>
  text.replace(AMOUNTS, (_amount, sign = '') => `${sign}${DEFAULT_OBSCURE_MASK}`);
