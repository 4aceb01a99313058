import { isScreenNarrow } from '@frontend/design-system-core';
import type { ReactNode } from 'react';

type Children = readonly ReactNode[];

interface ResponsiveContentProps {
  children_sm?: Children;
  children_md?: Children;
  children_lg?: Children;
  children_xl?: Children;
}

/** A wide screen never falls back to what was written for a narrow one. */
export function ResponsiveContentRenderer({
  children_sm = [],
  children_md = [],
  children_lg = [],
  children_xl = [],
}: ResponsiveContentProps) {
  const sizes = isScreenNarrow
    ? [children_sm, children_md, children_lg, children_xl]
    : [children_lg, children_xl];
  return sizes.find((children) => children.length > 0) ?? null;
}
