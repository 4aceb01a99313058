/*
 * Cuts a card into a top, a middle and a bottom that are rendered separately. All of them take the
 * same side spacing from PIECE, without which their edges would not line up.
 */
import { readPoints, type SpacingStep } from '@frontend/design-system-core';
import { Container, Layout, type LayoutProps } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

const PIECE = { paddingSize: 'none', spacingHorizontal: 5 } as const;

const Header = ({ children }: { children: ReactNode }) => (
  <Container.Top {...PIECE} spacingTop={3}>
    <Layout spacingTop={3}>{children}</Layout>
  </Container.Top>
);

const Content = ({
  children,
  horizontalPadding,
}: {
  children: ReactNode;
  /**
   * When given, it also brings a top spacing of 3; left out, the contents get neither.
   */
  horizontalPadding?: SpacingStep;
}) => (
  <Container.Mid {...PIECE}>
    <Layout spacingHorizontal={horizontalPadding} spacingTop={horizontalPadding && 3}>
      {children}
    </Layout>
  </Container.Mid>
);

/**
 * The bottom piece has no contents, only an empty box as high as the design system's container
 * shape. The props go to the layout around it, so their spacing falls outside the card.
 */
const Footer = (props: LayoutProps) => (
  <Layout {...props}>
    <Container.Bottom {...PIECE}>
      <Layout style={{ height: readPoints('container', 'shape', 'default') }} />
    </Container.Bottom>
  </Layout>
);

/** One under another they read as one card, and each can be an item of a list. */
export const DeconstructedContainer = { Header, Content, Footer };
