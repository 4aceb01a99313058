/*
 * Prepares an amount for an info row, converted into the asset to show when a rate is known.
 * getAmountDisplay settles the asset and rate as a pair, and createSDKInfoAssetAmount relies on
 * that pair to convert, format and describe the amount.
 */
import type { AmountFormatPreset } from '../../constants/amountFormatPreset';
import type {
  AmountFormatChooser,
  FormatAmountFn,
  FundingAssetInfo,
  FundingSDKInfoAssetAmount,
} from '../../types';
import { normalizeAssetInfoForDisplay, normalizeOneFundingAssetName } from '../assetNames';
import { presetFor } from '../numbers/amountFormat';
import { getBig } from '../values';

/** How a row shows the amounts of an asset. Take it from `getAmountDisplay`. */
export interface AmountDisplay {
  asset: string;
  assetToShow: string;
  rateInAssetToShow?: number;
  formatAmountFn: FormatAmountFn;
}

/** Until there is a rate, amounts stay in their own asset: 0.5 BTC must never read as 0.5 USD. */
export const getAmountDisplay = ({
  asset,
  assetToShow,
  rateInAssetToShow,
  formatAmountFn,
}: Omit<AmountDisplay, 'assetToShow'> & { assetToShow?: string }): AmountDisplay =>
  assetToShow && rateInAssetToShow
    ? { asset, assetToShow, rateInAssetToShow, formatAmountFn }
    : { asset, assetToShow: asset, formatAmountFn };

export function createSDKInfoAssetAmount({
  amount,
  asset,
  assetToShow,
  rateInAssetToShow,
  formatAmountFn,
  forcedPreset,
}: AmountDisplay & {
  amount: number | string;
  forcedPreset?: AmountFormatPreset;
}): FundingSDKInfoAssetAmount {
  // At a rate of 60000, 0.5 BTC becomes 30000 in USD. The product is taken with getBig to avoid
  // floating-point drift, and an amount that it can't read is passed on unconverted.
  const shown =
    asset !== assetToShow && rateInAssetToShow
      ? (getBig(amount)?.times(rateInAssetToShow).toNumber() ?? amount)
      : amount;

  let assetInfo: FundingAssetInfo | undefined;
  // Besides choosing the preset, this callback catches the asset info, which is available only
  // inside it. It therefore has to run before the result is built below, and with a forced preset
  // it isn't passed at all, so assetInfo stays undefined.
  const choose: AmountFormatChooser = ({ isFiat, models }, { platform }) => {
    assetInfo = normalizeAssetInfoForDisplay(models.assetInfo);
    return presetFor('infoAmount', platform, isFiat);
  };
  const { formattedAmount, formattedAmountWithAsset } = formatAmountFn(
    shown,
    assetToShow,
    forcedPreset ?? choose,
    'full',
  );
  return {
    amount: shown,
    asset: normalizeOneFundingAssetName(assetToShow),
    assetInfo,
    formattedAmount,
    fullText: formattedAmountWithAsset,
  };
}
