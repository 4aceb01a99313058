/*
 * Lays out a page of the carousel from its props alone: an illustration of fixed width, a title
 * that screen readers announce as a header, and below it the body in a neutral tone, all centred.
 */
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import { Illustration, Layout, Text } from '@frontend/design-system-ui-kit-mobile';

interface CarouselScreenProps {
  illustration: IllustrationSource;
  title: string;
  body: string;
}

const ILLUSTRATION_WIDTH = 200;

/** One page: a picture over a few words. */
export const CarouselScreen = ({ illustration, title, body }: CarouselScreenProps) => (
  <Layout align="center" gap={5}>
    <Illustration source={illustration} width={ILLUSTRATION_WIDTH} />
    <Text accessibilityRole="header" textAlign="center" type="heading2">
      {title}
    </Text>
    <Text textAlign="center" tone="neutral" type="body1">
      {body}
    </Text>
  </Layout>
);
