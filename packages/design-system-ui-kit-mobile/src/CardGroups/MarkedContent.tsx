import type { SpacingStep } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { Layout } from '../Layout';

interface MarkedContentProps {
  mark: ReactNode;
  align?: 'center';
  markSpacingTop?: SpacingStep;
  children: ReactNode;
}

/** A card's content with the mark of its state at the end. The card takes the press. */
export const MarkedContent = ({ mark, align, markSpacingTop, children }: MarkedContentProps) => (
  <Layout align={align} horizontal>
    <Layout flex>{children}</Layout>
    <Layout pointerEvents="none" spacingStart={3} spacingTop={markSpacingTop}>
      {mark}
    </Layout>
  </Layout>
);
