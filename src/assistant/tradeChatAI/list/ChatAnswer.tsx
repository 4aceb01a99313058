/*
 * Shows one answer of the trade chat, from its first streamed words to its finished state. The
 * text and the stopped mark come from the store by message id, and the message's presence in
 * `fullyStreamedMessagesById$` switches the whole view: streaming ends, and the copy button,
 * sources and mentioned assets appear. An answer that was unfinished when first mounted is also
 * wrapped in `ReadOut`, which gets the text without its markdown.
 */
import { Foundation } from '@frontend/design-system-core';
import { Check, Copy } from '@frontend/design-system-icons';
import {
  IconButton,
  Layout,
  Text,
  useCopyToClipboard,
} from '@frontend/design-system-ui-kit-mobile';
import { useObserved } from '@frontend/hooks';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StreamingText } from '../../../components/chat';
import { toSpokenText } from '../../../components/markdown';

import { ReadOut } from '../../../components/ReadOut';
import { createMarkdownRules } from '../markdown/markdownRules';
import { MentionedAssets } from '../mentions/MentionedAssets';
import { SourcesButton } from '../sources/SourcesButton';
import { fullyStreamedMessagesById$, messagesById$ } from '../store/chatStore';
import { useTranslation } from '../texts';
import { tradeChatEvents } from '../tradeChatEvents';
import { useMeasureLayoutMessage } from './useMeasureLayoutMessage';

/**
 * Made once for the module, so the text gets the same rules object on each render while it
 * streams.
 */
const rules = createMarkdownRules();

function CopyButton({ text }: { text: string }) {
  const { t } = useTranslation();
  const { isCopied, copyToClipboard } = useCopyToClipboard();
  return (
    <IconButton
      accessibilityLabel={t('TRADE_CHAT_AI.CHAT.COPY')}
      icon={isCopied ? Check : Copy}
      size="sm"
      tone="neutral"
      onPress={() => {
        // Neither call is awaited, so copying doesn't wait for the event to be recorded.
        void tradeChatEvents.messageCopied();
        void copyToClipboard(text);
      }}
    />
  );
}

/** An answer; what it rests on and leads to follows once all of it is there. */
export const ChatAnswer = memo(function ChatAnswer({ messageId }: { messageId: string }) {
  const { t } = useTranslation();
  // The message may be missing from the store, and then the answer shows as empty text instead of
  // failing.
  const text = useObserved(() => messagesById$[messageId]?.text.get()) ?? '';
  const isStopped = useObserved(() => messagesById$[messageId]?.isStopped.get());
  // Being a key is what counts here, whatever value is stored under it.
  const isComplete = useObserved(() => messageId in fullyStreamedMessagesById$.get());
  // One that was there before is not read out.
  const [isNew] = useState(!isComplete);
  // Built once for both branches below, so the answer looks the same with or without `ReadOut`.
  // `isNew` keeps its first value, so the branch doesn't change when the answer completes, which
  // would remount the text.
  const shown = <StreamingText isStreaming={!isComplete} markdown={text} rules={rules} />;
  const measuring = useMeasureLayoutMessage(messageId);
  return (
    <View {...measuring} role="article" style={styles.answer}>
      <View style={styles.text}>
        {isNew ? (
          <ReadOut isComplete={isComplete} text={toSpokenText(text)}>
            {shown}
          </ReadOut>
        ) : (
          shown
        )}
      </View>
      {isStopped && (
        <Text spacingHorizontal={5} tone="neutral" type="body3">
          {t('TRADE_CHAT_AI.CHAT.STOPPED')}
        </Text>
      )}
      {isComplete && (
        <>
          <Layout align="center" horizontal spacingHorizontal={5}>
            <View style={styles.side}>
              <CopyButton text={text} />
            </View>
            <SourcesButton messageId={messageId} />
            <View style={styles.side} />
          </Layout>
          <MentionedAssets messageId={messageId} />
        </>
      )}
    </View>
  );
});

const { spacing } = Foundation;

/**
 * The two `side` views take equal shares of the row, the second one empty, which keeps the sources
 * button in the middle.
 */
const styles = StyleSheet.create({
  answer: { paddingVertical: spacing[4], gap: spacing[4] },
  side: { flex: 1, alignItems: 'flex-start' },
  text: { paddingHorizontal: spacing[5] },
});
