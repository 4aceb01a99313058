/*
 * Puts a currency's unit beside a number that comes already formatted. The asset's formatter
 * serves just to find the sign, and the user's number format decides its side and space. Without
 * an asset the number stands alone.
 */
import {
  getCommonAssetName,
  getCurrencyInfoFromFormattedValue,
  useAssetFormatter,
  useFormattingSettings,
} from '@frontend/formatting-core';
import type { CurrencyValueProps } from '@frontend/funding-sdk';
import { Text } from '../info/Text';
import { getCurrencySymbolPosition } from './getCurrencySymbolPosition';

const AFTER_THE_NUMBER = { currencyIsPrimary: false, currencyIsSeparatedBySpace: true };

/** A sign such as "$" stands where the number format has it; a code such as "BTC" follows, fainter. */
export function CurrencyValue({
  formattedValue,
  assetInfo,
  type = 'heading3',
  tone = 'primary',
  useSameColor,
  textDecorationLine,
}: CurrencyValueProps) {
  const { numberFormat } = useFormattingSettings();
  const format = useAssetFormatter(assetInfo?.asset ?? '');
  const look = { type, tone, textDecorationLine };
  if (!assetInfo) return <Text {...look}>{formattedValue}</Text>;

  const code = getCommonAssetName(assetInfo.asset);
  // Formats 1 to read the sign out of the result, as "$" from "$1.00". If none is found, the code
  // takes its place after the number.
  const sign = assetInfo.isFiat ? getCurrencyInfoFromFormattedValue(format(1)).currency : undefined;
  const { currencyIsPrimary, currencyIsSeparatedBySpace } = sign
    ? getCurrencySymbolPosition(numberFormat, code)
    : AFTER_THE_NUMBER;
  // A no-break space, so that a line can't end between the number and its unit.
  const space = currencyIsSeparatedBySpace ? '\u00a0' : '';
  const unit = sign ?? <Text tone={useSameColor ? tone : 'neutral'}>{code}</Text>;
  return (
    <Text {...look}>
      {currencyIsPrimary && unit}
      {currencyIsPrimary ? space + formattedValue : formattedValue + space}
      {!currencyIsPrimary && unit}
    </Text>
  );
}
