/*
 * Builds the shared frame around an artifact: identity, time and the state of the answer come from
 * the tool call, the artifact from the caller. A missing result, or an outcome that is no text,
 * leaves `outcome` undefined.
 */
import { readText } from '../payload';
import type { OrvaxToolCallPart } from '../runtime/types';
import { createMeta } from './meta';
import type { ArtifactItem, OrvaxArtifact } from './types';

export const createArtifactItem = <Shown extends OrvaxArtifact>(
  { toolCallId, createdAt, parentMessageId, status, resultJson, resultSource }: OrvaxToolCallPart,
  traceId: string,
  artifact: Shown,
): ArtifactItem<Shown> => ({
  id: toolCallId,
  kind: 'artifact',
  createdAt,
  meta: createMeta(parentMessageId, traceId),
  artifact,
  isDecisionOnItsWay: resultSource === 'pending_local',
  isPendingResolution: status === 'awaiting_response',
  outcome: readText(resultJson ?? {}, 'outcome'),
});
