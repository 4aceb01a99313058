import { memo, type ReactNode } from 'react';
import type { Flow } from './graph';
import { useFlow, useTap } from './hooks';

interface DerivedContent {
  children: () => ReactNode;
}

/** Renders what a derivation gives, and again whenever a flow that it read changes. */
export function Computed({ children }: DerivedContent) {
  return useTap(useFlow(children, [children]));
}

/** Like `Computed`, but only its flows render it again: a new derivation is ignored. */
export const Memo = memo(
  ({ children }: DerivedContent) => useTap(useFlow(children)),
  () => true,
);

type Truthy<Condition> = Exclude<Condition, false | 0 | '' | null | undefined>;

interface ShowProps<Condition> {
  when: Flow<Condition> | (() => Condition);
  children: ReactNode | ((condition: Truthy<Condition>) => ReactNode);
  else?: ReactNode | (() => ReactNode);
}

export function Show<Condition>({ when, children, else: otherwise }: ShowProps<Condition>) {
  const content = useFlow(() => {
    const condition = typeof when === 'function' ? when() : when.get();
    if (!condition) return typeof otherwise === 'function' ? otherwise() : otherwise;
    return typeof children === 'function' ? children(condition as Truthy<Condition>) : children;
  }, [when, children, otherwise]);
  return useTap(content);
}
