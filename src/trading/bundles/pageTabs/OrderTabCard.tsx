/*
 * Lays out a pressable card with an image, an optional badge, a title and a description. While
 * loading, it keeps this layout with skeletons in place of the texts and takes no presses.
 */
import { readPoints } from '@frontend/design-system-core';
import { Badge, Card, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

/**
 * Title and description are required even while loading, since the accessibility label is built
 * from them: "Buy regularly" and "Paused" would give "Buy regularly. Paused".
 */
interface OrderTabCardProps {
  title: string;
  description: string;
  /**
   * Left out or empty, no badge is drawn, not even as a skeleton.
   */
  badgeText?: string;
  imageElement: ReactNode;
  /**
   * Defaults to false, so a card with its data at hand needn't pass it.
   */
  isLoading?: boolean;
  onPress: () => void;
}

export const OrderTabCard = ({
  title,
  description,
  badgeText,
  imageElement,
  isLoading = false,
  onPress,
}: OrderTabCardProps) => (
  <Touchable
    accessibilityLabel={`${title}. ${description}`}
    activeScale={0.98}
    disabled={isLoading}
    onPress={onPress}
    style={{ borderRadius: readPoints('card', 'shape', 'default') }}
  >
    <Card gap={4} paddingSize="lg">
      <Layout align="center" horizontal justify="between">
        {imageElement}
        {badgeText ? (
          <Badge skeleton={isLoading} size="sm" text={badgeText} tone="neutral" />
        ) : null}
      </Layout>
      <Layout gap={1}>
        <Text skeleton={isLoading} skeletonWidth={160} type="label1">
          {title}
        </Text>
        <Text skeleton={isLoading} skeletonWidth={220} tone="neutral" type="body2">
          {description}
        </Text>
      </Layout>
    </Card>
  </Touchable>
);
