/*
 * Draws the bottom of the chat: one-press offers, the field to write in and the disclaimer. Offers
 * picks a single kind of offer for the current state, and say decides whether typed words answer
 * the open question or go out as a plain message. State and actions both come from the chat object
 * of useOrvaxChat.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { Composer } from '../../../components/chat';
import { AnswerOptions } from '../cards/questions/AnswerOptions';
import { useTranslation } from '../texts';
import { QuickPrompts } from './QuickPrompts';
import { SuggestionRow } from './SuggestionRow';
import type { useOrvaxChat } from './useOrvaxChat';

type Chat = ReturnType<typeof useOrvaxChat>;

/** What can be said with one press: the answers to an open question before all else. */
function Offers({ chat, isEmpty }: { chat: Chat; isEmpty: boolean }) {
  const { question, answer, bottomSuggestions, send, isReady } = chat;
  if (question) {
    return (
      <AnswerOptions
        key={question.id}
        question={question}
        onAnswer={(value, label) => answer(question, value, label)}
      />
    );
  }
  // An empty chat that isn't ready yet shows no quick prompts and falls through to the suggestions
  // below.
  if (isEmpty && isReady) return <QuickPrompts onSelect={send} />;
  if (bottomSuggestions.length === 0) return null;
  return <SuggestionRow suggestions={bottomSuggestions} onSelect={send} />;
}

export function ComposerArea({ chat, isEmpty }: { chat: Chat; isEmpty: boolean }) {
  const { t } = useTranslation();
  const { question, answer, send, setDraftText } = chat;
  // False without a question too, so typed words are then sent as a message.
  const takesOwnWords = question?.allowCustom === true;

  async function say(text: string) {
    if (!takesOwnWords) return send(text);
    // The draft is emptied before the wait, so that words typed while the answer is under way
    // aren't wiped when it returns.
    setDraftText('');
    // An answer that was refused leaves its question open, and must not swallow what is written next.
    if (!(await answer(question, text, text))) send(text);
  }

  return (
    <Layout gap={3} spacingBottom={3}>
      <Offers chat={chat} isEmpty={isEmpty} />
      <Layout gap={3} spacingHorizontal={5}>
        <Composer
          isBusy={chat.isBusy}
          placeholder={t(
            takesOwnWords
              ? 'ORVAX_CHAT.COMPOSER.ANSWER_PLACEHOLDER'
              : 'ORVAX_CHAT.COMPOSER.PLACEHOLDER',
          )}
          text={chat.draftText}
          onChangeText={setDraftText}
          onSend={say}
          onStop={() => void chat.stop()}
        />
        <Text textAlign="center" tone="neutral" type="body4">
          {t('ORVAX_CHAT.DISCLAIMER')}
        </Text>
      </Layout>
    </Layout>
  );
}
