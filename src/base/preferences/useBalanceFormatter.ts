import {
  type AssetFormatterOptions,
  type FormattableValue,
  useAssetFormatter,
} from '@frontend/formatting-core';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from './preferencesSlice';

/** Amounts that the customer can hide; in the display currency without an asset. */
export function useBalanceFormatter(asset?: string, options?: AssetFormatterOptions) {
  const format = useAssetFormatter(asset, options);
  const isHidden = !useSelector(balancesVisibilitySelector);
  return (value: FormattableValue): string => (isHidden ? format.obscure(value) : format(value));
}
