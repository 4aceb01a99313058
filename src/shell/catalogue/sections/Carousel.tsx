/*
 * Shows the same cards in a paged carousel, in one with narrow pages and no dots, in a row that
 * scrolls freely and as a single page. The cards are built once per render from the topic strings,
 * and their presses and the first carousel's page turns write to one shared line of news. That
 * line stands under the first example, so a press further down changes the text up there.
 */
import { Card, Carousel, Layout, ScrollRow, Text } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

const TOPICS = ['Earn rewards', 'Invite a friend', 'Buy every week', 'Set a price alert'];

export default function CarouselSection() {
  // Page indexes count from zero, so the handler adds one: index 1 reads “Turned to page 2”.
  const [news, setNews] = useState('Nothing yet');
  // The topic is also the key, so topics must differ from one another.
  const pages = TOPICS.map((topic) => (
    <Card key={topic} gap={2} onPress={() => setNews(`Pressed “${topic}”`)} variant="on-background">
      <Text type="label1">{topic}</Text>
      <Text tone="neutral" type="body2">
        It takes a minute.
      </Text>
    </Card>
  ));
  return (
    <>
      <Example title="A page at a time">
        <Carousel
          gap={3}
          onPageChange={(page) => setNews(`Turned to page ${page + 1}`)}
          spacingHorizontal={5}
          testID="carousel"
        >
          {pages}
        </Carousel>
        <Layout align="center">
          <Text testID="carouselNews" tone="neutral" type="body3">
            {news}
          </Text>
        </Layout>
      </Example>
      <Example title="Narrow pages, without dots">
        <Carousel gap={3} pageWidth={160} showPagination={false}>
          {pages}
        </Carousel>
      </Example>
      <Example title="Small cards, which stop anywhere">
        <ScrollRow gap={3}>{pages}</ScrollRow>
      </Example>
      <Example title="A single page">
        <Carousel spacingHorizontal={5}>{pages[0]}</Carousel>
      </Example>
    </>
  );
}
