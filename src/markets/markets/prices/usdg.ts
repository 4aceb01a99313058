/*
 * Recognises USDG and tells when it counts as exactly a dollar. The check for display depends on
 * the customer's currency, while the check of a pair compares pegs alone and ignores that
 * currency.
 */
import type { FormattableAsset } from '@frontend/formatting-core';
import { isCurrency, nameOf } from '@frontend/formatting-core';
import type { AssetLike } from '@frontend/trade-foundation';
import { useDisplayCurrency } from './displayCurrency';

type MaybeAsset = AssetLike | null | undefined;

export const USDG = 'USDG';

const PEGS = new Map([
  ['USD', 'USD'],
  [USDG, 'USD'],
]);

export const isUSDG = (asset: FormattableAsset | null | undefined): boolean =>
  (typeof asset === 'string' || isCurrency(asset)) && nameOf(asset) === USDG;

/** Whoever counts in dollars sees USDG as exactly one. */
export const getUSDGRepresentationDetails = ({
  asset,
  displayCurrency,
}: {
  asset: FormattableAsset | null | undefined;
  displayCurrency: string;
}) => ({ isUSDG: isUSDG(asset), isPeggedToUSD: isUSDG(asset) && displayCurrency === 'USD' });

export const useUSDGRepresentationDetails = (asset: FormattableAsset | null | undefined) =>
  getUSDGRepresentationDetails({ asset, displayCurrency: useDisplayCurrency() });

const pegOf = (asset: MaybeAsset) => (isCurrency(asset) ? PEGS.get(asset.asset) : undefined);

/**
 * Both sides need a peg, and the same one: the currencies USD and USDG match. Without the first
 * test, two assets that have no peg would match as undefined.
 */
export const isPeggedPair = (one: MaybeAsset, other: MaybeAsset): boolean =>
  pegOf(one) !== undefined && pegOf(one) === pegOf(other);
