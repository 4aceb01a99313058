import { isPro, useIsNarrow } from '@frontend/design-system-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactElement, ReactNode } from 'react';
import { RewardsHubContainer } from '../RewardsHubContainer';
import { CardPicture, type CardPictureProps } from './CardPicture';

interface RewardsHubCardMediumProps extends CardPictureProps {
  /** A text, or an element that is drawn as it is. */
  heading: ReactNode;
  body?: ReactNode;
  /** Each with its own key. */
  buttons?: readonly ReactElement[];
  children?: ReactNode;
}

/** A card of a section, with room for a picture and for buttons of its own. */
export const RewardsHubCardMedium = ({
  heading,
  body,
  buttons = [],
  children,
  ...picture
}: RewardsHubCardMediumProps) => {
  const isNarrow = useIsNarrow();
  return (
    <RewardsHubContainer size="md">
      <Layout gap={5} spacing={isNarrow ? 5 : 6}>
        <Layout gap={isNarrow ? 3 : 5} horizontal>
          <Layout flex gap={2}>
            {typeof heading === 'string' ? (
              <Text accessibilityRole="header" type={isPro ? 'body1' : 'heading6'}>
                {heading}
              </Text>
            ) : (
              heading
            )}
            {typeof body === 'string' ? (
              <Text tone="neutral" type="body2">
                {body}
              </Text>
            ) : (
              body
            )}
            {buttons.length > 0 && (
              <Layout gap={3} horizontal spacingTop={3} wrap>
                {buttons}
              </Layout>
            )}
          </Layout>
          <CardPicture {...picture} size={isNarrow ? 56 : 88} />
        </Layout>
        {children}
      </Layout>
    </RewardsHubContainer>
  );
};
