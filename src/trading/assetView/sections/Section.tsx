/*
 * Frames a part of the asset page as a card with a heading and its content below. The title
 * carries the header role, so screen readers can announce it as a heading; an action, if given, is
 * pushed to the opposite edge.
 */
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

interface SectionProps {
  title: string;
  /** Beside the title. */
  action?: ReactNode;
  testID?: string;
  children: ReactNode;
}

export const Section = ({ title, action, testID, children }: SectionProps) => (
  <Card paddingSize="none" testID={testID}>
    <Layout spacingBottom={3} spacingHorizontal={5} spacingTop={5}>
      <Layout align="center" horizontal justify="between" spacingBottom={2}>
        <Text accessibilityRole="header" type="label1">
          {title}
        </Text>
        {action}
      </Layout>
      {children}
    </Layout>
  </Card>
);
