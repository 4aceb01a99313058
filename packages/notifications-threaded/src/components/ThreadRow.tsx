/*
 * Draws one thread of the inbox as a pressable row with its icon, title, date, latest message and
 * marks for what is unread. The message passes through the configured censor first, and that one
 * result feeds both the screen and the spoken label, so neither shows more than the other. What a
 * press does is left to the caller.
 */
import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useCensor } from '../config';
import { useFormattedCreatedAt } from '../dates';
import { useTranslation } from '../texts';
import type { Thread } from '../threads/threads';
import { CriticalThreadBadge, ThreadIcon, UnreadDot } from './marks';

export function ThreadRow({ thread, onPress }: { thread: Thread; onPress: () => void }) {
  const { t } = useTranslation();
  const censor = useCensor();
  const { title, latest, unreadCount: count, isCritical, scope } = thread;
  const body = censor(latest.body, scope);
  // `createdAt` is in milliseconds, but the hook takes seconds and multiplies by 1000 itself:
  // 1768467600000 goes in as 1768467600.
  const date = useFormattedCreatedAt(latest.createdAt / 1000);
  const isUnread = count > 0;
  const isUrgent = isUnread && isCritical;
  // Parts that don't apply are `false` and are filtered out before the join, so a read thread is
  // spoken as title, date and message, without stray commas.
  const label = [
    title,
    isUrgent && t('NOTIFICATIONS_THREADED.CRITICAL'),
    date,
    body,
    // Last, so that who speaks to the phone can say the words as they stand on the screen.
    isUnread && t('NOTIFICATIONS_THREADED.UNREAD', { count }),
  ];

  return (
    <Touchable accessibilityLabel={label.filter(Boolean).join(', ')} onPress={onPress}>
      <Layout align="start" gap={4} horizontal spacingVertical={4}>
        <ThreadIcon contained scope={thread.scope} />
        <Layout flex={1} gap={1}>
          <Layout align="center" gap={3} horizontal justify="between">
            <Layout align="center" gap={3} horizontal shrink>
              <Text flexShrink={1} numberOfLines={1} type="label1">
                {title}
              </Text>
              {isUrgent && <CriticalThreadBadge />}
            </Layout>
            <Text tone="neutral" type="body3">
              {date}
            </Text>
          </Layout>
          <Layout align="center" gap={3} horizontal justify="between">
            <Text
              flexShrink={1}
              numberOfLines={2}
              tone={isUnread ? 'primary' : 'neutral'}
              type="body2"
            >
              {body}
            </Text>
            {isUnread && <UnreadDot />}
          </Layout>
        </Layout>
      </Layout>
    </Touchable>
  );
}
