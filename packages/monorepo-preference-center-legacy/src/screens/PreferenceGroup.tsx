import { isPro } from '@frontend/design-system-core';
import { Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

interface PreferenceGroupProps {
  title?: string;
  isLoading?: boolean;
  children: ReactNode;
}

const TITLE_WIDTH = 100;

export function PreferenceGroup({ title, isLoading = false, children }: PreferenceGroupProps) {
  const heading = (title || isLoading) && (
    <Text
      accessibilityRole="header"
      skeleton={isLoading}
      skeletonWidth={TITLE_WIDTH}
      tone={isPro ? 'neutral' : 'primary'}
      type={isPro ? 'caption1' : 'heading6'}
    >
      {isPro ? title?.toUpperCase() : title}
    </Text>
  );
  const rows = <Layout gap={5}>{children}</Layout>;
  return (
    <Layout gap={5}>
      {heading}
      {isPro ? <Container>{rows}</Container> : rows}
    </Layout>
  );
}
