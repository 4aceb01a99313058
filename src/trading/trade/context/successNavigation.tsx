/*
 * Lets a surrounding flow decide where a finished trade leads. The provider puts an optional
 * function into a context, and the hook hands it to the screens below.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { TradeSuccessParams } from '../success/TradeSuccessParams';

// The app's own list of routes would be circular here: the "Trade" route carries this function.
export type HandleSuccessNavigate = (
  navigation: Pick<
    NativeStackNavigationProp<ParamListBase>,
    'dispatch' | 'goBack' | 'navigate' | 'popTo'
  >,
  params: TradeSuccessParams,
) => void;

interface TradeSuccessNavigate {
  UNSAFE_handleSuccessNavigate?: HandleSuccessNavigate;
}

export const TradeSuccessNavigateContext = createContext<TradeSuccessNavigate | undefined>(
  undefined,
);

export function CustomTradeSuccessNavigateProvider({
  UNSAFE_handleSuccessNavigate,
  children,
}: TradeSuccessNavigate & { children: ReactNode }) {
  // Keeps the same object until the function changes; a new one on each render would render every
  // reader of the context again.
  const value = useMemo(() => ({ UNSAFE_handleSuccessNavigate }), [UNSAFE_handleSuccessNavigate]);
  return <TradeSuccessNavigateContext value={value}>{children}</TradeSuccessNavigateContext>;
}

export function useCustomTradeSuccessNavigate(): TradeSuccessNavigate {
  const value = useContext(TradeSuccessNavigateContext);
  // Only a missing provider throws. A provider without a function is valid, and its readers get an
  // object whose function is undefined.
  if (!value)
    throw new Error(
      'useCustomTradeSuccessNavigate must be used within a CustomTradeSuccessNavigateProvider',
    );
  return value;
}
