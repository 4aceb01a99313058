// biome-ignore-all lint/correctness/noComponentHookFactories: the factory runs once, as a module loads
import { useRequiredContext } from '@frontend/hooks';
import { type ComponentType, createContext, type ReactNode } from 'react';

type Provider = ComponentType<{ children?: ReactNode }>;

type RequiredContext<Name extends string, Value> = Record<`${Name}Provider`, Provider> &
  Record<`use${Name}`, () => Value>;

/** Runs a hook once, in a provider, and shares its result with everything below. */
export function createRequiredContext<Name extends string, Value extends object>(
  name: Name,
  useValue: () => Value,
) {
  const Context = createContext<Value | undefined>(undefined);
  const ValueProvider: Provider = ({ children }) => (
    <Context value={useValue()}>{children}</Context>
  );

  function useProvidedValue() {
    return useRequiredContext(Context, `use${name} needs a ${name}Provider above it`);
  }

  // The checker widens computed keys to any text.
  return {
    [`${name}Provider`]: ValueProvider,
    [`use${name}`]: useProvidedValue,
  } as RequiredContext<Name, Value>;
}
