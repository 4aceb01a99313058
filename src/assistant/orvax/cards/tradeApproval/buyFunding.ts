/*
 * Compares asset codes in one canonical form to tell whether a balance or a linked bank account
 * may pay for the asset to be bought. As long as that asset is not known, neither check rules
 * anything out.
 */
import { getCommonAssetName } from '@frontend/formatting-core';
import { getQuickBuyAmounts } from '../../../../trading/trade';

/** Which of the customer's money can pay for an asset. */

type BlockedCodes = readonly string[] | undefined;

/** The one form under which the codes of agents and of the backend can be compared. */
export const canonicalBuyReceiveAssetCode = (asset: string): string =>
  getCommonAssetName(asset.trim().toUpperCase()).toUpperCase();

/**
 * Common are the assets for which quick-buy amounts exist.
 */
export const isCommonBuyFundingAsset = (asset: string): boolean =>
  getQuickBuyAmounts({ asset: canonicalBuyReceiveAssetCode(asset) }) !== undefined;

/**
 * Both codes are made canonical, so " btc " in the list blocks "BTC". A missing list blocks
 * nothing.
 */
export const disabledAgainstBlocksReceive = (blocked: BlockedCodes, receive: string): boolean =>
  blocked?.some(
    (code) => canonicalBuyReceiveAssetCode(code) === canonicalBuyReceiveAssetCode(receive),
  ) ?? false;

/**
 * An asset can't pay for itself, however its code is written.
 */
export const isEligibleBuyFundingBalance = (
  { code, disabledAgainst }: { code: string; disabledAgainst?: readonly string[] },
  receive: string | undefined,
): boolean =>
  !receive ||
  (canonicalBuyReceiveAssetCode(code) !== canonicalBuyReceiveAssetCode(receive) &&
    !disabledAgainstBlocksReceive(disabledAgainst, receive));

export const isLinkedAchEligibleForBuy = (
  { asset }: { asset: string },
  receive: string | undefined,
  assetInfos: Readonly<Record<string, { disabled_against?: readonly string[] }>> | undefined,
): boolean =>
  !receive || !disabledAgainstBlocksReceive(assetInfos?.[asset]?.disabled_against, receive);
