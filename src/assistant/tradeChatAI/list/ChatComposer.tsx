/*
 * Connects the shared composer to the trade chat. The draft lives here, while the store says
 * whether an answer is under way and takes the question or the stop.
 */
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { useObserved } from '@frontend/hooks';
import { useState } from 'react';
import { Composer } from '../../../components/chat';
import { chatActions, chatStatus$, isChatEmpty$ } from '../store/chatStore';
import { useTranslation } from '../texts';
import { tradeChatEvents } from '../tradeChatEvents';

export function ChatComposer() {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const isBusy = useObserved(() => ['loading', 'streaming'].includes(chatStatus$.get()));

  function send(question: string) {
    // Has to come before `sendMessage`, since the chat is no longer empty afterwards and its start
    // would go uncounted. `peek` reads the value without following it.
    if (isChatEmpty$.peek()) void tradeChatEvents.chatStarted();
    void tradeChatEvents.newQuestionTyped();
    setText('');
    chatActions.sendMessage(question);
  }

  return (
    <Layout spacingBottom={3} spacingHorizontal={5}>
      <Composer
        isBusy={isBusy}
        placeholder={t('TRADE_CHAT_AI.CHAT.ASK')}
        text={text}
        onChangeText={setText}
        onSend={send}
        onStop={chatActions.stopAnswer}
      />
    </Layout>
  );
}
