/*
 * Fills a scrollable screen with a centred illustration, title and body, and puts any buttons in
 * the footer. The text block has the role of an alert, which asks screen readers to announce it
 * without the user moving there, and the title inside it is marked as a header.
 */
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import type { ReactNode } from 'react';
import { Illustration } from './Illustration';
import { InfoContent } from './InfoContent';
import { Layout } from './Layout';
import { PlainScreen } from './Screen';
import { Text } from './Text';

/**
 * In layout points, and the same on every screen width.
 */
const ILLUSTRATION_WIDTH = 192;

/**
 * Without `children` the footer is undefined too, so no empty padded strip is left at the bottom.
 */
interface FullScreenMessageProps {
  illustration: IllustrationSource;
  title: string;
  body: string;
  /** The buttons, the main one first. */
  children?: ReactNode;
  testID: string;
}

/** Stands in the place of all screens, and says why. */
export const FullScreenMessage = ({
  illustration,
  title,
  body,
  children,
  testID,
}: FullScreenMessageProps) => (
  <PlainScreen
    footer={
      children && (
        <Layout gap={3} spacing={5}>
          {children}
        </Layout>
      )
    }
    hasSafeArea
    scrollable
    spacingHorizontal={7}
    testID={testID}
  >
    <PlainScreen.CentredBody>
      <InfoContent
        accessibilityRole="alert"
        align="center"
        body={body}
        decoration={<Illustration source={illustration} width={ILLUSTRATION_WIDTH} />}
        title={
          <Text accessibilityRole="header" spacingTop={7} textAlign="center" type="editorial4">
            {title}
          </Text>
        }
      />
    </PlainScreen.CentredBody>
  </PlainScreen>
);
