/*
 * Shows a conversation with the local desk and lets the customer write in it. The `id` state
 * drives the screen: it is part of the query key, decides whether anything is read at intervals,
 * and changes when the first message turns `new` into a real conversation. Composer hands its text
 * to `send`, which writes to the desk, puts the answer in the query cache and only then moves to
 * the answer's id. Reading and writing both go through `withSignIn`, which signs in again once if
 * the session has expired.
 */
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import { Send } from '@frontend/design-system-icons';
import {
  Button,
  IconButton,
  KeyboardAwareScreen,
  Layout,
  QueryState,
  Screen,
  sendOnEnter,
  Text,
  TextInput,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex, useVisibleInterval } from '@frontend/hooks';
import type { SupportConversationMessage } from '@frontend/zweb-internal-handlers';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { randomUUID } from 'expo-crypto';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { loginZendeskUser } from '../messaging/deskSession';
import { identifyZendeskIssue } from '../messaging/issues';
import {
  type LocalConversation,
  readConversation,
  writeToDesk,
} from '../messaging/localDesk.standIn';
import { watchForAnswer } from '../messaging/localMessaging.standIn';
import { useSupportNavigation } from '../navigation';
import { getConversationsCacheKeys } from '../operations';
import { useTranslation } from '../texts';
import { getTextContent } from './messageText';

/**
 * The interval between two readings of an existing conversation, in milliseconds.
 */
const REREAD_MS = 1000;

/**
 * Stands in for a conversation not yet begun and for one not yet read.
 */
const EMPTY: LocalConversation = { isClosed: false, isAgentTyping: false, messages: [] };

/** Whoever comes back to a conversation writes before the desk knows them anew. */
async function withSignIn<Answer>(call: () => Promise<Answer>): Promise<Answer> {
  try {
    // The `await` matters: with a bare `return call()` a rejection would pass by the catch below.
    return await call();
  } catch (error) {
    const isExpired = identifyZendeskIssue(error) === 'jwt-expired';
    // Any other error, or a sign-in that fails, gives the caller the first error back.
    if (!isExpired || !(await loginZendeskUser()).success) throw error;
    // Tried once more only; if this call fails too, its error goes to the caller and there is no
    // further sign-in.
    return call();
  }
}

function Bubble({ message }: { message: SupportConversationMessage }) {
  const theme = useTheme();
  // A message without an author is put on the desk's side.
  const isOwn = message.author?.type === 'user';
  return (
    <View
      style={[
        styles.bubble,
        isOwn ? styles.own : styles.desks,
        {
          backgroundColor: isOwn
            ? readColor('card', theme, 'selected')
            : readColor('container', theme, 'DEFAULT'),
        },
      ]}
    >
      <Text selectable type="body1">
        {getTextContent(message)}
      </Text>
    </View>
  );
}

interface ComposerProps {
  /**
   * Must reject if the message wasn't sent, since Composer empties the field on success.
   */
  onSend: (text: string, messageId: string) => Promise<unknown>;
}

function Composer({ onSend }: ComposerProps) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // Kept for another try, since the desk may have the message although its answer was lost.
  const unsent = useRef({ text: '', messageId: '' });
  const { withMutex, isExecuting } = useAsyncMutex();
  const send = () =>
    void withMutex(async () => {
      // The button is disabled for blank text, but the Enter key comes here as well.
      if (!text.trim()) return;
      // Takes away the notice of an earlier failure before the next try.
      ToastService.remove();
      // The id belongs to the text. If "Hi" fails, sending "Hi" again uses the same id, while
      // "Hi!" gets a new one.
      if (unsent.current.text !== text) unsent.current = { text, messageId: randomUUID() };
      try {
        await onSend(text, unsent.current.messageId);
        // Forgotten after success, so that the same words written a second time count as a new
        // message.
        unsent.current = { text: '', messageId: '' };
        setText('');
      } catch {
        // What was written stays in the field.
        ToastService.show({ tone: 'negative', text: t('INAPP_SUPPORT_CENTER.CHAT.SEND_FAILED') });
      }
    });
  return (
    <Layout align="end" gap={3} horizontal spacing={4}>
      <View style={styles.field}>
        <TextInput
          accessibilityLabel={t('INAPP_SUPPORT_CENTER.CHAT.PLACEHOLDER')}
          {...sendOnEnter(send)}
          multiline
          onChange={setText}
          placeholder={t('INAPP_SUPPORT_CENTER.CHAT.PLACEHOLDER')}
          size="lg"
          value={text}
        />
      </View>
      <IconButton
        accessibilityLabel={t('INAPP_SUPPORT_CENTER.CHAT.SEND')}
        disabled={!text.trim()}
        emphasis="high"
        icon={Send}
        loading={isExecuting}
        onPress={send}
        tone="brand"
      />
    </Layout>
  );
}

/** The local desk's own screen. `conversationId` may be "last" or "new" as well. */
export function LocalConversationScreen({
  route: {
    params: { conversationId },
  },
}: {
  route: { params: { conversationId: string } };
}) {
  const { t } = useTranslation();
  const navigation = useSupportNavigation();
  const queryClient = useQueryClient();
  const list = useRef<ScrollView>(null);
  // A new conversation gets its id with the first message.
  const [id, setId] = useState(conversationId);
  // With the id in the key, a change of id moves the screen to other data.
  const queryKey = ['local-support-conversation', id];
  const query = useQuery({
    queryKey,
    // There is nothing to read at the desk under `new`, so the empty conversation is the answer.
    queryFn: () => (id === 'new' ? EMPTY : withSignIn(() => readConversation(id))),
    gcTime: 0,
  });
  const { data = EMPTY, refetch } = query;
  // Null stops the interval, and a new conversation is not read again until it has an id.
  useVisibleInterval(() => void refetch(), id === 'new' ? null : REREAD_MS);

  // What was read here no longer counts as unread, and the list has another order.
  const count = data.messages.length;
  useEffect(() => {
    // Nothing has been read yet, so neither the watch nor the list has a reason to change.
    if (count === 0) return;
    // A failure here is dropped on purpose: the conversation can be read and written without the
    // watch.
    void watchForAnswer().catch(() => {});
    void queryClient.invalidateQueries({ queryKey: getConversationsCacheKeys() });
  }, [count, queryClient]);

  // Errors are left to Composer, which keeps the text and shows the notice.
  async function send(text: string, messageId: string) {
    const conversation = await withSignIn(() => writeToDesk(id, text, messageId));
    // Comes before `setId`, so that the query for the new id finds the messages at once and the
    // screen doesn't fall back to an empty conversation.
    queryClient.setQueryData(['local-support-conversation', conversation.id], conversation);
    // Replaces `new` or `last` by the id that the desk gave, and later messages go to that same
    // conversation.
    setId(conversation.id ?? id);
  }

  // Also when the keyboard takes its part of the screen.
  const goToEnd = () => list.current?.scrollToEnd({ animated: false });

  // A closed conversation has a button in place of the composer. It sets the id to `new`, which
  // starts afresh on this same screen without navigating. The list goes to its end both when its
  // content grows and when its own height changes.
  return (
    <KeyboardAwareScreen
      bottomPadding={false}
      footer={
        data.isClosed ? (
          <Layout gap={4} spacing={5}>
            <Text textAlign="center" tone="neutral" type="body2">
              {t('INAPP_SUPPORT_CENTER.CHAT.CLOSED')}
            </Text>
            <Button
              emphasis="medium"
              onPress={() => setId('new')}
              size="xl"
              text={t('INAPP_SUPPORT_CENTER.CHAT.NEW')}
            />
          </Layout>
        ) : (
          <Composer onSend={send} />
        )
      }
      header={
        <Screen.NavBar onBack={navigation.goBack} title={t('INAPP_SUPPORT_CENTER.SUPPORT_TITLE')} />
      }
      testID="LocalSupportConversation"
    >
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={goToEnd}
        onLayout={goToEnd}
        ref={list}
        style={styles.list}
      >
        <QueryState name="LocalSupportConversation" query={query}>
          {({ messages, isAgentTyping }) => (
            <Layout accessibilityLiveRegion="polite" gap={3} spacingVertical={4}>
              {messages.length === 0 && (
                <Text spacingVertical={7} textAlign="center" tone="neutral" type="body2">
                  {t('INAPP_SUPPORT_CENTER.CHAT.GREETING')}
                </Text>
              )}
              {messages.map((message) => (
                <Bubble key={message.id} message={message} />
              ))}
              {isAgentTyping && (
                <Text tone="neutral" type="body3">
                  {t('INAPP_SUPPORT_CENTER.CHAT.TYPING')}
                </Text>
              )}
            </Layout>
          )}
        </QueryState>
      </ScrollView>
    </KeyboardAwareScreen>
  );
}

/**
 * Each bubble has one tighter corner, at the bottom of the side it is aligned to.
 */
const styles = StyleSheet.create({
  bubble: {
    maxWidth: '85%',
    paddingHorizontal: Foundation.spacing[5],
    paddingVertical: Foundation.spacing[4],
    borderRadius: Foundation.borderRadius[6],
  },
  own: { alignSelf: 'flex-end', borderBottomEndRadius: Foundation.borderRadius[2] },
  desks: { alignSelf: 'flex-start', borderBottomStartRadius: Foundation.borderRadius[2] },
  field: { flex: 1 },
  list: { flex: 1 },
  content: { paddingHorizontal: Foundation.spacing[5] },
});
