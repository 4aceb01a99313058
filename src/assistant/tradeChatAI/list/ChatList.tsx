/*
 * Lays out the conversation in one scroll view: suggested questions, messages, loader and footer,
 * with a button over it once the reader has scrolled away. The list itself follows which messages
 * exist and in what role, and hands on just their ids, so streamed text redraws the answer
 * concerned and not the whole list. `useChatScroll` supplies both the scroll handlers and the jump
 * to the end.
 */
import { Foundation } from '@frontend/design-system-core';
import { ErrorBoundary, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useObserved } from '@frontend/hooks';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ChatDefaultPromptItem } from '../prompts/bubbles';
import { useDefaultPrompts } from '../prompts/useDefaultPrompts';
import { chatActions, isChatEmpty$, messagesById$ } from '../store/chatStore';
import { tradeChatEvents } from '../tradeChatEvents';
import { ArrowDownButton } from './ArrowDownButton';
import { ChatAnswer } from './ChatAnswer';
import { ChatListFooter } from './ChatListFooter';
import { ChatLoader } from './ChatLoader';
import { ChatUserMessage } from './ChatUserMessage';
import { useChatScroll } from './useChatScroll';

/**
 * For a tapped suggestion, which counts as the start of a chat without the check for emptiness
 * that `ChatComposer` makes.
 */
function start(question: string): void {
  void tradeChatEvents.chatStarted();
  void tradeChatEvents.conversationStarter();
  chatActions.sendMessage(question);
}

/**
 * Questions and prompts are matched by their place in the two lists, so both must keep the same
 * order; a question without a partner gets an empty prompt text. The question is also the key, so
 * no two may be alike.
 */
function DefaultPrompts() {
  const { defaultPrompts, defaultQuestions } = useDefaultPrompts(useObserved(isChatEmpty$));
  return (
    <Layout gap={2} spacingHorizontal={4}>
      {defaultQuestions.map((question, place) => (
        <ChatDefaultPromptItem
          key={question}
          promptText={defaultPrompts[place] ?? ''}
          questionText={question}
          onPress={start}
        />
      ))}
    </Layout>
  );
}

/** Follows which messages there are, not their texts. */
const Messages = () =>
  useObserved(() =>
    Object.entries(messagesById$.get(true)).map(([id, { role }]) => `${role} ${id}`),
  ).map((entry) => {
    // Undoes the joining above: `user m1` gives the role `user` and the id `m1`, so an id must
    // hold no space. Roles other than `user` are drawn as answers, and the boundary around a
    // message keeps one that fails to render from taking the others down.
    const [role, id = ''] = entry.split(' ');
    return (
      <ErrorBoundary key={id} name="Trade chat message">
        {role === 'user' ? <ChatUserMessage messageId={id} /> : <ChatAnswer messageId={id} />}
      </ErrorBoundary>
    );
  });

export function ChatList() {
  // `scrollProps` is spread first on the scroll view, so a prop written out after it wins if both
  // set the same one.
  const { isAway, goToEnd, scrollProps } = useChatScroll();
  return (
    <View style={styles.fill}>
      <ScrollView
        {...scrollProps}
        aria-live="off"
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        role="log"
        scrollEventThrottle={16}
        style={styles.fill}
      >
        <DefaultPrompts />
        <Messages />
        <ChatLoader />
        <ChatListFooter />
      </ScrollView>
      {isAway && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.latest}>
          <ArrowDownButton onTapScrollDown={goToEnd} />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * `latest` is placed absolutely within the outer view, so the button floats above the messages and
 * its coming and going doesn't shift them.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  latest: { position: 'absolute', bottom: Foundation.spacing[3], alignSelf: 'center' },
});
