/*
 * Filters assets by tab in two passes: a coarse one by class for references that aren't resolved,
 * and an exact one afterwards. The coarse pass can't tell crypto from forex, or stock from etf, as
 * each pair shares one test.
 */
import type { AssetTab } from '@frontend/explore-content';
import { isCurrency, isEquity, isFiat } from '@frontend/formatting-core';
import {
  type AssetLike,
  isBundle,
  isCryptoOrStableCoin,
  isEtf,
  isStock,
  isTokenizedAsset,
} from '@frontend/trade-foundation';

type Test = (asset: AssetLike) => boolean;

/** By the class alone, which is all that a reference tells before it is resolved, and then in full. */
const TESTS: Partial<Record<AssetTab, readonly [byClass: Test, whole: Test]>> = {
  crypto: [isCurrency, isCryptoOrStableCoin],
  forex: [isCurrency, isFiat],
  bundle: [isBundle, isBundle],
  tokenized_assets: [isTokenizedAsset, isTokenizedAsset],
  stock: [isEquity, isStock],
  etf: [isEquity, isEtf],
};

export const preFilterAssetsByTab = <Asset extends AssetLike>(
  assets: readonly Asset[],
  tab: AssetTab,
): Asset[] => assets.filter((asset) => TESTS[tab]?.[0](asset) ?? true);

/**
 * A tab without tests, such as 'all', keeps everything.
 */
export const filterAssetsByTab = <Asset extends AssetLike>(
  assets: readonly Asset[],
  tab: AssetTab,
): Asset[] => assets.filter((asset) => TESTS[tab]?.[1](asset) ?? true);
