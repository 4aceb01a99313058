import { useSelector } from 'react-redux';
import { isEEAUserSelector } from '../markets/equities/region';
import {
  type FuturesInstrument,
  futuresStore$,
  useConsumerFuturesOnboarding,
} from './futuresState';

export const DEFAULT_LEVERAGE = 10;
const HIGHEST_LEVERAGE = 50;

type Instrument = Pick<FuturesInstrument, 'marginLevels'>;

interface Trader {
  isEEAUser: boolean;
  isZADAccount: boolean;
  hasOnboarded: boolean;
}

export function getMaxLeverage(instrument: Instrument | undefined, trader: Trader): number {
  const isCapped = trader.isEEAUser && !trader.isZADAccount;
  if (!instrument) {
    const isNewInEEA = trader.isEEAUser && !trader.hasOnboarded;
    return isCapped || isNewInEEA ? DEFAULT_LEVERAGE : HIGHEST_LEVERAGE;
  }
  const margins = (instrument.marginLevels ?? []).flatMap(({ initialMargin }) =>
    typeof initialMargin === 'number' ? initialMargin : [],
  );
  // Infinite without any level, which leaves no leverage.
  const smallest = Math.min(...margins);
  if (smallest === 0) return 0;
  return isCapped ? DEFAULT_LEVERAGE : 1 / smallest;
}

export const useGetMaxLeverage = ({ instrument }: { instrument?: Instrument } = {}): number =>
  getMaxLeverage(instrument, {
    isEEAUser: useSelector(isEEAUserSelector),
    isZADAccount: futuresStore$.isZADAccount.peek(),
    hasOnboarded: useConsumerFuturesOnboarding().isComplete,
  });
