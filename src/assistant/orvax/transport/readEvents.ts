/*
 * Checks untyped JSON before the chat treats it as agent events or messages. An event passes if
 * its type is in `REQUIRED_TEXTS` and the fields listed there are strings; further fields are not
 * looked at. Messages are checked one by one, down to their tool calls, so a bad entry costs
 * itself and not the list.
 */
import type { ToolCall } from '@ag-ui/core';
import { isRecord } from '@frontend/guards';
import type { AgentEvent, AgentMessage } from './types';

/** The events that the chat reads, with the texts without which they mean nothing. */
const REQUIRED_TEXTS: Partial<Record<AgentEvent['type'], readonly string[]>> = {
  RUN_STARTED: ['runId'],
  RUN_FINISHED: ['runId'],
  RUN_ERROR: ['message'],
  STEP_STARTED: ['stepName'],
  STEP_FINISHED: ['stepName'],
  TEXT_MESSAGE_START: ['messageId'],
  TEXT_MESSAGE_CONTENT: ['messageId', 'delta'],
  TEXT_MESSAGE_END: ['messageId'],
  REASONING_MESSAGE_START: ['messageId'],
  REASONING_MESSAGE_CONTENT: ['messageId', 'delta'],
  REASONING_MESSAGE_END: ['messageId'],
  TOOL_CALL_START: ['toolCallId', 'toolCallName'],
  TOOL_CALL_ARGS: ['toolCallId', 'delta'],
  TOOL_CALL_END: ['toolCallId'],
  TOOL_CALL_RESULT: ['messageId', 'toolCallId'],
  MESSAGES_SNAPSHOT: [],
  STATE_SNAPSHOT: [],
  CUSTOM: ['name'],
};

/**
 * A message with a role outside this list is dropped by `readAgentMessage`.
 */
const ROLES = ['developer', 'system', 'assistant', 'user', 'tool', 'reasoning'];

/**
 * An empty string counts as present. With an empty list of names the result is true, so a
 * `STATE_SNAPSHOT` passes on its type alone.
 */
const hasTexts = (record: Record<string, unknown>, names: readonly string[]) =>
  names.every((name) => typeof record[name] === 'string');

/** Nothing where the event is unknown or lacks what it is for. */
export function readAgentEvent(value: unknown): AgentEvent | undefined {
  // `parseJson` gives `undefined` for broken text, and that is turned away here too.
  if (!isRecord(value) || typeof value.type !== 'string') return undefined;
  // The type comes from outside, so the table's own keys alone count. A type such as `toString`
  // would otherwise find an inherited function instead of a list.
  const texts = Object.hasOwn(REQUIRED_TEXTS, value.type)
    ? REQUIRED_TEXTS[value.type as AgentEvent['type']]
    : undefined;
  // The same object is returned, not a copy, with its unchecked fields still on it.
  return texts && hasTexts(value, texts) ? (value as AgentEvent) : undefined;
}

const isToolCall = (value: unknown): value is ToolCall =>
  isRecord(value) &&
  hasTexts(value, ['id']) &&
  isRecord(value.function) &&
  hasTexts(value.function, ['name', 'arguments']);

function readAgentMessage(value: unknown): AgentMessage | undefined {
  if (!isRecord(value) || !hasTexts(value, ['id', 'role'])) return undefined;
  if (!ROLES.includes(value.role as string)) return undefined;
  // A tool's message is tied to its call by `toolCallId`, so without one it can't be placed.
  if (value.role === 'tool' && !hasTexts(value, ['toolCallId'])) return undefined;
  if (value.toolCalls === undefined) return value as AgentMessage;
  // Unreadable calls are left out and the message stays: of three calls with one lacking
  // `arguments`, two remain. Something other than a list becomes an empty list.
  const toolCalls = Array.isArray(value.toolCalls) ? value.toolCalls.filter(isToolCall) : [];
  // A copy is made, so the value that was passed in keeps its own `toolCalls`.
  return { ...value, toolCalls } as AgentMessage;
}

/** A message that can't be read is left out; the others stay. */
export const readAgentMessages = (list: unknown): AgentMessage[] =>
  Array.isArray(list) ? list.flatMap((entry) => readAgentMessage(entry) ?? []) : [];
