/*
 * Offers follow-up questions from the last fully streamed message while the chat is idle. A tap
 * reports the event and sends the question through chatActions; as soon as the status is no longer
 * 'idle', the block is gone.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useObserved } from '@frontend/hooks';
import { chatActions, chatStatus$, fullyStreamedMessagesById$ } from '../store/chatStore';
import { useTranslation } from '../texts';
import { tradeChatEvents } from '../tradeChatEvents';
import { RelatedQuestionItem } from './bubbles';

const MOST_QUESTIONS = 3;

/**
 * Defined outside the component, it is the same function at each render, so the memoised
 * RelatedQuestionItem can skip redraws.
 */
function followUp(question: string): void {
  void tradeChatEvents.newQuestionFollowUp();
  chatActions.sendMessage(question);
}

/** What to ask next, until something is asked. */
export function RelatedQuestions() {
  const { t } = useTranslation();
  const isIdle = useObserved(() => chatStatus$.get() === 'idle');
  // Object.values keeps insertion order for keys that don't look like integers, so this relies on
  // such message ids. Without messages it is undefined, which leads to no questions.
  const last = useObserved(() => Object.values(fullyStreamedMessagesById$.get()).at(-1));
  const questions = last?.relatedQuestions?.slice(0, MOST_QUESTIONS) ?? [];
  if (!isIdle || questions.length === 0) return null;
  return (
    <Layout gap={3} spacingHorizontal={5} spacingVertical={5}>
      <Text tone="neutral" type="label3">
        {t('TRADE_CHAT_AI.CHAT.RELATED')}
      </Text>
      {questions.map((question) => (
        <Layout horizontal key={question}>
          <RelatedQuestionItem questionText={question} onPress={followUp} />
        </Layout>
      ))}
    </Layout>
  );
}
