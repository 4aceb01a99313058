/*
 * Finds the text to show for an answer, which may be stored as an option's id or value, or for a
 * selection also as its payload. An answer that matches no option is shown as it is.
 */
import type { QuestionCardItem, QuestionnaireItem } from '../../projection/types';

export function resolveSelectionLabel({
  options,
  answeredOptionId,
  submittedOptionId,
}: Pick<QuestionnaireItem, 'options' | 'answeredOptionId' | 'submittedOptionId'>) {
  const chosen = answeredOptionId ?? submittedOptionId;
  const option = options.find(({ id, actionPayload, value }) =>
    [id, actionPayload, value].includes(chosen),
  );
  // `chosen` is tested first: with nothing chosen, an option that lacks a payload would match
  // undefined and lend its label.
  return chosen && (option?.label ?? chosen);
}

/** Of a card with one question; several stay together on their card. */
export function resolveCardAnswer({
  questions,
  answers,
  submittedAnswers,
}: Pick<QuestionCardItem, 'questions' | 'answers' | 'submittedAnswers'>) {
  const [asked, ...others] = questions;
  const answer = asked && others.length === 0 && (answers ?? submittedAnswers)?.[asked.id];
  if (!answer) return undefined;
  const option = asked.options.find(({ id, value }) => [id, value].includes(answer));
  return { question: asked.question, label: option?.label ?? answer };
}
