/*
 * Looks up whether an asset is being delisted and what that means for it. The announcements come
 * from a flag, `findDelisting` picks the one that lists the asset, and `toAssetDelistingParams`
 * reduces it to what a screen is passed.
 */
import { useJsonFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { AssetReference } from '@frontend/trading-utils';

export interface DelistingDetails {
  /**
   * Stops buying but not selling: `getAssetUses` still allows sales and deposits until
   * `isDelisted` is true.
   */
  isSellOnly: boolean;
  /** False while the asset can still be sold. */
  isDelisted: boolean;
  /** ISO 8601. */
  delistedAt: string;
  supportArticleUrl: string;
}

export interface Delisting extends DelistingDetails {
  assets: { code: string; assetClass: string }[];
}

/** They are announced through the flag service, which knows whom each one concerns. */
export const useAssetDelistings = (): readonly Delisting[] => useJsonFlag('assetDelistings');

/**
 * Code and class must both match, since a share can have the code of a coin. If several
 * announcements list the asset, the first one counts.
 */
export const findDelisting = (
  delistings: readonly Delisting[],
  { asset, asset_class }: AssetReference,
): Delisting | undefined =>
  delistings.find(({ assets }) =>
    assets.some(({ code, assetClass }) => code === asset && assetClass === asset_class),
  );

export const useAssetDelistingDetails = ({
  code = '',
  assetClass = 'currency',
}: {
  /**
   * Required but may be undefined, so a caller whose asset isn't known yet can still call the hook
   * on each render.
   */
  code: string | undefined;
  assetClass: string | undefined;
}): DelistingDetails | undefined =>
  findDelisting(useAssetDelistings(), { asset: code, asset_class: assetClass });

export type AssetDelistingParams = { code: string } & Omit<DelistingDetails, 'isSellOnly'>;

export const toAssetDelistingParams = (
  code: string,
  { isDelisted, delistedAt, supportArticleUrl }: DelistingDetails,
): AssetDelistingParams => ({ code, isDelisted, delistedAt, supportArticleUrl });
