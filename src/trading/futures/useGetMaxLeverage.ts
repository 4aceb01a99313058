/*
 * Works out the highest leverage that a trader may be offered, from the instrument's margin levels
 * and the trader's region and account type. The hook only collects these facts for the pure
 * function.
 */
import { useTap } from '@frontend/app-core';
import { useSelector } from 'react-redux';
import {
  DEFAULT_LEVERAGE,
  isZTQAccount$,
  useConsumerFuturesOnboarding,
} from '../../markets/futures';
import { isEEAUserSelector } from '../../markets/markets';

const HIGHEST_LEVERAGE = 50;

interface Instrument {
  marginLevels?: readonly { initialMargin?: number }[];
}

interface Trader {
  isEEAUser: boolean;
  isZTQAccount: boolean;
  hasOnboarded: boolean;
}

export function getMaxLeverage(instrument: Instrument | undefined, trader: Trader): number {
  // The cap applies with or without an instrument; onboarding matters only without one.
  const isCapped = trader.isEEAUser && !trader.isZTQAccount;
  if (!instrument) {
    const isNewInEEA = trader.isEEAUser && !trader.hasOnboarded;
    return isCapped || isNewInEEA ? DEFAULT_LEVERAGE : HIGHEST_LEVERAGE;
  }
  const margins = (instrument.marginLevels ?? []).flatMap(({ initialMargin }) =>
    typeof initialMargin === 'number' ? initialMargin : [],
  );
  // Infinite without any level, which leaves no leverage.
  const smallest = Math.min(...margins);
  // Dividing by zero would offer infinite leverage. Otherwise the lowest margin decides: levels of
  // 0.02 and 0.05 allow 1 / 0.02 = 50.
  if (smallest === 0) return 0;
  return isCapped ? DEFAULT_LEVERAGE : 1 / smallest;
}

export const useGetMaxLeverage = ({ instrument }: { instrument?: Instrument } = {}): number =>
  getMaxLeverage(instrument, {
    isEEAUser: useSelector(isEEAUserSelector),
    isZTQAccount: useTap(isZTQAccount$),
    hasOnboarded: useConsumerFuturesOnboarding().isComplete,
  });
