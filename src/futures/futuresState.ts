/*
 * Holds the few facts about futures that the rest of the app may ask for, and offers them as flows
 * and hooks. Each flow reads a single field, so a reader is told of changes to that field rather
 * than to the whole store.
 */
import { flow$, useTap } from '@frontend/app-core';
import { observable } from '@legendapp/state';
import { weakMapMemoize } from '@reduxjs/toolkit';

export const FUTURES_PAYMENT_CURRENCY = 'USD';

export interface FuturesInstrument {
  ticker: string;
  base: string;
  type: string;
  marginLevels?: readonly { initialMargin?: number }[];
}

/** Until the futures service has filled it, it isn't ready, and nothing offers futures. */
export const futuresStore$ = observable({
  isReady: false,
  hasOnboarded: false,
  isZADAccount: false,
  isUnifiedBalanceEnabled: false,
  isConsumerFuturesUser: false,
  instruments: [] as FuturesInstrument[],
  positions: [] as { base: string }[],
});

export const isFuturesReady$ = flow$(() => futuresStore$.isReady.get());
export const isConsumerFuturesUser$ = flow$(() => futuresStore$.isConsumerFuturesUser.get());
export const isUnifiedBalanceEnabled$ = flow$(() => futuresStore$.isUnifiedBalanceEnabled.get());
const hasOnboardedFutures$ = flow$(() => futuresStore$.hasOnboarded.get());
const instruments$ = flow$(() => futuresStore$.instruments.get());

export const useIsFuturesReady = () => useTap(isFuturesReady$);
export const useConsumerFuturesOnboarding = () => ({ isComplete: useTap(hasOnboardedFutures$) });

/**
 * Considers flexible futures alone and ignores case, so 'btc' finds a contract whose base is
 * 'BTC'. Gives undefined if none matches.
 */
export const useFuturesInstrument = (assetName: string) =>
  useTap(instruments$).find(
    ({ base, type }) =>
      type === 'flexible_futures' && base.toLowerCase() === assetName.toLowerCase(),
  );

/**
 * Memoized, so that asking again for the same base gets the same flow instead of a new one at
 * every render.
 */
export const useHasPositionForSymbol$ = weakMapMemoize((base: string) =>
  flow$(() => futuresStore$.positions.get().some((position) => position.base === base)),
);
