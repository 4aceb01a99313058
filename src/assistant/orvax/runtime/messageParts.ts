import type { ToolCall } from '@ag-ui/core';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { parseJsonObject } from '../payload';
import { countSharedStart, noteSharedStart } from '../sharedStart';
import type { OrvaxActionLedger } from '../tools/actionLedger';
import type { JsonObject, ToolRegistry } from '../tools/types';
import { isApprovalMarker } from './approvalMarker';
import { getMessageText, getToolMessageContent, readToolResult } from './messageContent';
import { getMessageIndex, getPartPlace } from './places';
import { extractPartialRespondToUserText, REPLY_TOOL } from './replyText';
import { deriveActionLedgerStatus, deriveToolResultStatus } from './toolStatus';
import type {
  ApprovalRequestRecord,
  OrvaxAgentMessage,
  OrvaxMessagePart,
  OrvaxToolCallPart,
  OrvaxToolStatus,
} from './types';
import { readApprovalRequest } from './upserts';

export interface MessagePartInputs {
  /** Never changed in place: a message that grows is a new object. */
  messages: readonly OrvaxAgentMessage[];
  state: JsonObject;
  /** The calls whose arguments have all arrived. */
  toolCallCompletion: { has: (toolCallId: string) => boolean; size: number };
  actionLedger: Pick<OrvaxActionLedger, 'get' | 'snapshot'>;
  approvalRequests: readonly ApprovalRequestRecord[];
  /** The answers that the thread doesn't hold yet. */
  pendingToolResultsByCallId: ReadonlyMap<string, JsonObject>;
  activeActionToolCallId?: string;
  toolRegistry: ToolRegistry;
  /** What the last call gave: parts that haven't changed stay the same objects. */
  previous: readonly OrvaxMessagePart[];
}

// Messages and calls never change, so each is parsed once, and its card sees the same object.
const readArguments = weakMapMemoize(({ function: { arguments: text } }: ToolCall) =>
  text.trimEnd().endsWith('}') ? parseJsonObject(text) : undefined,
);
const readResult = weakMapMemoize((message: OrvaxAgentMessage) => {
  const content = getToolMessageContent(message);
  return content === undefined ? undefined : { resultJson: readToolResult(content) };
});
const NO_ARGUMENTS: JsonObject = {};

/** The thread keeps the customer's decisions, but not what they were asked. */
const readDecidedRequest = weakMapMemoize((call: ToolCall, createdAt: number) =>
  readApprovalRequest(
    { call_id: call.id, tool: call.function.name, arguments: readArguments(call) },
    createdAt,
  ),
);

/** Turns the messages from one on into parts. What they depend on besides is in the inputs. */
class PartsReader {
  readonly #inputs: MessagePartInputs;
  readonly #toolMessages: ReadonlyMap<string, OrvaxAgentMessage>;

  constructor(inputs: MessagePartInputs, start: number) {
    this.#inputs = inputs;
    this.#toolMessages = new Map(
      inputs.messages
        .slice(start)
        .flatMap((message) => (message.role === 'tool' ? [[message.toolCallId, message]] : [])),
    );
  }

  #getAnswer(toolCallId: string): Pick<OrvaxToolCallPart, 'resultJson' | 'resultSource'> {
    const message = this.#toolMessages.get(toolCallId);
    const confirmed = message && readResult(message);
    if (confirmed) return { ...confirmed, resultSource: 'tool_message' };
    const pending = this.#inputs.pendingToolResultsByCallId.get(toolCallId);
    return pending ? { resultJson: pending, resultSource: 'pending_local' } : {};
  }

  #getOpenStatus(toolCallId: string): OrvaxToolStatus {
    const entry = this.#inputs.actionLedger.get(toolCallId);
    const isActive = toolCallId === this.#inputs.activeActionToolCallId;
    return entry ? deriveActionLedgerStatus(entry, isActive) : 'awaiting_response';
  }

  #toApprovalPart(request: ApprovalRequestRecord): OrvaxMessagePart {
    const { approvalId } = request;
    const answer = this.#getDecision(approvalId);
    return {
      ...request,
      id: approvalId,
      kind: 'approval_request',
      toolCallId: approvalId,
      status: answer.resultSource
        ? deriveToolResultStatus(answer.resultJson)
        : this.#getOpenStatus(approvalId),
      ...answer,
    };
  }

  /** Where the thread only tells what came of the call, this device may know what was decided. */
  #getDecision(toolCallId: string): Pick<OrvaxToolCallPart, 'resultJson' | 'resultSource'> {
    const answer = this.#getAnswer(toolCallId);
    const decision = this.#inputs.actionLedger.get(toolCallId)?.status;
    if (answer.resultSource !== 'tool_message' || !decision) return answer;
    if (typeof answer.resultJson?.outcome === 'string') return answer;
    const outcome = decision === 'declined' ? 'declined' : 'approved';
    return { ...answer, resultJson: { ...answer.resultJson, outcome } };
  }

  /** An order is always paused, so it has a result only once it was decided, wherever that was. */
  #wasDecided({ id, function: { name } }: ToolCall): boolean {
    const message = this.#toolMessages.get(id);
    if (!message) return false;
    return name === 'v2_execute' || isApprovalMarker(getToolMessageContent(message));
  }

  #readCall(call: ToolCall, parentMessageId: string, createdAt: number): OrvaxMessagePart[] {
    const { id, function: called } = call;
    if (called.name === REPLY_TOOL) {
      const text = extractPartialRespondToUserText(called.arguments);
      if (text === undefined) return [];
      return [{ id, kind: 'text_message', createdAt, role: 'assistant', text }];
    }
    const decided = this.#wasDecided(call) && readDecidedRequest(call, createdAt);
    if (decided) return [this.#toApprovalPart(decided)];
    const isComplete = this.#inputs.toolCallCompletion.has(id);
    const isEmpty = called.arguments.trim() === '';
    const args = isEmpty && isComplete ? NO_ARGUMENTS : readArguments(call);
    const answer = this.#getAnswer(id);
    const waiting = args ? this.#getOpenStatus(id) : 'streaming';
    return [
      {
        id,
        kind: 'tool_call',
        createdAt,
        toolCallId: id,
        toolName: called.name,
        toolClass: this.#inputs.toolRegistry.get(called.name)?.toolClass,
        parseState: args ? 'ready' : isComplete ? 'invalid' : 'streaming',
        args,
        argsText: called.arguments,
        parentMessageId,
        status: answer.resultSource ? deriveToolResultStatus(answer.resultJson) : waiting,
        ...answer,
      },
    ];
  }

  readMessage(message: OrvaxAgentMessage, index: number): OrvaxMessagePart[] {
    const { id } = message;
    const createdAt = getPartPlace(index, 0);
    const text = getMessageText(message);
    if (message.role === 'reasoning') return [{ id, kind: 'reasoning_message', createdAt, text }];
    if (message.role === 'user')
      return [{ id, kind: 'text_message', createdAt, role: 'user', text }];
    if (message.role !== 'assistant') return [];
    const { approvalRequests } = this.#inputs;
    const calls = (message.toolCalls ?? []).filter(
      (call) => !approvalRequests.some(({ approvalId }) => approvalId === call.id),
    );
    return [
      // Without any content the agent only called its tools.
      ...((message.content ?? undefined) === undefined
        ? []
        : [{ id, kind: 'text_message' as const, createdAt, role: 'assistant' as const, text }]),
      ...calls.flatMap((call, place) => this.#readCall(call, id, getPartPlace(index, place + 1))),
    ];
  }

  /** Those that came after the message, or after messages that the thread no longer has. */
  readApprovals(index: number): OrvaxMessagePart[] {
    const isLast = index === this.#inputs.messages.length - 1;
    return this.#inputs.approvalRequests
      .filter(({ createdAt }) => {
        const place = getMessageIndex(createdAt);
        return place === index || (isLast && place > index);
      })
      .map((request) => this.#toApprovalPart(request));
  }
}

/** What a list of parts was made of. */
interface Origin {
  messages: readonly OrvaxAgentMessage[];
  /** All else that parts depend on. */
  bookkeeping: readonly unknown[];
}

/** On the list itself, since a weak map's garbage would cost more than all the rest of a piece. */
const ORIGIN = Symbol('origin');

const getOrigin = (parts: readonly OrvaxMessagePart[]): Origin | undefined =>
  (parts as { [ORIGIN]?: Origin })[ORIGIN];

const getBookkeeping = (inputs: MessagePartInputs): readonly unknown[] => [
  inputs.actionLedger.snapshot(),
  inputs.approvalRequests,
  inputs.activeActionToolCallId,
  inputs.toolRegistry,
  inputs.toolCallCompletion.size,
  ...[...inputs.pendingToolResultsByCallId].flat(),
];

/** The first message whose parts have to be made anew. */
function findStart(
  messages: readonly OrvaxAgentMessage[],
  bookkeeping: readonly unknown[],
  origin: Origin | undefined,
): number {
  if (!origin || !shallowEqual(origin.bookkeeping, bookkeeping)) return 0;
  // With the last message stand approvals that may belong further down by now.
  const last = Math.min(origin.messages.length, messages.length) - 1;
  const start = Math.max(0, Math.min(last, countSharedStart(messages, origin.messages)));
  // A result belongs to a call further up.
  const hasResult = messages.slice(start).some(({ role }) => role === 'tool');
  return hasResult ? 0 : start;
}

/** Whatever stands further down than its place belongs to the last message, which is made anew. */
function countPartsBefore(parts: readonly OrvaxMessagePart[], messageIndex: number): number {
  if (messageIndex === 0) return 0;
  return parts.findLastIndex(({ createdAt }) => getMessageIndex(createdAt) < messageIndex) + 1;
}

/**
 * The conversation as one list of parts, in order.
 *
 * What streams in changes the last message, so only that one's parts are made again, and a piece
 * costs the same however long the conversation is.
 */
export function normalizeMessageParts(inputs: MessagePartInputs): readonly OrvaxMessagePart[] {
  const { messages, previous } = inputs;
  const bookkeeping = getBookkeeping(inputs);
  const start = findStart(messages, bookkeeping, getOrigin(previous));
  const reader = new PartsReader(inputs, start);
  // One copy and no growing list: these are most of what a piece costs in a long conversation.
  const parts = previous.slice();
  let length = countPartsBefore(previous, start);
  let shared = length;
  for (let index = start; index < messages.length; index += 1) {
    const message = messages[index] as OrvaxAgentMessage;
    for (const part of [...reader.readMessage(message, index), ...reader.readApprovals(index)]) {
      const known = previous[length];
      const isKnown = known !== undefined && shallowEqual(known, part);
      parts[length] = isKnown ? known : part;
      if (isKnown && shared === length) shared += 1;
      length += 1;
    }
  }
  parts.length = length;
  noteSharedStart(parts, previous, shared);
  return Object.defineProperty(parts, ORIGIN, { value: { messages, bookkeeping } });
}
