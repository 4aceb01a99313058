/*
 * Gathers the methods of all providers into one list and answers which of them a customer may use.
 * Listing and lookup both start from methodsFor, which is empty for an unverified customer, and
 * both apply isOffered, so a method that isn't listed can't be requested by name or id either. The
 * require functions throw a Refusal instead of returning nothing.
 */
import { Refusal } from '../../../core/refusal';
import { type Asset, isTokenized } from '../../../seeds/assets';
import { isDelisted } from '../../assetFacts/delistings';
import { requireAsset } from '../../market/prices';
import { isVerified } from '../../verification/standing';
import type { Caller } from '../situations';
import { APPROVED_METHODS } from './approvedMethods';
import { BANK_METHODS } from './bankMethods';
import { CARD_METHODS } from './cardMethods';
import { CRYPTO_METHODS } from './cryptoMethods';
import { ETANA_METHODS } from './etana';
import { LATAM_METHODS } from './latamMethods';
import { type Direction, type FundingMethod, methodIdOf } from './method';
import { MONEYGRAM_METHODS } from './moneyGram';
import { PAYPAL_METHODS } from './payPal';
import { PROVIDER_METHODS } from './providerMethods';
import { livesOutside } from './regions';

/** A provider's methods are a file beside these, and one more entry here. */
export const METHODS: readonly FundingMethod[] = [
  ...CRYPTO_METHODS,
  ...BANK_METHODS,
  ...LATAM_METHODS,
  ...PROVIDER_METHODS,
  ...PAYPAL_METHODS,
  ...CARD_METHODS,
  ...APPROVED_METHODS,
  ...ETANA_METHODS,
  ...MONEYGRAM_METHODS,
];

/**
 * Made once, as the test depends on the caller and not on the method.
 */
const mayHoldTokenizedStocks = livesOutside('US');

/** To a customer who is verified. */
const isOffered = (caller: Caller, { asset, direction, isOfferedTo }: FundingMethod) =>
  (!isTokenized(asset) || mayHoldTokenizedStocks(caller)) &&
  (direction === 'withdraw' || !isDelisted(caller.world, asset)) &&
  isOfferedTo?.(caller) !== false;

/**
 * Verification is asked once for the whole list, which is why isOffered doesn't look at it.
 */
const methodsFor = (caller: Caller) => (isVerified(caller) ? METHODS : []);

interface MethodFilter {
  asset?: unknown;
  /** "all" is the same as none. */
  asset_class?: unknown;
}

/**
 * An asset left out means every asset, and a class left out takes the default "all".
 */
export const methodsOf = (
  caller: Caller,
  direction: Direction,
  { asset, asset_class = 'all' }: MethodFilter = {},
) =>
  methodsFor(caller).filter(
    (method) =>
      method.direction === direction &&
      (asset === undefined || method.asset.asset === asset) &&
      (asset_class === 'all' || method.asset.assetClass === asset_class) &&
      isOffered(caller, method),
  );

/** Two assets can share a code, so a class that isn't the asset's own names nothing. */
export function requireAssetOf({ asset: name, asset_class }: MethodFilter): Asset {
  const asset = requireAsset(name, asset_class);
  if (asset_class !== undefined && asset_class !== asset.assetClass)
    throw new Refusal('Invalid arguments', { field: 'asset_class' });
  return asset;
}

/**
 * One answer for a method that doesn't exist and for one that this customer isn't offered.
 */
const unknownMethod = () =>
  new Refusal('Invalid arguments', { field: 'method', msg: 'Unknown funding method' });

/** The method that a request names, if the customer is offered it. */
export function requireMethod(
  caller: Caller,
  direction: Direction,
  named: { asset?: unknown; asset_class?: unknown; method?: unknown },
): FundingMethod {
  // The asset is compared here and not handed to methodsOf, where a missing one would match every
  // asset. Here a request without an asset finds nothing and is refused.
  const method = methodsOf(caller, direction, { asset_class: named.asset_class }).find(
    ({ asset, name }) => asset.asset === named.asset && name === named.method,
  );
  if (!method) throw unknownMethod();
  return method;
}

/**
 * Needs no direction, as the id begins with it: a Bitcoin deposit has the id deposit-btc-bitcoin.
 */
export function requireMethodById(caller: Caller, id: unknown): FundingMethod {
  const method = methodsFor(caller).find(
    (each) => methodIdOf(each) === id && isOffered(caller, each),
  );
  if (!method) throw unknownMethod();
  return method;
}
