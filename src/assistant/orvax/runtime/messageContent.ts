import { isRecord } from '@frontend/guards';
import { hashKey } from '@tanstack/react-query';
import { parseJsonObject } from '../payload';
import type { JsonObject } from '../tools/types';
import { readApprovalMarker } from './approvalMarker';
import type { OrvaxAgentMessage } from './types';

const joinTextParts = (parts: readonly unknown[]): string =>
  parts
    .map((part) =>
      isRecord(part) && part.type === 'text' && typeof part.text === 'string' ? part.text : '',
    )
    .join('');

export function getMessageText({ content }: OrvaxAgentMessage): string {
  if (typeof content === 'string') return content;
  return Array.isArray(content) ? joinTextParts(content) : '';
}

/** What a tool message answers its call with, if anything. Some backends send it as an object. */
export function getToolMessageContent(message: OrvaxAgentMessage): string | undefined {
  const { content }: { content?: unknown } = message;
  if (typeof content === 'string') return content;
  return isRecord(content) ? JSON.stringify(content) : getMessageText(message) || undefined;
}

export const readToolResult = (content: string): JsonObject | undefined =>
  readApprovalMarker(content) ?? parseJsonObject(content);

/** How many messages there are up to the one that makes the call; all, where none does. */
export function countMessagesToCall(
  messages: readonly OrvaxAgentMessage[],
  toolCallId: unknown,
): number {
  const index = messages.findLastIndex(
    (message) =>
      message.role === 'assistant' && message.toolCalls?.some(({ id }) => id === toolCallId),
  );
  return index < 0 ? messages.length : index + 1;
}

const answers = (message: OrvaxAgentMessage, toolCallId: string): boolean =>
  message.role === 'tool' && message.toolCallId === toolCallId;

export const hasToolResultMessage = (
  messages: readonly OrvaxAgentMessage[],
  toolCallId: string,
): boolean => messages.some((message) => answers(message, toolCallId));

function isSameJson(content: string, json: string): boolean {
  try {
    return JSON.stringify(JSON.parse(content)) === json;
  } catch {
    return false;
  }
}

/** Whether the thread holds this very result. Spacing doesn't count, the order of its fields does. */
export function hasMatchingToolResultMessage(
  messages: readonly OrvaxAgentMessage[],
  toolCallId: string,
  result: JsonObject,
): boolean {
  const json = JSON.stringify(result);
  return messages.some((message) => {
    if (!answers(message, toolCallId)) return false;
    const content = getToolMessageContent(message);
    return content !== undefined && (content === json || isSameJson(content, json));
  });
}

/** As above, for backends that store what they are sent with its fields in an order of their own. */
export const holdsToolResult = (
  messages: readonly OrvaxAgentMessage[],
  toolCallId: string,
  result: JsonObject,
): boolean =>
  messages.some((message) => {
    if (!answers(message, toolCallId)) return false;
    const held = parseJsonObject(getToolMessageContent(message) ?? '');
    return held !== undefined && hashKey([held]) === hashKey([result]);
  });
