/*
 * Centres a picture, a heading and a body text in the room it is given. It grows with `flex`, so
 * the parent must have height to spare for the vertical centring to show.
 */
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import { Illustration, Layout, Text } from '@frontend/design-system-ui-kit-mobile';

interface PictureMessageProps {
  illustration: IllustrationSource;
  title: string;
  body: string;
}

/** Fills a screen that has nothing else to show. */
export const PictureMessage = ({ illustration, title, body }: PictureMessageProps) => (
  <Layout align="center" flex gap={4} justify="center" spacingHorizontal={6}>
    <Illustration source={illustration} width={192} />
    <Text accessibilityRole="header" textAlign="center" type="heading3">
      {title}
    </Text>
    <Text textAlign="center" tone="neutral">
      {body}
    </Text>
  </Layout>
);
