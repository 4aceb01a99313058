/*
 * Carries the origin of a quick trade down to the screens of a trade. Without a provider above,
 * the default empty object gives an undefined origin.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { QuickTradeOrigin } from '../router/params';

interface QuickTradeInTradeFlow {
  /** Missing where the trade did not start from a quick trade. */
  quickTradeOrigin?: QuickTradeOrigin;
}

export const QuickTradeContext = createContext<QuickTradeInTradeFlow>({});

export function QuickTradeProvider({
  quickTradeOrigin,
  children,
}: QuickTradeInTradeFlow & { children: ReactNode }) {
  // Keeps the same object between renders, so consumers render again only when the origin changes.
  const value = useMemo(() => ({ quickTradeOrigin }), [quickTradeOrigin]);
  return <QuickTradeContext value={value}>{children}</QuickTradeContext>;
}

export const useQuickTradeInTradeFlow = () => useContext(QuickTradeContext);
