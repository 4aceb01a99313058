// biome-ignore-all lint/correctness/noComponentHookFactories: the factory runs once, as a module loads
import { createContext } from 'react';
import { useRequiredContext } from './useRequiredContext';

/**
 * A context without a default, and the hook that reads it. The hook throws where nothing gives the
 * context: `<Hub value={…}>`, then `useHub()`.
 */
export function createStrictContext<Value extends object>(name: string) {
  const StrictContext = createContext<Value | undefined>(undefined);
  const useStrictContext = () => useRequiredContext(StrictContext, `No ${name} above`);
  return [StrictContext, useStrictContext] as const;
}
