/*
 * Narrows the reference bundles to those that contain the search term as a plain substring,
 * regardless of case and with no allowance for typing errors.
 */
import type { CmsBundle } from '@frontend/explore-content';
import type { BundleEntry } from '@frontend/trade-foundation';

export const BUNDLE_TERM = 'bundle';

/** Keeps a bundle by its code, its name, or the code of something in it. */
export const filterReferenceBundles =
  ({
    cmsBundles = [],
    searchTerm,
  }: {
    cmsBundles: readonly Pick<CmsBundle, 'symbol' | 'name'>[] | undefined;
    searchTerm: string;
  }) =>
  (bundles: readonly BundleEntry[]): readonly BundleEntry[] => {
    const term = searchTerm.toLowerCase();
    // Someone who types "Bundles" wants the whole kind, not those with that word in their name.
    if (term.includes(BUNDLE_TERM)) return bundles;
    return bundles.filter(({ asset, data }) =>
      [
        asset,
        cmsBundles.find(({ symbol }) => symbol === asset)?.name,
        ...data.allocations.map((allocation) => allocation.asset.asset),
      ].some((text) => text?.toLowerCase().includes(term)),
    );
  };
