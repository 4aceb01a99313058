import type { SpacingProps, SpacingStep } from '@frontend/design-system-core';
import { Layout, type LayoutProps } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { pickSpacing } from '../attributes';

/** An object stands for one value per breakpoint of the website. */
type Responsive<Value> = Value | object;

export interface LayoutAttributes extends SpacingProps {
  flex?: unknown;
  grow?: unknown;
  shrink?: unknown;
  wrap?: boolean;
  align?: Responsive<LayoutProps['align']>;
  alignSelf?: Responsive<LayoutProps['alignSelf']>;
  justify?: Responsive<LayoutProps['justify']>;
  direction?: Responsive<string>;
  gap?: unknown;
  zIndex?: number;
}

const plain = <Value extends string>(value: Responsive<Value | undefined>) =>
  typeof value === 'string' ? value : undefined;

export function toLayoutProps(attributes: LayoutAttributes): LayoutProps {
  const { flex, grow, shrink, wrap, align, alignSelf, justify, gap, zIndex } = attributes;
  const direction = plain(attributes.direction) ?? '';
  return {
    ...pickSpacing(attributes),
    // In a browser "flex: 0" would also take the content's own size away.
    flex: flex ? 1 : undefined,
    grow: Boolean(grow),
    shrink: Boolean(shrink),
    wrap,
    align: plain(align),
    alignSelf: plain(alignSelf),
    justify: plain(justify),
    horizontal: direction.includes('row'),
    reverse: direction.includes('reverse'),
    gap: ((typeof gap === 'string' && Number.parseInt(gap, 10)) || undefined) as
      | SpacingStep
      | undefined,
    style: zIndex === undefined ? undefined : { zIndex },
  };
}

export function SchemaLayout({
  children,
  ...attributes
}: LayoutAttributes & { children?: ReactNode }) {
  const { flex, grow, ...layout } = toLayoutProps(attributes);
  // In a screen that scrolls, a box that takes the free space must still be as tall as its content.
  return (
    <Layout {...layout} grow={grow || Boolean(flex)} shrink={layout.shrink || Boolean(flex)}>
      {children}
    </Layout>
  );
}

export const SchemaScreen = ({ children }: { children?: ReactNode }) => (
  <Layout grow>{children}</Layout>
);
