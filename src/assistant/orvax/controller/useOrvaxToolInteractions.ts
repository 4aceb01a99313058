import { useCallback, useState } from 'react';
import { getApprovalMarker } from '../runtime/approvalMarker';
import type { OrvaxApprovalRequest, OrvaxToolCallPart } from '../runtime/types';
import type { JsonObject } from '../tools/types';
import type { RunControllerMutation, RuntimeRef } from './useOrvaxChatOperations';

/** Ids of what is open, with a text that changes when they do. */
interface Expanded {
  ids: ReadonlySet<string>;
  key: string;
}

const NONE: Expanded = { ids: new Set(), key: '' };

function setExpanded(expanded: Expanded, id: string, isExpanded: boolean): Expanded {
  if (expanded.ids.has(id) === isExpanded) return expanded;
  const others = [...expanded.ids].filter((other) => other !== id);
  const ids = new Set(isExpanded ? [...others, id] : others);
  return { ids, key: [...ids].sort().join(',') };
}

export type AnswerablePart =
  | Pick<OrvaxToolCallPart, 'toolCallId' | 'toolName'>
  | Pick<OrvaxApprovalRequest, 'toolCallId' | 'toolName' | 'submissionMode'>;

/** Opening rows of the transcript, and answering the tools that wait for the customer. */
export function useOrvaxToolInteractions({
  runtimeRef,
  runControllerMutation,
}: {
  runtimeRef: RuntimeRef;
  runControllerMutation: RunControllerMutation;
}) {
  const [tools, setTools] = useState(NONE);
  const [artifacts, setArtifacts] = useState(NONE);

  const toggleTool = useCallback((toolCallId: string) => {
    setTools((current) => setExpanded(current, toolCallId, !current.ids.has(toolCallId)));
  }, []);

  const setArtifactExpandedById = useCallback((id: string, isExpanded: boolean) => {
    setArtifacts((current) => setExpanded(current, id, isExpanded));
  }, []);

  /** Whether the runtime took the answer. */
  const submitToolResponse = useCallback(
    async (part: AnswerablePart, result: JsonObject): Promise<boolean> => {
      const { toolCallId, toolName } = part;
      const transportContent = 'submissionMode' in part ? getApprovalMarker(result) : undefined;
      const isTaken = await runControllerMutation(() =>
        runtimeRef.current?.submitToolResult({ toolCallId, toolName, result, transportContent }),
      );
      return isTaken ?? false;
    },
    [runtimeRef, runControllerMutation],
  );

  return {
    expandedToolCallIds: tools.ids,
    expandedToolCallIdsKey: tools.key,
    expandedArtifactIds: artifacts.ids,
    expandedArtifactIdsKey: artifacts.key,
    toggleTool,
    setArtifactExpandedById,
    submitToolResponse,
  };
}
