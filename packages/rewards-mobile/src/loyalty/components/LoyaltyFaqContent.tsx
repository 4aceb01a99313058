/*
 * Lists titles with their descriptions in one outlined container that fades in when it mounts. All
 * answers are open from the start.
 */
import { Container, Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { Fragment } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

interface LoyaltyFaqContentProps {
  /** No two have one title. */
  faqItems: readonly { title: string; description: string }[];
}

/**
 * A divider precedes each item but the first, so three items get two. The Fragment carries the key
 * because an item consists of several siblings.
 */
export const LoyaltyFaqContent = ({ faqItems }: LoyaltyFaqContentProps) => (
  <Animated.View entering={FadeIn.duration(300)}>
    <Container paddingSize="md" variant="outlined">
      {faqItems.map(({ title, description }, index) => (
        <Fragment key={title}>
          {index > 0 && <Divider spacingVertical={3} />}
          <Layout spacingVertical={2}>
            <Text accessibilityRole="header" type="body2">
              {title}
            </Text>
          </Layout>
          <Layout spacingVertical={2}>
            <Text tone="neutral" type="body2">
              {description}
            </Text>
          </Layout>
        </Fragment>
      ))}
    </Container>
  </Animated.View>
);
