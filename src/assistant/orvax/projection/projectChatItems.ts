import { weakMapMemoize } from '@reduxjs/toolkit';
import type {
  OrvaxApprovalRequest,
  OrvaxMessagePart,
  OrvaxStepTimeline,
  OrvaxToolCallPart,
} from '../runtime/types';
import { countSharedStart } from '../sharedStart';
import { ASK_USER_QUESTIONS_MAP_KEY } from '../tools/mapKeys';
import {
  buildApprovalRequestSubmitMap,
  buildGenericApprovalCopy,
  projectGenericApprovalRequest,
  projectV2ExecuteApprovalRequest,
  type SubmitMapEntry,
} from './approval';
import type { ProjectionContext } from './meta';
import { buildToolSubmitMap, frontendToolProjectors, projectFrontendToolCall } from './toolCalls';
import type { OrvaxChatItem, ProgressTimelineItem, ToolCallItem } from './types';
import { isQuoteCall } from './v2Quote';

const projectApproval = (
  request: OrvaxApprovalRequest,
  context: ProjectionContext,
  traceId: string,
) =>
  request.toolName === 'v2_execute'
    ? projectV2ExecuteApprovalRequest(request, context, traceId)
    : projectGenericApprovalRequest(request, buildGenericApprovalCopy(request), traceId);

const toToolRow = ({
  toolCallId,
  createdAt,
  toolName,
  status,
  args,
}: OrvaxToolCallPart): ToolCallItem => ({
  id: toolCallId,
  kind: 'tool_call',
  createdAt,
  toolName,
  status,
  args,
});

const isReadyReview = (part: OrvaxMessagePart) =>
  part.kind === 'tool_call' && part.toolName === 'request_trade_review' && Boolean(part.args);

/** Of what the app or the backend does by itself, the customer only sees that it is done. */
const isRow = (part: OrvaxToolCallPart) =>
  part.toolClass === 'action' ||
  isQuoteCall(part) ||
  (part.toolClass === undefined &&
    !frontendToolProjectors.has(part.toolName) &&
    part.resultSource === 'tool_message');

function projectPart(
  part: OrvaxMessagePart,
  context: ProjectionContext,
  traceId: string,
): OrvaxChatItem | undefined {
  switch (part.kind) {
    case 'text_message':
      return part;
    case 'approval_request':
      return projectApproval(part, context, traceId);
    case 'tool_call':
      // It is about to be paused, and its approval then stands in its place.
      if (part.toolName === 'v2_execute' && !part.resultSource) return undefined;
      return isRow(part)
        ? toToolRow(part)
        : projectFrontendToolCall(part, frontendToolProjectors, traceId, context);
    case 'reasoning_message':
      return undefined;
  }
}

const toTimelineItem = weakMapMemoize(
  (timeline: OrvaxStepTimeline): ProgressTimelineItem => ({
    kind: 'progress_timeline',
    ...timeline,
  }),
);

/** A list of its own, with each timeline in its place, which is near the end. */
function addTimelines(items: readonly OrvaxChatItem[], timelines: readonly OrvaxStepTimeline[]) {
  if (timelines.length === 0) return items.slice();
  return timelines.reduce<readonly OrvaxChatItem[]>((placed, timeline) => {
    const before = placed.findLastIndex(({ createdAt }) => createdAt <= timeline.createdAt);
    return placed.toSpliced(before + 1, 0, toTimelineItem(timeline));
  }, items);
}

/**
 * Turns the parts of the conversation into what the transcript shows. Parts that haven't changed
 * give the same items, so that a piece of text costs one row.
 */
export function createItemsProjector({ isFiatAsset }: Pick<ProjectionContext, 'isFiatAsset'>) {
  let parts: readonly OrvaxMessagePart[] = [];
  // Changed in place: for each piece of text, copies of a long list would cost more than the rest.
  const items: OrvaxChatItem[] = [];
  /** By part, how many items there are up to it. */
  const ends: number[] = [];

  return (
    next: readonly OrvaxMessagePart[],
    timelines: readonly OrvaxStepTimeline[],
    traceId: string,
  ): readonly OrvaxChatItem[] => {
    const context = { messageParts: next, isFiatAsset };
    let start = countSharedStart(next, parts);
    // An approval further up may be about a quote that has only come now, or be replaced by a review.
    if (next.slice(start).some((part) => isQuoteCall(part) || isReadyReview(part))) start = 0;
    ends.length = start;
    items.length = ends.at(-1) ?? 0;
    for (const part of next.slice(start)) {
      const item = projectPart(part, context, traceId);
      if (item) items.push(item);
      ends.push(items.length);
    }
    parts = next;
    return addTimelines(items, timelines);
  };
}

function getSubmitEntry(
  part: OrvaxMessagePart,
  context: ProjectionContext,
): SubmitMapEntry | undefined {
  if (part.kind === 'approval_request') {
    return buildApprovalRequestSubmitMap(part, projectApproval(part, context, ''));
  }
  if (part.kind !== 'tool_call' || !part.args) return undefined;
  if (part.toolName !== 'ask_user_questions') {
    return buildToolSubmitMap(part.toolName, part, part.args);
  }
  const item = projectFrontendToolCall(part, frontendToolProjectors, '', context);
  if (item.kind !== 'question_card' || !item.isPendingResolution) return undefined;
  return { mapKey: ASK_USER_QUESTIONS_MAP_KEY, domainId: item.questionCardId };
}

/** The call that an answer under this key and id is for, while it waits for one. */
export function findAnswerablePart(
  parts: readonly OrvaxMessagePart[],
  mapKey: string,
  domainId: string,
) {
  const part = parts.findLast((candidate) => {
    const entry = getSubmitEntry(candidate, { messageParts: parts });
    return entry?.mapKey === mapKey && entry.domainId === domainId;
  });
  return part?.kind === 'tool_call' || part?.kind === 'approval_request' ? part : undefined;
}
