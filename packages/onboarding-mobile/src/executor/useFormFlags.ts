import { useObserved } from '@frontend/hooks';
import { flags$, getBooleanFlag, getStringFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useMemo } from 'react';
import { onboardingVFlagConfig } from '../flags';

function readFormFlags(): string {
  flags$.get();
  const values = Object.entries(onboardingVFlagConfig).map(([name, { type }]) => [
    name,
    (type === 'boolean' ? getBooleanFlag : getStringFlag)(name as never),
  ]);
  return JSON.stringify(Object.fromEntries(values));
}

/** Compared as text, so that a form is drawn again only when one of its own flags changes. */
export function useFormFlags(): Record<string, unknown> {
  const text = useObserved(readFormFlags);
  return useMemo(() => JSON.parse(text), [text]);
}
