/*
 * Provides the layout pieces from which screens build their middle and bottom. Each takes its
 * components from the context, so the supplied kit decides how they look. `BottomButtonsGroup`
 * renders through `BottomButton`, which gives single and grouped buttons the same defaults.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { OneFundingDepComponents } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';

export type BottomButtonProps = ComponentProps<OneFundingDepComponents['Button']>;

export function BottomButton(props: BottomButtonProps) {
  const { Button } = useOneFundingDepComponents();
  // Defaults stand before the spread, so a caller can override them, as `OtherMethodButton` does
  // with `emphasis="none"`.
  return <Button emphasis="high" size="xxl" {...props} />;
}

/** One below the other, the main action first. */
export function BottomButtonsGroup({ buttons }: { buttons: readonly BottomButtonProps[] }) {
  // The text serves as key: it must differ within a group, and a button whose text changes is
  // mounted anew.
  const { Layout } = useOneFundingDepComponents();
  return (
    <Layout gap={3}>
      {buttons.map((button) => (
        <BottomButton key={button.text} {...button} />
      ))}
    </Layout>
  );
}

interface MiddleLayoutProps {
  flex?: boolean;
  /** With nothing above or below it, it needs no distance there. */
  topContentEmpty?: boolean;
  bottomContentEmpty?: boolean;
  children: ReactNode;
}

/**
 * Not exported by itself, so other files reach it through `Body`. Without flags it keeps a spacing
 * of 5 on both sides.
 */
function MiddleLayout({ flex, topContentEmpty, bottomContentEmpty, children }: MiddleLayoutProps) {
  const { Layout } = useOneFundingDepComponents();
  return (
    <Layout
      flex={flex}
      gap={5}
      spacingBottom={bottomContentEmpty ? 0 : 5}
      spacingTop={topContentEmpty ? 0 : 5}
    >
      {children}
    </Layout>
  );
}

export const Body = { BottomButton, BottomButtonsGroup, MiddleLayout };

/** The centred column of a screen that only tells something. */
export function InfoContentLayout({ children }: { children: ReactNode }) {
  const { Layout } = useOneFundingDepComponents();
  return (
    <Layout
      align="center"
      flex
      gap={5}
      grow
      justify="center"
      spacingBottom={10}
      spacingEnd={5}
      spacingStart={5}
      spacingTop={10}
    >
      {children}
    </Layout>
  );
}
