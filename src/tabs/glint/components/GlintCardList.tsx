/*
 * Lists the cards of the feed, folded at first to the newest position in the given order with the
 * edges of a stack below it. The toggle unfolds all cards and puts a header wherever the kind of
 * age changes. The order of the cards is taken as it comes, so cards of one age have to arrive
 * side by side to share a header.
 */
import { Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useNow } from '@frontend/hooks';
import { Fragment, useState } from 'react';
import type { GlintCard } from '../feed';
import { getTimeKind } from '../timeKinds';
import { GlintBoldText } from './GlintBoldText';
import { GlintHomeCardCTA } from './GlintCTA';
import { GlintToggleButton } from './GlintToggleButton';
import { TimeHeader } from './headers';
import { StackCard } from './StackCard';

/**
 * One edge for each hidden card, but no more than two: two cards give one edge, and three or ten
 * give both.
 */
const STACK_DEPTHS = [1, 2];

const GlintHomeCard = ({ card }: { card: GlintCard }) => (
  <Container>
    <Layout align="start" gap={3}>
      {card.relevanceTag ? (
        <Text tone="neutral" type="body4">
          {card.relevanceTag}
        </Text>
      ) : null}
      <GlintBoldText tone="primary" type="body1">
        {card.title}
      </GlintBoldText>
      <Text tone="neutral" type="body2">
        {card.content}
      </Text>
      <GlintHomeCardCTA card={card} />
    </Layout>
  </Container>
);

/** The first card on a stack of the others, which unfold under the headers of their age. */
export function GlintCardList({ cards }: { cards: readonly GlintCard[] }) {
  const [collapsed, setCollapsed] = useState(true);
  const now = useNow();
  // Runs parallel to the cards, so an index means the same in both. With the kinds A, A, B the
  // first and third cards get a header: the first has no predecessor to equal, and the second
  // equals the one before it.
  const kinds = cards.map(({ generatedAt }) => getTimeKind(generatedAt, now));
  // With a single card this is 0, which leaves out both the stack and the toggle.
  const hiddenCount = cards.length - 1;
  return (
    <Layout>
      <Layout gap={3}>
        {(collapsed ? cards.slice(0, 1) : cards).map((card, index) => (
          <Fragment key={card.id}>
            {!collapsed && kinds[index] !== kinds[index - 1] && (
              <TimeHeader kind={kinds[index] ?? ''} spacingTop={3} />
            )}
            <GlintHomeCard card={card} />
          </Fragment>
        ))}
      </Layout>
      {collapsed &&
        STACK_DEPTHS.slice(0, hiddenCount).map((depth) => <StackCard depth={depth} key={depth} />)}
      {hiddenCount > 0 && (
        <GlintToggleButton
          collapsed={collapsed}
          hiddenCount={hiddenCount}
          onToggle={() => setCollapsed(!collapsed)}
        />
      )}
    </Layout>
  );
}
