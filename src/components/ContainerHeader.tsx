import { Layout, type LayoutProps, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

interface ContainerHeaderProps extends Omit<LayoutProps, 'children'> {
  text: string;
  secondaryText?: string;
  rightCta?: ReactNode;
}

/** The heading of a section, with what can be done or said about it at the other end. */
export const ContainerHeader = ({
  text,
  secondaryText,
  rightCta,
  ...layoutProps
}: ContainerHeaderProps) => (
  <Layout
    align="center"
    horizontal
    justify="between"
    spacingHorizontal={5}
    spacingTop={5}
    {...layoutProps}
  >
    <Text accessibilityRole="header" tone="primary" type="heading6">
      {text}
    </Text>
    {rightCta}
    {secondaryText ? (
      <Text textAlign="right" tone="neutral" type="body2">
        {secondaryText}
      </Text>
    ) : null}
  </Layout>
);
