/*
 * Projects a tool call that the agent addresses to the app into the item that the transcript
 * shows. A map from tool name to projector picks the handler, and `define` wraps most handlers so
 * that they run on arguments already read by the tool's schema. Whatever can't be projected
 * becomes an unsupported item with a reason, so the caller gets an item for each call. Apart from
 * that, `buildToolSubmitMap` works out the key and id under which a waiting card hands in its
 * answer.
 */
import { readRecord } from '../payload';
import type { OrvaxToolCallPart } from '../runtime/types';
import { readWithSchema } from '../tools/readWithSchema';
import { orvaxToolRegistry } from '../tools/registry';
import { readToolArgs, type ToolArgs, type toolArgs } from '../tools/schemas';
import type { JsonObject } from '../tools/types';
import type { SubmitMapEntry } from './approval';
import { createArtifactItem } from './artifactItem';
import {
  projectAutoEarnStatus,
  projectEarnOpportunity,
  projectLinkPlaidAch,
  projectPortfolioBuilder,
  projectPortfolioDisplay,
  projectTradePreview,
} from './artifacts';
import { getRenderToolMapKey } from './chatUi';
import { createMeta, type ProjectionContext } from './meta';
import { projectQuestionCard, projectSingleQuestion } from './questions';
import { projectMultiTradeReceipt, projectTradeReceipt } from './receipt';
import { projectTradeReview } from './tradeReview';
import type { OrvaxChatItem, UnsupportedItem } from './types';

type Projector = (
  part: OrvaxToolCallPart,
  traceId: string,
  context: ProjectionContext,
) => OrvaxChatItem | undefined;

/** By tool name. */
export type ProjectorMap = ReadonlyMap<string, Projector>;

/** Gives nothing for arguments that don't fit the tool. */
function define<Name extends keyof typeof toolArgs>(
  name: Name,
  project: (
    part: OrvaxToolCallPart,
    args: ToolArgs<Name>,
    traceId: string,
    context: ProjectionContext,
  ) => OrvaxChatItem,
): [string, Projector] {
  // The pair is an entry for the Map below. The closure keeps the name, so the schema that reads
  // the arguments and the key of the projector can't drift apart.
  return [
    name,
    (part, traceId, context) => {
      // Undefined is passed on here, and `projectFrontendToolCall` turns it into an item with the
      // reason "invalid_payload".
      const args = readToolArgs(name, part.args);
      return args && project(part, args, traceId, context);
    },
  ];
}

/**
 * `ask_user_questions` is entered without `define`, so its projector receives the part with its
 * arguments unread. In a Map a second entry of the same name would replace the first.
 */
export const frontendToolProjectors: ProjectorMap = new Map([
  define('render_trade_preview', projectTradePreview),
  define('render_risk_summary', (part, args, traceId) =>
    createArtifactItem(part, traceId, { type: 'risk_summary', ...args }),
  ),
  define('render_execution_receipt', (part, args, traceId) =>
    createArtifactItem(part, traceId, { type: 'execution_receipt', ...args }),
  ),
  define('render_trade_receipt', projectTradeReceipt),
  define('render_multi_trade_receipt', projectMultiTradeReceipt),
  define('render_portfolio_display', projectPortfolioDisplay),
  define('render_portfolio_holdings', (part, args, traceId) =>
    createArtifactItem(part, traceId, { type: 'portfolio_holdings', ...args }),
  ),
  define('render_auto_earn_status', projectAutoEarnStatus),
  define('render_earn_opportunity', projectEarnOpportunity),
  define('render_portfolio_builder', projectPortfolioBuilder),
  define('link_plaid_ach', projectLinkPlaidAch),
  define('request_trade_review', projectTradeReview),
  define('ask_question', projectSingleQuestion),
  ['ask_user_questions', projectQuestionCard],
]);

const createUnsupportedItem = (
  part: OrvaxToolCallPart,
  traceId: string,
  reason: UnsupportedItem['reason'],
  args?: JsonObject,
): UnsupportedItem => ({
  id: part.toolCallId,
  kind: 'unsupported',
  createdAt: part.createdAt,
  meta: createMeta(part.parentMessageId, traceId),
  serverBlockType: part.toolName,
  reason,
  args,
});

/** What the transcript shows for a tool that the agent asks the app to run. */
export function projectFrontendToolCall(
  part: OrvaxToolCallPart,
  projectors: ProjectorMap,
  traceId: string,
  context: ProjectionContext,
): OrvaxChatItem {
  const { args, parseState, toolName } = part;
  // This comes before the lookup, so a call without arguments is reported as incomplete or invalid
  // even when its tool is unknown. Any parse state but "invalid" counts as incomplete.
  if (!args) {
    const reason = parseState === 'invalid' ? 'invalid_payload' : 'incomplete_payload';
    return createUnsupportedItem(part, traceId, reason);
  }
  const project = projectors.get(toolName);
  if (!project) return createUnsupportedItem(part, traceId, 'unsupported_tool', args);
  return (
    project(part, traceId, context) ?? createUnsupportedItem(part, traceId, 'invalid_payload', args)
  );
}

/** Under which the card of a waiting tool hands in its answer; nothing once it has one. */
export function buildToolSubmitMap(
  toolName: string,
  { status, toolCallId }: Pick<OrvaxToolCallPart, 'status' | 'toolCallId'>,
  args: JsonObject,
): SubmitMapEntry | undefined {
  const descriptor = orvaxToolRegistry.get(toolName);
  // Three cases give nothing: a tool that isn't registered, one that doesn't wait for an answer,
  // and a call that no longer awaits its response.
  if (!descriptor?.renderAndWait || status !== 'awaiting_response') return undefined;
  // As its card reads them, or the two would name the call differently.
  const read = readRecord(readWithSchema(descriptor.argsSchema, args)) ?? args;
  // A tool without a domain id of its own for these arguments is known by the id of the call.
  return {
    mapKey: getRenderToolMapKey(descriptor, read),
    domainId: descriptor.renderAndWait.getDomainId?.(read) ?? toolCallId,
  };
}
