/*
 * Draws one notification of a thread as a bubble with its title, censored body and time. It can be
 * pressed only if the notification leads somewhere, and it looks unread for as long as it stays
 * mounted if it was unread when first shown.
 */
import { Foundation } from '@frontend/design-system-core';
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedDateTime } from '@frontend/formatting-core';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCensor, useNotificationThreadsConfig } from '../config';
import { hasDestination, type ThreadNotification } from '../threads/threads';
import { useNotificationColors } from '../useNotificationColors';
import { UnreadDot } from './marks';

interface Props {
  notification: ThreadNotification;
  /** Of its thread. */
  scope: string | undefined;
}

/**
 * The unread look is fixed at the first render, so a list has to key its bubbles by notification;
 * a bubble reused for another one would keep the old look.
 */
export function NotificationBubble({ notification, scope }: Props) {
  const censor = useCensor();
  const { navigation } = useNotificationThreadsConfig();
  const colors = useNotificationColors();
  const { title, body, createdAt, isRead } = notification;
  // Only the time of day is shown, without the date.
  const time = useFormattedDateTime(new Date(createdAt), 'short', 'time');
  // Being shown marks it as read, but the customer should still see which ones were new.
  const [isNew] = useState(!isRead);
  // Decides both the chevron and whether a press does anything, so the two can't disagree.
  const leadsOn = hasDestination(notification);
  const backgroundColor = isNew ? colors.backgroundUnreadBubble : colors.backgroundSecondary;

  const bubble = (
    <View style={[styles.bubble, { backgroundColor }]}>
      <Layout flex={1} gap={1}>
        <Text type="label2">{title}</Text>
        <Text type="body2">{censor(body, scope)}</Text>
        <Layout align="center" gap={3} horizontal>
          <Text tone="neutral" type="body3">
            {time}
          </Text>
          {isNew && <UnreadDot />}
        </Layout>
      </Layout>
      {leadsOn && <ChevronForwardSmall tone="neutral" />}
    </View>
  );
  // Without a destination there is no touchable around the bubble, so it gives no feedback to a
  // press.
  if (!leadsOn) return bubble;
  return (
    <Touchable onPress={() => navigation.onNotificationPress(notification)}>{bubble}</Touchable>
  );
}

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Foundation.spacing[3],
    marginBottom: Foundation.spacing[3],
    padding: Foundation.spacing[5],
    borderRadius: Foundation.borderRadius[6],
  },
});
