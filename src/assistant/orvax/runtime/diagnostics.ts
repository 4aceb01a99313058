/*
 * Collects the state of a runtime into one plain object, partly from the context's own fields and
 * partly from its current snapshot. It changes nothing.
 */
import type { OrvaxRuntimeContext } from './context';

/** For support: neither what the customer writes nor what they have answered. */
export function describeOrvaxRuntime(context: OrvaxRuntimeContext) {
  const { chatId, threadId, activeRunId, capabilityManifest, pendingToolResults } = context;
  const { tools, version, toolContractVersion } = capabilityManifest;
  const snapshot = context.getSnapshot();
  // Fields are picked by name, so a new one on a pending result isn't passed on unnoticed. Of the
  // draft only the length goes in, and `advertisedTools` holds just the tools that are switched
  // on.
  return {
    chatId,
    threadId,
    activeRunId,
    connectionState: snapshot.connectionState,
    requestState: snapshot.requestState,
    streamState: snapshot.streamState,
    activeActionState: snapshot.activeActionState,
    error: snapshot.error,
    pendingToolResults: [...pendingToolResults.values()].map(
      ({ toolCallId, toolName, clientRequestId }) => ({ toolCallId, toolName, clientRequestId }),
    ),
    pendingCommands: snapshot.pendingCommandDeliveries,
    actionLedger: snapshot.actionLedger,
    draftTextLength: snapshot.draftText.length,
    capabilityManifestVersion: version,
    toolContractVersion,
    advertisedTools: Object.keys(tools).filter((key) => tools[key]),
    rejectedCapabilities: snapshot.rejectedCapabilities,
    compatibilityState: snapshot.compatibilityState,
  };
}
