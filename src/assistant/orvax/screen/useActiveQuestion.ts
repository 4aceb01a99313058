import { useState } from 'react';
import type { OrvaxChatUi } from '../projection/chatUi';
import { buildQuestionSubmitResult, resolveActiveQuestion } from '../projection/questions';
import type { ActiveQuestion, OrvaxChatItem } from '../projection/types';

const isOwnText = (item: OrvaxChatItem) => item.kind === 'text_message' && item.role === 'user';

/** The customer's answer is on its way to it. */
const isSubmitted = (item: OrvaxChatItem, id: string): boolean =>
  (item.kind === 'questionnaire' && item.questionId === id && !!item.submittedOptionId) ||
  (item.kind === 'question_card' && item.questionCardId === id && !!item.submittedAnswers);

/** The question that the composer asks, and what the customer has picked there. */
export function useActiveQuestion(
  items: readonly OrvaxChatItem[],
  submitToolResult: OrvaxChatUi['submitToolResult'],
) {
  const [pick, setPick] = useState<{ id: string; text: string }>();
  // Whoever has written on instead has passed over what was asked before.
  const turn = items.slice(items.findLastIndex(isOwnText) + 1);
  const question = resolveActiveQuestion(turn);
  const submitted = pick && turn.some((item) => isSubmitted(item, pick.id)) ? pick : undefined;

  async function answer({ mapKey, id, ...asked }: ActiveQuestion, value: string, text: string) {
    setPick({ id, text });
    const isTaken = await submitToolResult(mapKey, id, buildQuestionSubmitResult(asked, value));
    if (!isTaken) setPick(undefined);
    return isTaken;
  }

  return {
    question,
    answer,
    activeQuestionId: question?.id ?? submitted?.id,
    activeQuestionSelectionText: question ? undefined : submitted?.text,
  };
}
