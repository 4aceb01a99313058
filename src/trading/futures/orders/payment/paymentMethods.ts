/*
 * Turns holdings and the wallet listing into methods that can pay a futures order, and picks the
 * one to start with. Holdings pass through toBalanceMethods, which filters and ranks them and has
 * toMethod build each one. The dollar value travels beside the method, so chooseDefaultMethod can
 * compare balances of different assets. Nothing is kept between calls; the caller brings the
 * sources.
 */
import { findPtlAsset, type PtlAssets } from '@frontend/cts-core';
import { isFiat } from '@frontend/formatting-core';
import type { InstantPayMethod } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import {
  ALLOWED_FUTURES_PAYMENT_ASSETS_BY_ASSET_CLASS,
  DEFAULT_FUTURES_PAYMENT_ASSETS,
  FUTURES_PAYMENT_CURRENCY,
  METHODS_TO_SHOW_IN_DEFAULT_CURRENCY,
  MINIMUM_ORDER_AMOUNT,
} from '../../../../markets/futures';
import type { FuturesPaymentMethod } from '../types';

/** What is paid from crypto or stocks is typed in dollars. */
export const shouldShowInDefaultCurrency = (
  method: Partial<Pick<FuturesPaymentMethod, 'asset'>> | null | undefined,
): boolean => METHODS_TO_SHOW_IN_DEFAULT_CURRENCY.includes(method?.asset?.subclass ?? '');

/** In dollars. */
export interface FuturesHolding {
  asset: string;
  class?: string;
  /**
   * In units of the asset itself, unlike the two values, which are in dollars.
   */
  cash_balance: string;
  avail_trade?: string;
  avail_trade_value?: string;
  cash_value: number | string;
}

interface AssetFacts {
  name?: string;
  subclass?: string;
}

export interface MethodSources {
  holdings: readonly FuturesHolding[];
  assets: Readonly<Record<string, AssetFacts | undefined>>;
  /** What can be traded now; an asset that is not listed is not held back. */
  ptlAssets: PtlAssets;
}

export interface ValuedMethod {
  method: FuturesPaymentMethod;
  /** In dollars, to compare methods by. */
  value: number;
}

/** Then an order is paid with them, whatever else there is. */
export const isEnoughInDollars = ({ asset, avail_trade, cash_balance }: FuturesHolding): boolean =>
  asset === FUTURES_PAYMENT_CURRENCY && Number(avail_trade ?? cash_balance) >= MINIMUM_ORDER_AMOUNT;

/**
 * Gives a place in the list, not a yes or no: -1 when the asset is not there. Compare it with a
 * number, since -1 is truthy. Place 0 is taken for dollars below.
 */
const isDefaultAsset = ({ asset, class: assetClass = 'currency' }: FuturesHolding) =>
  DEFAULT_FUTURES_PAYMENT_ASSETS.findIndex(
    (known) => known.asset === asset && known.asset_class === assetClass,
  );

function toMethod(holding: FuturesHolding, { assets, ptlAssets }: MethodSources): ValuedMethod {
  const { asset, class: assetClass = 'currency' } = holding;
  const isStock = assetClass !== 'currency';
  // A stock can share its code with a coin, so it must not take the coin's name or subclass.
  const facts = isStock ? undefined : assets[asset];
  // The subclass decides whether amounts are typed in dollars, so an asset unknown to the map
  // still needs one.
  const subclass = isStock ? 'stock' : (facts?.subclass ?? (isFiat(asset) ? 'fiat' : 'crypto'));
  const balance = Number(holding.avail_trade ?? holding.cash_balance);
  // Dollars are worth their own balance, even if the reported value is 0. For the rest, the
  // tradable part's value comes first: 6000 for 0.1 BTC, not 30000 for the 0.5 held.
  const value =
    isDefaultAsset(holding) === 0
      ? balance
      : Number(holding.avail_trade_value ?? holding.cash_value);
  const record = { asset, asset_class: assetClass, subclass };
  const isInDollars = shouldShowInDefaultCurrency({ asset: record });
  // The class is part of the lookup, so a disabled coin does not disable a stock of the same code.
  const status = findPtlAsset(ptlAssets, asset, assetClass)?.status;
  const isConvertible =
    asset === FUTURES_PAYMENT_CURRENCY || status === undefined || status === 'tradable';
  // The available amount has to be in the unit of inputAsset: 6000 for BTC paid in dollars, 12 for
  // USDC paid as itself. assetBalance stays in the asset's units.
  return {
    value,
    method: {
      asset: record,
      inputAsset: isInDollars ? FUTURES_PAYMENT_CURRENCY : asset,
      data: { name: facts?.name ?? asset },
      available: isInDollars ? value : balance,
      assetBalance: balance,
      ...(!isConvertible && { disabled: true }),
    },
  };
}

const NO_DOLLARS: FuturesHolding = {
  asset: FUTURES_PAYMENT_CURRENCY,
  cash_balance: '0',
  cash_value: 0,
};

/** Dollars and their stablecoins first, then what is worth most. Dollars are there even at zero. */
export function toBalanceMethods(sources: MethodSources): ValuedMethod[] {
  const held = sources.holdings.filter(
    ({ class: assetClass = 'currency', avail_trade, cash_balance }) =>
      ALLOWED_FUTURES_PAYMENT_ASSETS_BY_ASSET_CLASS.includes(assetClass) &&
      Number(avail_trade ?? cash_balance) > 0,
  );
  const hasDollars = held.some((holding) => isDefaultAsset(holding) === 0);
  const listed = hasDollars ? held : [NO_DOLLARS, ...held];
  // An asset outside the defaults gets the list's length as its rank; its raw -1 would sort before
  // dollars.
  const rankOf = (holding: FuturesHolding) => {
    const place = isDefaultAsset(holding);
    return place < 0 ? DEFAULT_FUTURES_PAYMENT_ASSETS.length : place;
  };
  // Value only breaks ties of rank, so 12 USDC stand before BTC worth 6000.
  return listed
    .map((holding) => ({ rank: rankOf(holding), ...toMethod(holding, sources) }))
    .sort((one, other) => one.rank - other.rank || other.value - one.value)
    .map(({ method, value }) => ({ method, value }));
}

/**
 * Quotas come as text and are subtracted as decimals, which keeps binary rounding out of the
 * difference. No quota means nothing is left.
 */
const leftOf = (quota: { maximum: string; spent: string } | undefined): number =>
  quota ? Decimal.sub(quota.maximum, quota.spent).toNumber() : 0;

/** The wallet's currencies, if dollars are among them or others are allowed. */
export function toInstantMethods(
  listing: readonly InstantPayMethod[] | undefined,
  { name, isNonUSDAllowed }: { name: string; isNonUSDAllowed: boolean },
): FuturesPaymentMethod[] {
  const google = listing?.find(({ method }) => method === 'google');
  const assets = google?.assets ?? [];
  // All or nothing: one dollar entry keeps the other currencies too.
  const counts = isNonUSDAllowed || assets.some(({ asset }) => asset === FUTURES_PAYMENT_CURRENCY);
  if (!google || !counts) return [];
  return assets.map(({ asset, quota, googlePayMID }) => ({
    asset: { asset, asset_class: 'currency', subclass: 'fiat' },
    inputAsset: asset,
    data: { name },
    available: leftOf(quota),
    instant: true,
    type: google.method,
    ...(googlePayMID && { google_pay_mid: googlePayMID }),
  }));
}

/** Dollars if they are enough for an order, else what is worth most, else a wallet. */
export function chooseDefaultMethod(
  balances: readonly ValuedMethod[],
  instantMethods: readonly FuturesPaymentMethod[],
): FuturesPaymentMethod | undefined {
  const usable = balances.filter(({ method }) => !method.disabled);
  const dollars = usable.find(({ method }) => method.asset.asset === FUTURES_PAYMENT_CURRENCY);
  if (dollars && dollars.value >= MINIMUM_ORDER_AMOUNT) return dollars.method;
  // Sorted anew, as the given order puts default assets first: 4 dollars stand before BTC worth
  // 60000.
  const [richest] = usable.toSorted((one, other) => other.value - one.value);
  if (richest && richest.value >= MINIMUM_ORDER_AMOUNT) return richest.method;
  // No balance reaches the minimum here, so a wallet goes first, then dollars that fall short.
  return instantMethods[0] ?? dollars?.method ?? richest?.method;
}
