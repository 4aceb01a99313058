/*
 * Shows the content cards of a feed, each with its text, date, unread mark and a button to dismiss
 * it. The feed comes from the caller, which shares its list and its dismissals with the cards.
 * Showing a card reports it as viewed, and pressing it hands the card and its mapped address to
 * the app's navigation.
 */
import { Close, Sparkle } from '@frontend/design-system-icons';
import {
  CircleIcon,
  Container,
  IconButton,
  Layout,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type ContentCard,
  markCardDismissed,
  markCardViewed,
  QUERY_CONTENT_CARDS,
} from '@frontend/notifications';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { UnreadDot } from '../components/marks';
import { useNotificationThreadsConfig } from '../config';
import { useFormattedCreatedAt } from '../dates';
import { useTranslation } from '../texts';
import { trackingPlan } from '../tracking';
import { getShouldRefetchAfterPress, getTrackingTitle, isTone } from './cardFacts';
import type { ContentCardFeed } from './useContentCards';
import { useContentCardUrlMapper } from './useContentCardUrlMapper';

/**
 * The feed hides the card at once through its own set of ids, without waiting for the notification
 * service to take in the dismissal. The tracking call isn't awaited, so it can't hold either of
 * them up.
 */
export function dismissForGood(card: ContentCard, feed: ContentCardFeed): void {
  feed.dismissCard(card.id);
  markCardDismissed(card.id);
  void trackingPlan.notificationCardDismissed({ title: getTrackingTitle(card) });
}

function Card({ card, feed }: { card: ContentCard; feed: ContentCardFeed }) {
  const { t } = useTranslation();
  const { navigation } = useNotificationThreadsConfig();
  // Undefined for a card without an address, which then can't be pressed but can still be
  // dismissed.
  const url = useContentCardUrlMapper('consumer')(card);
  const date = useFormattedCreatedAt(card.created);
  // Extras can hold any value here, so `isTone` checks it before use and `primary` stands in for
  // an unknown one.
  const tone = card.extras?.tone;
  useEffect(() => markCardViewed(card.id), [card.id]);

  async function open() {
    void trackingPlan.notificationCardPressed({ title: getTrackingTitle(card) });
    // Awaited so that a survey is refetched only after its press has been handled; asked earlier,
    // the service could still return it. If this rejects, there is no refetch.
    await navigation.onBrazeCardPress(card, url);
    if (getShouldRefetchAfterPress(card.extras)) feed.refetch();
  }

  return (
    <Container spacingBottom={3}>
      <Layout align="start" gap={2} horizontal>
        <Touchable disabled={!url} style={styles.body} onPress={() => void open()}>
          <CircleIcon
            emphasis="low"
            icon={Sparkle}
            size="md"
            tone={isTone(tone) ? tone : 'primary'}
          />
          <Layout flex={1} gap={1}>
            <Text type="label2">{card.title}</Text>
            {card.cardDescription ? (
              <Text tone="neutral" type="body2">
                {card.cardDescription}
              </Text>
            ) : null}
            <Layout align="center" gap={3} horizontal>
              <Text tone="neutral" type="body3">
                {date}
              </Text>
              {!card.viewed && <UnreadDot />}
            </Layout>
          </Layout>
        </Touchable>
        <IconButton
          accessibilityLabel={t('NOTIFICATION_CENTER.CONTENT_CARD.DISMISS', { title: card.title })}
          emphasis="low"
          icon={Close}
          size="xs"
          tone="neutral"
          onPress={() => dismissForGood(card, feed)}
        />
      </Layout>
    </Container>
  );
}

export function ContentCards({ feed }: { feed: ContentCardFeed }) {
  const queryClient = useQueryClient();
  // A new card keeps its mark while the customer looks at it, and loses it once they have left.
  useEffect(
    () => () => void queryClient.invalidateQueries({ queryKey: [QUERY_CONTENT_CARDS] }),
    [queryClient],
  );
  // The key ties each card to its id, so dismissing one doesn't pass its state and effects on to
  // the next.
  return feed.notDismissedContentCards.map((card) => (
    <Card key={card.id} card={card} feed={feed} />
  ));
}

const styles = StyleSheet.create({ body: { flex: 1, flexDirection: 'row', gap: 12 } });
