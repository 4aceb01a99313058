/*
 * Draws a reward as one full-width list row, with its picture, texts and an optional line for
 * status and expiry, plus a placeholder in the same frame. What the row doesn't take for itself
 * goes on as `rest` to both `CardPicture` and `CardStatus`. The status line is left out unless
 * there is a date or a status, so its top spacing doesn't appear under the texts for nothing.
 */
import { isPro } from '@frontend/design-system-core';
import { Container, Layout, ListItem, Skeleton, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { ExpirationBadge } from '../../components';
import { CardPicture, type CardPictureProps } from './CardPicture';
import { CardStatus, type CardStatusProps } from './CardStatus';
import { DraftBadge } from './DraftBadge';

/**
 * Used by the row and its skeleton alike, so that the texts don't shift sideways when the picture
 * replaces the placeholder.
 */
const PICTURE_SIZE = 32;
const TITLE_TYPE = isPro ? 'body1' : 'label2';

export interface RewardsHubCardSmallProps extends CardPictureProps, CardStatusProps {
  title: string;
  body?: string;
  /** ISO 8601. */
  expiresAt?: string;
  draft?: boolean;
  /**
   * Without it the navigation hint goes too, so the row doesn't look as if it led somewhere.
   */
  onPress?: () => void;
  /** Below the texts, such as a progress. */
  children?: ReactNode;
}

/** A row across the whole hub. */
export const RewardsHubCardSmall = ({
  title,
  body,
  expiresAt,
  draft = false,
  onPress,
  children,
  ...rest
}: RewardsHubCardSmallProps) => (
  <Container paddingSize="none">
    {draft && <DraftBadge />}
    <ListItem
      icon={<CardPicture {...rest} size={PICTURE_SIZE} />}
      onPress={onPress}
      showNavigationHint={onPress !== undefined}
      spacingHorizontal={5}
      verticalPaddingSize="xl"
    >
      <Layout flex gap={1}>
        <Text type={TITLE_TYPE}>{title}</Text>
        {body && (
          <Text tone="neutral" type="body3">
            {body}
          </Text>
        )}
        {children}
        {(expiresAt || rest.status) && (
          <Layout align="center" gap={3} horizontal spacingTop={2} wrap>
            <CardStatus {...rest} size="sm" />
            <ExpirationBadge daysThreshold={Number.POSITIVE_INFINITY} expiresAt={expiresAt} />
          </Layout>
        )}
      </Layout>
    </ListItem>
  </Container>
);

/**
 * Spacing and padding have to follow the row above. The hint, second text and status pill are
 * drawn here in any case, even if the loaded row turns out to have none.
 */
export const RewardsHubCardSmallSkeleton = () => (
  <Container paddingSize="none">
    <ListItem
      icon={
        <Skeleton
          style={{ width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 8, overflow: 'hidden' }}
        />
      }
      showNavigationHint
      spacingHorizontal={5}
      verticalPaddingSize="xl"
    >
      <Layout flex justify="center">
        <Text skeleton skeletonWidth={140} type={TITLE_TYPE} />
        <ListItem.SecondaryLabel skeleton skeletonWidth={200} tone="neutral" type="body3" />
        <Layout align="center" gap={3} horizontal spacingTop={3}>
          <Skeleton style={{ width: 150, height: 24, borderRadius: 999 }} />
        </Layout>
      </Layout>
    </ListItem>
  </Container>
);
