/*
 * Fetches the withdrawal holds and restates each dollar amount in units of the selected asset. The
 * holds are asked for only in withdraw mode, and the asset's dollar rate only once there is a hold
 * to convert. Both then meet in one memoised object.
 */
import { useMemo } from 'react';
import { ASSETS, FundingMode } from '../../../core/constants';
import type { FundingSDKAsset, PortfolioWideHolds } from '../../../core/types';
import { getBig } from '../../../core/utils';
import { useListFundingWithdrawalHolds } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useAssetRate } from '../../../useAssetRate';

/** They only explain a maximum that the limits have set, so nothing waits for them. */
export function usePortfolioWideHolds(sdkAsset: FundingSDKAsset | undefined): PortfolioWideHolds {
  const enabled = sdkAsset?.mode === FundingMode.Withdraw;
  const { data: holds } = useListFundingWithdrawalHolds({
    params: { options: requestOptions },
    options: { enabled },
  });
  const isInDollars = sdkAsset?.asset === ASSETS.USD;
  const { data: rate } = useAssetRate(
    { base: sdkAsset?.asset, baseAssetClass: sdkAsset?.assetClass, quote: ASSETS.USD },
    { enabled: enabled && !isInDollars && Boolean(holds?.length) },
  );
  // Dollars for one unit of the asset, so a hold of 100 at a price of 50 becomes 2. Until there is
  // a rate, `amount` is undefined while `amountInUSD` is already given.
  const price = isInDollars ? 1 : rate;
  return useMemo(
    () => ({
      details: holds?.map(({ amount_usd, expires }) => ({
        amount: price ? getBig(amount_usd)?.div(price).toFixed() : undefined,
        amountInUSD: amount_usd,
        expires,
      })),
    }),
    [holds, price],
  );
}
