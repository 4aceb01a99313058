/*
 * Gathers the chat's snapshot, ledger and unconfirmed answers into one record and hands it to the
 * session store. `persistOrvaxRuntimeSession` passes most fields on as they are, but keeps just
 * the deliveries marked for a restart, and the answers that `canPersistOrvaxPendingToolResult`
 * lets through. No state is held here: the flags, the registry and the clock come with each call.
 */
import { isBackendFollowUpToolName } from '../tools/registry';
import type { ActionLedgerEntry, ToolRegistry } from '../tools/types';
import { isApprovalMarker } from './approvalMarker';
import type { OrvaxSessionStore } from './sessionStore';
import type {
  OrvaxFeatureFlags,
  OrvaxPersistedSession,
  OrvaxRuntimeSnapshot,
  PendingToolResult,
} from './types';

interface Persisting {
  featureFlags: OrvaxFeatureFlags;
  toolRegistry: ToolRegistry;
}

export function canPersistOrvaxPendingToolResult(
  { featureFlags, toolRegistry }: Persisting,
  { toolName, transportContent }: PendingToolResult,
): boolean {
  // With the flag off no answer is stored, not even an approval.
  if (!featureFlags.persistedDeliveryQueue) return false;
  return (
    isApprovalMarker(transportContent) ||
    toolRegistry.get(toolName) !== undefined ||
    isBackendFollowUpToolName(toolName)
  );
}

/**
 * Fields are picked by name, so a new field of `PendingToolResult` isn't stored until it is added
 * here. `updatedAt` is the time of this write, not that of the answer.
 */
export const getPersistedOrvaxPendingToolResults = (
  pendingToolResults: ReadonlyMap<string, PendingToolResult>,
  { now, ...persisting }: Persisting & { now: () => number },
): OrvaxPersistedSession['pendingToolResults'] =>
  [...pendingToolResults.values()]
    .filter((pending) => canPersistOrvaxPendingToolResult(persisting, pending))
    .map(({ toolCallId, toolName, result, transportContent, clientRequestId }) => ({
      toolCallId,
      toolName,
      result,
      transportContent,
      clientRequestId,
      updatedAt: now(),
    }));

export interface OrvaxSessionToPersist extends Persisting {
  sessionStore: OrvaxSessionStore;
  chatId: string | undefined;
  threadId: string | undefined;
  activeRunId: string | undefined;
  snapshot: OrvaxRuntimeSnapshot;
  actionLedger: readonly ActionLedgerEntry[];
  pendingToolResults: ReadonlyMap<string, PendingToolResult>;
  now: () => number;
}

/** A chat in which nothing was sent yet leaves what is stored alone. */
export function persistOrvaxRuntimeSession({
  sessionStore,
  chatId,
  threadId,
  activeRunId,
  snapshot,
  actionLedger,
  pendingToolResults,
  ...persisting
}: OrvaxSessionToPersist): void {
  if (!threadId) return;
  // `isStopped` is there just for a cancelled stream: spreading `false` adds no key.
  sessionStore.write({
    chatId,
    threadId,
    activeRunId,
    messages: snapshot.agentMessages,
    state: snapshot.agentState,
    actionLedger,
    pendingCommandDeliveries: snapshot.pendingCommandDeliveries.filter(
      ({ persistedOnRestart }) => persistedOnRestart,
    ),
    pendingToolResults: getPersistedOrvaxPendingToolResults(pendingToolResults, persisting),
    draftText: snapshot.draftText,
    updatedAt: persisting.now(),
    ...(snapshot.streamState === 'cancelled' && { isStopped: true }),
  });
}
