import { createContext, type ReactNode, use } from 'react';

export type KycFlags = Record<string, unknown>;

const NO_FLAGS: KycFlags = {};
const FlagContext = createContext(NO_FLAGS);

interface FlagProviderProps {
  /** The same hook for as long as the provider lives. Without one, every flag is off. */
  useFlags?: () => KycFlags;
  children: ReactNode;
}

export function FlagProvider({ useFlags: useHostFlags = useFlags, children }: FlagProviderProps) {
  'use no memo';
  return <FlagContext value={useHostFlags()}>{children}</FlagContext>;
}

export const useFlags = () => use(FlagContext);
