import { Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

/** What a card's rule says: nothing to show, not known yet, or the card with what it needs. */
export type DiscoverCardResult<Card extends { key: string } = { key: string; data?: object }> =
  'EMPTY' | 'LOADING' | Card;

export function DiscoverabilityCardWrapper<Card extends { key: string }>({
  cardResult,
  children,
}: {
  cardResult: DiscoverCardResult<Card>;
  children: (card: Card) => ReactNode;
}) {
  if (cardResult === 'EMPTY') return null;
  if (cardResult !== 'LOADING') return children(cardResult);
  return (
    <Container>
      <Layout gap={1}>
        <Text skeleton skeletonWidth={140} type="label1" />
        <Text skeleton skeletonWidth={200} type="body2" />
      </Layout>
    </Container>
  );
}
