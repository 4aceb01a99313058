/*
 * Works out which assets of a trade belong among the recently traded ones, and keeps a mark on the
 * device that the invite card was seen. For the first, the trade type picks the sides, untradable
 * ones drop out, and the rest get a subclass and are dispatched one by one. The mark is
 * independent of that: a hook reads it and a plain function sets it.
 */
import { isFiat } from '@frontend/formatting-core';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import {
  type AssetLike,
  isCrypto,
  isEtf,
  isStableCoin,
  isStock,
  isTradableAssetClass,
} from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { addRecentlyTraded } from '../../../base/preferences';

/**
 * The order counts, as the first test that matches names the subclass. No match leaves it
 * undefined.
 */
const SUBCLASSES = [
  ['crypto', isCrypto],
  ['fiat', isFiat],
  ['stable_coin', isStableCoin],
  ['stock', isStock],
  ['etf', isEtf],
] as const;

export const getTradableSubclass = (asset: AssetLike) =>
  SUBCLASSES.find(([, matches]) => matches(asset))?.[0];

type MaybeAsset = AssetLike | string | null | undefined;

/**
 * The type of null is "object" as well, hence the optional chaining after that test.
 */
const isTradable = (asset: MaybeAsset): asset is AssetLike & AssetReference =>
  typeof asset === 'object' && isTradableAssetClass(asset?.asset_class);

/** What the customer acquired or parted with, but not the money that a buy or a sale moved. */
export function getRecentlyTraded(tradeType: string, spend: MaybeAsset, receive: MaybeAsset) {
  // Converting BTC to SOL yields both, buying SOL with USD yields SOL alone, and an unknown type
  // yields nothing.
  const spent = tradeType === 'sell' || tradeType === 'convert' ? spend : undefined;
  const received = tradeType === 'buy' || tradeType === 'convert' ? receive : undefined;
  return [spent, received].filter(isTradable).map((traded) => ({
    asset: traded.asset,
    asset_class: traded.asset_class,
    subclass: getTradableSubclass(traded),
  }));
}

export function useAddRecentlyTraded() {
  const dispatch = useDispatch();
  return useCallback(
    (...trade: Parameters<typeof getRecentlyTraded>) => {
      for (const entry of getRecentlyTraded(...trade)) dispatch(addRecentlyTraded(entry));
    },
    [dispatch],
  );
}

const inviteCardSeen = defineStoredValue('REFERRALS_BUY_TRADE_SUCCESS_CARD_SEEN', {
  default: false,
  owner: 'device',
});

export const useInviteCardSeen = () => ({ hasSeenInviteCard: useStoredValue(inviteCardSeen)[0] });
export const setInviteCardSeen = () => inviteCardSeen.set(true);
