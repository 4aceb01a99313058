/*
 * Decides whether the introduction to buying on the DEX is due, and records that it was accepted.
 * The mark lies in persistent storage under a key for each user, so it outlasts the app's restart.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { persistentStorage } from '@frontend/storage';
import { useCallback, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useIsDexEnabled } from '../../../markets/markets';

/**
 * Without a user hash, the mark goes under one shared `anonymous` key.
 */
const seenKey = (userHash: string | undefined) =>
  `has_seen_dex_trade_buy_ftue:${userHash ?? 'anonymous'}`;

export const getHasSeenDexTradeBuyFtue = (userHash: string | undefined): boolean =>
  persistentStorage.getBoolean(seenKey(userHash)) ?? false;

export const setHasSeenDexTradeBuyFtue = (userHash: string | undefined): void =>
  persistentStorage.set(seenKey(userHash), true);

export function useDexOnboarding() {
  'use no memo'; // The mark is read from storage on every render.
  const userHash = useSelector(userHashSelector);
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const enabled = useIsDexEnabled() && isSignedIn;
  const shouldShowBuyFtue = enabled && !getHasSeenDexTradeBuyFtue(userHash);
  // This writes to storage and sets no state, so `shouldShowBuyFtue` turns false with the next
  // render.
  const acceptBuyFtue = useCallback(() => setHasSeenDexTradeBuyFtue(userHash), [userHash]);
  return useMemo(
    () => ({ enabled, shouldShowBuyFtue, acceptBuyFtue }),
    [enabled, shouldShowBuyFtue, acceptBuyFtue],
  );
}
