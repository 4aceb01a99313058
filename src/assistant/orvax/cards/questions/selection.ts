/*
 * Matches answers to the options they name and finds the label to show for them. Both resolvers
 * rely on the same comparison, so an answer is recognised alike in messages and on cards.
 */
import type { QuestionCardItem, QuestionnaireItem } from '../../projection/types';

/** Answers name an option by any of these. */
export const isChosen = (
  { id, value, actionPayload }: { id: string; value?: string; actionPayload?: string },
  answer: string | undefined,
): boolean => !!answer && [id, value, actionPayload].includes(answer);

export function resolveSelectionLabel({
  options,
  answeredOptionId,
  submittedOptionId,
}: Pick<QuestionnaireItem, 'options' | 'answeredOptionId' | 'submittedOptionId'>) {
  const chosen = answeredOptionId ?? submittedOptionId;
  const option = options.find((offered) => isChosen(offered, chosen));
  // With 'a' chosen and an option { id: 'a', label: 'Gold' } this gives 'Gold'. A choice that
  // matches no option is returned as it is.
  return chosen && (option?.label ?? chosen);
}

/** Of a card with one question; several stay together on their card. */
export function resolveCardAnswer({
  questions,
  answers,
  submittedAnswers,
}: Pick<QuestionCardItem, 'questions' | 'answers' | 'submittedAnswers'>) {
  const [asked, ...others] = questions;
  // An empty list or a second question leaves no answer here, and so does an empty text.
  const answer = asked && others.length === 0 && (answers ?? submittedAnswers)?.[asked.id];
  if (!answer) return undefined;
  const option = asked.options.find((offered) => isChosen(offered, answer));
  return { question: asked.question, label: option?.label ?? answer };
}
