/*
 * Chooses how a question appears in the transcript: as a pair of chat messages or as a card. A
 * question that is being asked now and one that has been answered are both shown as messages, so
 * the step between them looks like one conversation. What fits neither case falls through to a
 * card with the options. The state of the active question comes from the chat UI, the rest from
 * the item.
 */
import { useOrvaxChatUi } from '../../projection/chatUi';
import type { QuestionCardItem, QuestionnaireItem } from '../../projection/types';
import { ChatBubble } from '../../transcript/ChatBubble';
import { ChatRow } from '../../transcript/ChatRow';
import { MultiQuestionCard } from './MultiQuestionCard';
import { SingleQuestionCard } from './SingleQuestionCard';
import { resolveCardAnswer, resolveSelectionLabel } from './selection';

interface ConversationProps {
  question: string;
  answer: string | undefined;
  /** The rows stay as the question is answered, and so come and go without a motion of their own. */
  isAnswered: boolean;
}

/** Question and answer as the two messages that they are. */
function Conversation({ question, answer, isAnswered }: ConversationProps) {
  // The open rows leave without animation and the answered rows enter without one, so swapping
  // them doesn't flicker or slide.
  const motion = isAnswered ? { animateEntering: false } : { animateExiting: false };
  return (
    <>
      {question !== '' && (
        <ChatRow {...motion} align="left">
          <ChatBubble text={question} variant="assistant" />
        </ChatRow>
      )}
      {answer && (
        <ChatRow {...motion} align="right">
          <ChatBubble text={answer} variant="user" />
        </ChatRow>
      )}
    </>
  );
}

export function QuestionnaireItemRenderer({ item }: { item: QuestionnaireItem }) {
  const { activeQuestionId, activeQuestionSelectionText } = useOrvaxChatUi();
  const { question, questionId, answeredOptionId, isClosed } = item;
  // The agent may ask again under the same id.
  if (activeQuestionId === questionId && answeredOptionId === undefined && !isClosed) {
    // The answer here is the text of the current selection. Without one, only the question is
    // shown.
    return (
      <Conversation answer={activeQuestionSelectionText} isAnswered={false} question={question} />
    );
  }
  // May also come from an option that was merely submitted, which is why the condition below asks
  // for an answered one as well.
  const label = resolveSelectionLabel(item);
  if (answeredOptionId !== undefined && label) {
    return <Conversation answer={label} isAnswered question={question} />;
  }
  // Reached by questions that are closed, or that are neither active nor answered.
  return (
    <ChatRow align="left">
      <SingleQuestionCard item={item} />
    </ChatRow>
  );
}

export function QuestionCardItemRenderer({ item }: { item: QuestionCardItem }) {
  const { activeQuestionId, activeQuestionSelectionText } = useOrvaxChatUi();
  // Several questions are joined into one message with a blank line between them, and the answers
  // end this state as soon as they exist.
  if (activeQuestionId === item.questionCardId && !item.answers) {
    return (
      <Conversation
        answer={activeQuestionSelectionText}
        isAnswered={false}
        question={item.questions.map(({ question }) => question).join('\n\n')}
      />
    );
  }
  // Gives nothing for a card with several questions or without an answer, and the card itself is
  // shown then. Here a submitted answer is enough for the messages.
  const answered = resolveCardAnswer(item);
  if (answered) {
    return <Conversation answer={answered.label} isAnswered question={answered.question} />;
  }
  return (
    <ChatRow align="left">
      <MultiQuestionCard item={item} />
    </ChatRow>
  );
}
