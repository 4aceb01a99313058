/*
 * Works out which holdings can secure a loan. The asset list from the Redux store says what counts
 * as collateral, the portfolio tap says what is held, and listCollateral keeps the overlap in the
 * order of the holdings. putFirst then moves one asset to the front.
 */
import { useTap } from '@frontend/app-core';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { assetsSelector } from '../../../base/appLoading';
import { type HeldAsset, portfolioAssets$ } from '../../../markets/markets';

export interface CollateralAssetChoice {
  assetName: string;
  assetClass: string;
}

export function listCollateral(
  assets: readonly AssetInfo[] | undefined,
  held: readonly Pick<HeldAsset, 'asset' | 'class' | 'total_cash_balance'>[],
): CollateralAssetChoice[] {
  // Takes in numbers above 0, so a missing or textual value leaves the asset out. While the assets
  // are still undefined the set is empty, and so is the result.
  const eligible = new Set(
    assets?.flatMap(({ asset, collateral_value: value }) =>
      typeof value === 'number' && value > 0 ? asset : [],
    ),
  );
  return (
    held
      .filter((each) => (each.total_cash_balance ?? 0) > 0 && eligible.has(each.asset))
      .map((each) => ({ assetName: each.asset, assetClass: each.class ?? 'currency' }))
      // A share may have a coin's code, and secures nothing.
      .filter(({ assetClass }) => assetClass === 'currency')
  );
}

/** The named asset comes first, whether or not it is held. */
export function putFirst(choices: readonly CollateralAssetChoice[], assetName: string) {
  // The found object itself is filtered out below, so the asset isn't listed twice. If none is
  // found, a currency of that name is made up and all the choices follow it.
  const named = choices.find((choice) => choice.assetName === assetName);
  return [
    named ?? { assetName, assetClass: 'currency' },
    ...choices.filter((choice) => choice !== named),
  ];
}

export function useHeldCollateral(): CollateralAssetChoice[] {
  const assets = useSelector(assetsSelector);
  const held = useTap(portfolioAssets$);
  return useMemo(() => listCollateral(assets, held), [assets, held]);
}

/** What secures a loan that was begun from the page of an asset. */
export function useCollateralAssets(assetName: string): CollateralAssetChoice[] {
  const choices = useHeldCollateral();
  return useMemo(() => putFirst(choices, assetName), [choices, assetName]);
}
