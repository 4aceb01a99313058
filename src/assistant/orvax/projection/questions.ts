/*
 * Turns the two kinds of question calls, a single question and a card of several, into transcript
 * items, and picks from those items the one question that the composer offers. An answer that only
 * the app knows of is kept apart from one that the backend has confirmed, so the same result fills
 * either the submitted or the answered field. Those fields, together with the status, then decide
 * whether a question is still open. The answer that is picked goes back in the shape of its
 * source: an `optionId` for a single question, or an entry under the question's id for a card.
 */
import { z } from 'zod';
import { readText } from '../payload';
import type { OrvaxToolCallPart } from '../runtime/types';
import { ASK_USER_QUESTIONS_MAP_KEY, QUESTION_MAP_KEY } from '../tools/mapKeys';
import { readWithSchema } from '../tools/readWithSchema';
import type { ToolArgs } from '../tools/schemas';
import type { JsonObject } from '../tools/types';
import { createMeta } from './meta';
import type {
  ActiveQuestion,
  ItemStatus,
  OrvaxChatItem,
  QuestionAnswers,
  QuestionCardItem,
  QuestionnaireItem,
} from './types';

const isPendingLocal = ({ resultSource }: OrvaxToolCallPart) => resultSource === 'pending_local';

/** Done only once the backend has confirmed the answer. */
function getStatus(part: OrvaxToolCallPart): ItemStatus {
  // Checked first, so a failed call is never shown as running, even if its result is still a local
  // one.
  if (part.status === 'failed') return 'failed';
  return part.status === 'completed' && !isPendingLocal(part) ? 'done' : 'running';
}

export function projectSingleQuestion(
  part: OrvaxToolCallPart,
  { questionId, question, options }: ToolArgs<'ask_question'>,
  traceId: string,
): QuestionnaireItem {
  // Undefined while there is no result, and also where the result names no option, as after a
  // cancellation. In the second case a result from the backend marks the question as closed below.
  const optionId = part.resultJson && readText(part.resultJson, 'optionId');
  return {
    id: part.toolCallId,
    kind: 'questionnaire',
    createdAt: part.createdAt,
    status: getStatus(part),
    meta: createMeta(part.parentMessageId, traceId),
    questionId: questionId ?? part.toolCallId,
    question,
    options,
    answeredOptionId: isPendingLocal(part) ? undefined : optionId,
    submittedOptionId: isPendingLocal(part) ? optionId : undefined,
    isClosed: part.resultSource === 'tool_message' && optionId === undefined,
  };
}

/**
 * A question may come without options or `allowCustom`. The defaults turn that into an empty list
 * and false, so the code below needn't check for either.
 */
const questionCardSchema = z.object({
  questionCardId: z.string().optional(),
  questions: z.array(
    z.object({
      id: z.string(),
      question: z.string(),
      options: z
        .array(
          z.object({
            id: z.string(),
            label: z.string(),
            value: z.string().optional(),
            tag: z.string().optional(),
          }),
        )
        .default([]),
      allowCustom: z.boolean().default(false),
    }),
  ),
});

/**
 * Only texts count as answers. From `{ q1: 'x', count: 2 }` just `q1` is kept, and a result
 * without texts gives an empty object, which still counts as answered.
 */
const readAnswers = (result: JsonObject | undefined): QuestionAnswers | undefined =>
  result &&
  Object.fromEntries(
    Object.entries(result).flatMap(([id, answer]) =>
      typeof answer === 'string' ? [[id, answer]] : [],
    ),
  );

/** The backend's own questions. Nothing where none of them can be read. */
export function projectQuestionCard(
  part: OrvaxToolCallPart,
  traceId: string,
): QuestionCardItem | undefined {
  const { questionCardId, questions = [] } = readWithSchema(questionCardSchema, part.args) ?? {};
  if (questions.length === 0) return undefined;
  const answers = readAnswers(part.resultJson);
  return {
    id: part.toolCallId,
    kind: 'question_card',
    createdAt: part.createdAt,
    status: getStatus(part),
    meta: createMeta(part.parentMessageId, traceId),
    questionCardId: questionCardId ?? part.toolCallId,
    isPendingResolution: part.status === 'awaiting_response',
    questions: questions.map((question) => ({
      ...question,
      // Without either, nobody could answer it.
      allowCustom: question.allowCustom || question.options.length === 0,
    })),
    answers: isPendingLocal(part) ? undefined : answers,
    submittedAnswers: isPendingLocal(part) ? answers : undefined,
  };
}

/**
 * A failed question is open again even though an answer was submitted, so that the customer can
 * retry. A running one is open only until something is submitted, and a confirmed answer closes
 * both.
 */
const isOpen = (status: ItemStatus, submitted: unknown, answered: unknown): boolean =>
  answered === undefined &&
  (status === 'failed' || (status === 'running' && submitted === undefined));

function toActiveQuestion(item: OrvaxChatItem): ActiveQuestion | undefined {
  if (item.kind === 'questionnaire') {
    // Has to come before `isOpen`, which would take a failed question for one to be tried again,
    // although the backend has already ended it.
    if (item.isClosed) return undefined;
    if (!isOpen(item.status, item.submittedOptionId, item.answeredOptionId)) return undefined;
    return {
      sourceKind: 'questionnaire',
      id: item.questionId,
      mapKey: QUESTION_MAP_KEY,
      questionId: item.questionId,
      questionText: item.question,
      options: item.options.map(({ id, label, value, actionPayload }) => ({
        id,
        label,
        value: value || actionPayload || id,
      })),
    };
  }
  if (item.kind !== 'question_card' || !item.isPendingResolution) return undefined;
  const [question, ...others] = item.questions;
  // The composer can offer the options of one question only, so a card with two or more is left to
  // its own controls.
  if (!question || others.length > 0) return undefined;
  if (!isOpen(item.status, item.submittedAnswers, item.answers)) return undefined;
  return {
    sourceKind: 'question_card',
    id: item.questionCardId,
    mapKey: ASK_USER_QUESTIONS_MAP_KEY,
    questionId: question.id,
    questionText: question.question,
    options: question.options.map(({ id, label, value }) => ({ id, label, value: value ?? id })),
    allowCustom: question.allowCustom,
  };
}

/** The newest question that can still be answered. A card of several answers for itself. */
export function resolveActiveQuestion(items: readonly OrvaxChatItem[]): ActiveQuestion | undefined {
  // Items are ordered from oldest to newest, so the first hit from the end is the newest open
  // question. Answered ones and other items on the way are passed over.
  for (let place = items.length - 1; place >= 0; place -= 1) {
    const active = toActiveQuestion(items[place] as OrvaxChatItem);
    if (active) return active;
  }
  return undefined;
}

/** `chosen` is the value of an option, or the customer's own words. */
export const buildQuestionSubmitResult = (
  { sourceKind, questionId }: Pick<ActiveQuestion, 'sourceKind' | 'questionId'>,
  chosen: string,
): JsonObject => (sourceKind === 'questionnaire' ? { optionId: chosen } : { [questionId]: chosen });
