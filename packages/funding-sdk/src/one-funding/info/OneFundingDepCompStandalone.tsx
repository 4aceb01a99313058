import type { ComponentType } from 'react';
import type { OneFundingDepComponents } from '../../core/kit';
import { useOneFundingDepComponents } from '../context/internalContext';

function createStandalone(name: keyof OneFundingDepComponents) {
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each name, and kept
  return function Standalone(props: object) {
    const Component = useOneFundingDepComponents()[name] as ComponentType | undefined;
    return Component ? <Component {...props} /> : null;
  };
}

/** The host's kit for code that is not a component. Each name gives the same component every time. */
export const OneFundingDepCompStandalone = new Proxy({} as Record<PropertyKey, unknown>, {
  get(made, name) {
    // Tools probe every export for members such as `$$typeof` and `then`.
    if (typeof name !== 'string' || !/^[A-Z]/.test(name)) return Reflect.get(made, name);
    made[name] ??= createStandalone(name as keyof OneFundingDepComponents);
    return made[name];
  },
}) as unknown as Required<OneFundingDepComponents>;
