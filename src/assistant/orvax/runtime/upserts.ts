/*
 * Folds one backend report at a time into the lists of approval requests and step timelines,
 * building a new list for a change and leaving the one passed in untouched. An interruption is
 * read and normalized by readApprovalRequest, then placed by the generic upsert, which matches on
 * the call id. Step updates use the same upsert, matching on the step id inside the single
 * timeline.
 */
import { readRecord, readText } from '../payload';
import type { JsonObject } from '../tools/types';
import { normalizeApprovalReview, normalizeV2ExecuteDetails } from './approvals';
import { getNextApprovalCreatedAt } from './places';
import type { ApprovalRequestRecord, OrvaxStepStatus, OrvaxStepTimeline } from './types';

/** Replaces in its place what is known already, or adds it to the end. */
function upsert<Entry>(
  list: readonly Entry[],
  entry: Entry,
  isSame: (known: Entry) => boolean,
): Entry[] {
  return list.some(isSame)
    ? list.map((known) => (isSame(known) ? entry : known))
    : [...list, entry];
}

/**
 * An explicit null stays null, while a missing id or one of another type becomes undefined, so the
 * two cases can still be told apart.
 */
const readInterruptionId = ({ interruption_id }: JsonObject) =>
  interruption_id === null || typeof interruption_id === 'string' ? interruption_id : undefined;

/** Nothing where the agent doesn't say which call it has paused. */
export function readApprovalRequest(
  interruption: JsonObject,
  createdAt: number,
): ApprovalRequestRecord | undefined {
  const approvalId = readText(interruption, 'call_id');
  const toolName = readText(interruption, 'tool');
  if (!approvalId || !toolName) return undefined;
  const args = readRecord(interruption.arguments);
  return {
    approvalId,
    toolName,
    arguments: args,
    details: toolName === 'v2_execute' && args ? normalizeV2ExecuteDetails(args) : undefined,
    approvalDetails: readRecord(interruption.approval_details),
    review: normalizeApprovalReview(interruption.review),
    interruptionId: readInterruptionId(interruption),
    createdAt,
    source: 'backend_interruption',
    submissionMode: 'tool_approval_marker',
  };
}

/** `messageCount` is how many messages the conversation has when the agent asks. */
export function upsertApprovalRequest(
  requests: readonly ApprovalRequestRecord[],
  messageCount: number,
  interruption: JsonObject,
): readonly ApprovalRequestRecord[] {
  const isSame = ({ approvalId }: ApprovalRequestRecord) => approvalId === interruption.call_id;
  // An interruption that is reported again keeps the place it got the first time, so its request
  // doesn't move within the conversation. Only an unknown call id takes the next place.
  const createdAt =
    requests.find(isSame)?.createdAt ?? getNextApprovalCreatedAt(messageCount, requests);
  const request = readApprovalRequest(interruption, createdAt);
  // An interruption that can't be read gives back the same array, not a copy.
  return request ? upsert(requests, request, isSame) : requests;
}

/** A conversation has one timeline at most. */
export function upsertStepTimeline(
  timelines: readonly OrvaxStepTimeline[],
  timelineId: string,
  stepId: string,
  status: OrvaxStepStatus,
  createdAt: number,
): readonly OrvaxStepTimeline[] {
  // The timelineId and createdAt passed in count only for the first step: later calls keep those
  // of the existing timeline.
  const timeline = timelines[0] ?? { id: timelineId, createdAt, title: 'Agent steps', steps: [] };
  const step = { id: stepId, label: stepId, status };
  return [{ ...timeline, steps: upsert(timeline.steps, step, ({ id }) => id === stepId) }];
}
